import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useTranslation } from '@/core/translations/commons';
import { useFavoritesContext } from '@/features/favorites/FavoritesContext';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { BottomSheetContainer } from '@/ui/components/bottom-sheet/BottomSheetContainer';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { Button } from '@/ui/components/Button';
import { FullScreenFooter } from '@/ui/components/FullScreenFooter';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Confirm } from '@/ui/theme/icons/actions';
import { ArrowRight } from '@/ui/theme/icons/navigation';
import { SelectableFavouriteDeparture } from './SelectableFavouriteDeparture';
import { SelectFavouritesTexts } from './SelectFavouritesTexts';

interface SelectFavouritesBottomSheetProps {
  onEditFavouriteDeparture: () => void;
}

const texts = SelectFavouritesTexts;

/** Chooses which favourites the dashboard shows. Nothing counts before the traveller saves it. */
export function SelectFavouritesBottomSheet({ onEditFavouriteDeparture }: SelectFavouritesBottomSheetProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const { close } = useBottomSheetContext();
  const { favoriteDepartures, setFavoriteDepartures } = useFavoritesContext();
  const [favorites, setFavorites] = useState(favoriteDepartures);

  const handleSwitchFlip = (favoriteId: string, visibleOnDashboard: boolean) =>
    setFavorites((held) =>
      held.map((favorite) => (favorite.id === favoriteId ? { ...favorite, visibleOnDashboard } : favorite)),
    );

  return (
    <BottomSheetContainer title={t(texts.header.text)} testID="selectFavoriteBottomSheet">
      <ScrollView style={styles.scrollArea} contentContainerStyle={styles.content}>
        {favorites.length > 0 ? (
          <>
            <ThemeText typography="heading__component">{t(texts.title.text)}</ThemeText>
            <Section>
              {favorites.map((favorite, index) => (
                <SelectableFavouriteDeparture
                  key={favorite.id}
                  favorite={favorite}
                  handleSwitchFlip={handleSwitchFlip}
                  testID={`selectFavoriteToggle${index}`}
                />
              ))}
            </Section>
          </>
        ) : (
          <MessageInfoBox type="info" message={t(texts.noFavourites.text)} />
        )}
      </ScrollView>
      <FullScreenFooter>
        <View style={styles.buttons}>
          <Button
            expanded
            text={t(texts.confirm_button.text)}
            rightIcon={{ svg: Confirm }}
            {...accessibilityProps({ role: 'button', hint: t(texts.confirm_button.a11yhint) })}
            onPress={() => {
              setFavoriteDepartures(favorites).catch(notifyBugsnag);
              close();
            }}
            testID="confirmButton"
          />
          <Button
            expanded
            mode="secondary"
            backgroundColor={theme.color.background.neutral[0]}
            text={t(texts.edit_button.text)}
            rightIcon={{ svg: ArrowRight }}
            {...accessibilityProps({ role: 'button', hint: t(texts.edit_button.a11yhint) })}
            onPress={() => {
              close();
              onEditFavouriteDeparture();
            }}
            testID="editButton"
          />
        </View>
      </FullScreenFooter>
    </BottomSheetContainer>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  scrollArea: { flexShrink: 1 },
  content: { gap: spacing.medium, paddingHorizontal: spacing.medium, paddingBottom: spacing.medium },
  buttons: { gap: spacing.small },
}));
