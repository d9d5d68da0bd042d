import { useEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Location } from '@/core/location/types';
import { useTranslation } from '@/core/translations/commons';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import { FavoriteDeparturesTexts } from '@/core/translations/FavoriteDeparturesTexts';
import type { StopPlaceGroup } from '@/domain/transit/callTypes';
import { useFavoriteDepartureData } from '@/features/departures/useFavoriteDepartureData';
import { useFavoritesContext } from '@/features/favorites/FavoritesContext';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { Button } from '@/ui/components/Button';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { Spinner } from '@/ui/components/Spinner';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Add, Edit } from '@/ui/theme/icons/actions';
import { ThemedNoFavouriteDepartureImage } from '@/ui/theme/themedIllustrations';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { getDistanceFrom } from './getDistanceFrom';
import type { OnPressDeparture } from './LineItem';
import { QuaySection } from './QuaySection';
import { SelectFavouritesBottomSheet } from './SelectFavouritesBottomSheet';

interface DeparturesWidgetProps {
  onEditFavouriteDeparture: () => void;
  onAddFavouriteDeparture: () => void;
  onPressDeparture: OnPressDeparture;
  style?: StyleProp<ViewStyle>;
}

/** The next departures of the favourites that the traveller wants to see first thing, the nearest stop first. */
export function DeparturesWidget({
  onEditFavouriteDeparture,
  onAddFavouriteDeparture,
  onPressDeparture,
  style,
}: DeparturesWidgetProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  const surface = theme.color.background.accent[0];
  const { favoriteDepartures } = useFavoritesContext();
  const { location } = useGeolocationContext();
  const { state, loadInitialDepartures, searchDate } = useFavoriteDepartureData();
  useEffect(() => loadInitialDepartures(), [loadInitialDepartures]);

  return (
    <View style={style}>
      <ContentHeading text={t(DeparturesTexts.widget.heading)} color={surface} style={styles.heading} />
      {favoriteDepartures.length === 0 ? <NoFavourites onPressAdd={onAddFavouriteDeparture} /> : null}
      {state.isLoading ? (
        <Spinner size="large" color={surface.foreground.primary} style={styles.loading} />
      ) : null}
      {sortByDistance(state.data ?? [], location).map(({ stopPlace, quays }) => (
        <View key={stopPlace.id} testID="favoriteDepartures">
          {quays.map((quayGroup) => (
            <QuaySection
              key={quayGroup.quay.id}
              quayGroup={quayGroup}
              location={location}
              searchDate={searchDate}
              onPressDeparture={onPressDeparture}
              testID="stopPlace"
            />
          ))}
        </View>
      ))}
      {favoriteDepartures.length > 0 ? (
        <SelectFavouritesButton onEditFavouriteDeparture={onEditFavouriteDeparture} />
      ) : null}
    </View>
  );
}

/** Stops whose place is not known come first. */
function sortByDistance(stopPlaceGroups: StopPlaceGroup[], location: Location | null) {
  if (!location) return stopPlaceGroups;
  const getRank = ({ stopPlace }: StopPlaceGroup) => getDistanceFrom(location, stopPlace) ?? -1;
  return [...stopPlaceGroups].sort((a, b) => getRank(a) - getRank(b));
}

function NoFavourites({ onPressAdd }: { onPressAdd: () => void }) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <Section>
      <GenericSectionItem>
        <View style={styles.noFavourites}>
          <ThemedNoFavouriteDepartureImage />
          <ThemeText
            typography="body__secondary"
            color="secondary"
            style={styles.noFavouritesText}
            testID="noFavoriteWidget"
          >
            {t(DeparturesTexts.message.noFavouritesWidget)}
          </ThemeText>
        </View>
      </GenericSectionItem>
      <LinkSectionItem
        text={t(FavoriteDeparturesTexts.favoriteItemAdd.label)}
        icon={<ThemeIcon svg={Add} />}
        onPress={onPressAdd}
        testID="addFavoriteDeparture"
      />
    </Section>
  );
}

function SelectFavouritesButton({ onEditFavouriteDeparture }: { onEditFavouriteDeparture: () => void }) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const { open } = useBottomSheetContext();
  const buttonRef = useRef<View>(null);
  return (
    <Button
      expanded
      mode="secondary"
      backgroundColor={theme.color.background.accent[0]}
      text={t(DeparturesTexts.button.text)}
      rightIcon={{ svg: Edit }}
      onPress={() =>
        open(
          () => <SelectFavouritesBottomSheet onEditFavouriteDeparture={onEditFavouriteDeparture} />,
          buttonRef,
        )
      }
      ref={buttonRef}
      testID="selectFavoriteDepartures"
    />
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  heading: { marginBottom: spacing.small },
  loading: { marginBottom: spacing.medium },
  noFavourites: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.medium },
  noFavouritesText: { flex: 1 },
}));
