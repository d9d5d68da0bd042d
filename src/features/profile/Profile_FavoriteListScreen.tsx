/*
 * Lists the traveller's favourites and leads to the screens where they are edited, sorted and
 * added. It changes nothing itself: the list comes from the favourites context, and each press
 * opens a route, so a change made elsewhere shows up here through the context. Without favourites
 * an info box takes the place of the list.
 */
import { View } from 'react-native';
import { openRoute } from '@/core/navigation/openRoute';
import { useTranslation } from '@/core/translations/commons';
import { useFavoritesContext } from '@/features/favorites/FavoritesContext';
import { FullScreenView } from '@/ui/components/FullScreenView';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { ScreenHeading } from '@/ui/components/ScreenHeading';
import { FavoriteSectionItem } from '@/ui/components/sections/FavoriteSectionItem';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { StyleSheet } from '@/ui/theme';
import { Add, Reorder } from '@/ui/theme/icons/actions';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { FavoriteListTexts } from './FavoriteListTexts';

export function Profile_FavoriteListScreen() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { favorites } = useFavoritesContext();
  // Needed twice, in the header and as the large heading, which also takes the ref that
  // FullScreenView passes in.
  const title = t(FavoriteListTexts.header.title);
  const { changeOrder, addFavorite } = FavoriteListTexts.buttons;

  // Rows are keyed by the favourite's id, so React follows them when the order changes, while the
  // testID goes by position: favorite0 is whichever comes first. With no favourites the lower
  // section has just the link for adding; from one favourite on, the link for changing the order
  // stands above it.
  return (
    <FullScreenView
      headerProps={{ title, leftButton: { type: 'back', withIcon: true } }}
      parallaxContent={(focusRef) => <ScreenHeading ref={focusRef} text={title} />}
    >
      <View style={styles.content}>
        {favorites.length === 0 ? (
          <MessageInfoBox type="info" message={t(FavoriteListTexts.noFavorites)} />
        ) : (
          <Section>
            {favorites.map((favorite, index) => (
              <FavoriteSectionItem
                key={favorite.id}
                favorite={favorite}
                onPress={() => openRoute('Root_AddEditFavoritePlaceScreen', { editItem: favorite })}
                accessibility={{ accessibilityHint: t(FavoriteListTexts.favoriteItem.a11yHint) }}
                testID={`favorite${index}`}
              />
            ))}
          </Section>
        )}
        <Section>
          {favorites.length > 0 ? (
            <LinkSectionItem
              text={t(changeOrder)}
              icon={<ThemeIcon svg={Reorder} />}
              onPress={() => openRoute('Profile_SortFavoritesScreen')}
              testID="changeOrderButton"
            />
          ) : null}
          <LinkSectionItem
            text={t(addFavorite)}
            icon={<ThemeIcon svg={Add} />}
            onPress={() => openRoute('Root_SearchFavoritePlaceScreen')}
            testID="addFavoriteButton"
          />
        </Section>
      </View>
    </FullScreenView>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { padding: spacing.medium, gap: spacing.medium },
}));
