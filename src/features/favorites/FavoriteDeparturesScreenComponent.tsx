import { View } from 'react-native';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useTranslation } from '@/core/translations/commons';
import { FavoriteDeparturesTexts } from '@/core/translations/FavoriteDeparturesTexts';
import { destructiveAlert } from '@/ui/components/destructiveAlert';
import { FullScreenView } from '@/ui/components/FullScreenView';
import { ScreenHeading } from '@/ui/components/ScreenHeading';
import { animateNextChange } from '@/ui/components/sections/animateNextChange';
import { FavoriteDepartureSectionItem } from '@/ui/components/sections/FavoriteDepartureSectionItem';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { StyleSheet } from '@/ui/theme';
import { Add } from '@/ui/theme/icons/actions';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { useFavoritesContext } from './FavoritesContext';
import type { FavoriteDeparture } from './types';

export interface FavoriteDeparturesScreenProps {
  onPressAddFavorite: () => void;
}

const texts = FavoriteDeparturesTexts;

export function FavoriteDeparturesScreenComponent({ onPressAddFavorite }: FavoriteDeparturesScreenProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { favoriteDepartures, removeFavoriteDeparture } = useFavoritesContext();

  const askToRemove = ({ id }: FavoriteDeparture) =>
    destructiveAlert({
      alertTitleString: t(texts.delete.label),
      alertMessageString: t(texts.delete.confirmWarning),
      cancelAlertString: t(texts.delete.cancel),
      confirmAlertString: t(texts.delete.delete),
      destructiveArrowFunction() {
        animateNextChange();
        removeFavoriteDeparture(id).catch(notifyBugsnag);
      },
    });

  return (
    <FullScreenView
      headerProps={{ title: t(texts.header.title), leftButton: { type: 'back', withIcon: true } }}
      parallaxContent={(focusRef) => <ScreenHeading ref={focusRef} text={t(texts.header.title)} />}
    >
      <View style={styles.sections}>
        {favoriteDepartures.length > 0 ? (
          <Section testID="favoritesList">
            {favoriteDepartures.map((favorite, index) => (
              <FavoriteDepartureSectionItem
                key={favorite.id}
                favorite={favorite}
                onPress={askToRemove}
                accessibility={{ accessibilityHint: t(texts.favoriteItemDelete.a11yHint) }}
                testID={`deleteFavorite${index}`}
              />
            ))}
          </Section>
        ) : null}
        <Section>
          <LinkSectionItem
            text={t(texts.favoriteItemAdd.label)}
            icon={<ThemeIcon svg={Add} />}
            onPress={onPressAddFavorite}
            testID="addFavoriteDeparture"
          />
        </Section>
      </View>
    </FullScreenView>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  sections: { margin: spacing.medium, gap: spacing.medium },
}));
