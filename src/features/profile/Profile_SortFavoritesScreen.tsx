import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useTranslation } from '@/core/translations/commons';
import { useFavoritesContext } from '@/features/favorites/FavoritesContext';
import type { FavoriteLocation } from '@/features/favorites/types';
import { Button } from '@/ui/components/Button';
import { FullScreenFooter } from '@/ui/components/FullScreenFooter';
import { FullScreenHeader } from '@/ui/components/FullScreenHeader';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Confirm } from '@/ui/theme/icons/actions';
import { FavoriteListTexts } from './FavoriteListTexts';
import { SortableList } from './SortableList';

export function Profile_SortFavoritesScreen() {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { goBack } = useNavigation();
  const { favorites, setFavoriteLocations } = useFavoritesContext();
  const [order, setOrder] = useState<string[]>([]);
  const [hasFailed, setHasFailed] = useState(false);
  const { title, messages, buttons } = FavoriteListTexts.sortableScreen;
  const sorted = sortByIds(favorites, order);

  const save = () =>
    setFavoriteLocations(sorted).then(goBack, (error) => {
      notifyBugsnag(error);
      setHasFailed(true);
    });

  return (
    <View style={styles.page}>
      <FullScreenHeader title={t(title)} leftButton={{ type: 'cancel' }} />
      {hasFailed ? <MessageInfoBox type="error" message={t(messages.error)} style={styles.message} /> : null}
      <SortableList data={sorted} onSort={(places) => setOrder(places.map(({ id }) => id))} />
      <FullScreenFooter>
        <Button
          expanded
          text={t(buttons.save)}
          interactiveColor={theme.color.interactive[0]}
          rightIcon={{ svg: Confirm }}
          onPress={save}
        />
      </FullScreenFooter>
    </View>
  );
}

/** The traveller may add or remove favourites in another tab meanwhile: new ones stand at the end. */
export function sortByIds(favorites: FavoriteLocation[], order: string[]) {
  const rankOf = ({ id }: FavoriteLocation) => (order.includes(id) ? order.indexOf(id) : order.length);
  return [...favorites].sort((a, b) => rankOf(a) - rankOf(b));
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  page: { flex: 1, backgroundColor: color.background.neutral[3].background },
  message: { margin: spacing.medium },
}));
