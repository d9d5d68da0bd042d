import { type ReactNode, type RefObject, memo, useRef } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import { FavoriteDeparturesTexts } from '@/core/translations/FavoriteDeparturesTexts';
import { useClockReading } from '@/core/utils/useClockReading';
import type { EstimatedCall, Quay, StopPlacesMode } from '@/domain/transit/callTypes';
import { getLineA11yLabel } from '@/domain/transit/lineNames';
import { destinationDisplaysAreEqual } from '@/features/favorites/favoriteDepartures';
import { getFavoriteIcon } from '@/features/favorites/getFavoriteIcon';
import type { FavoriteDeparture } from '@/features/favorites/types';
import { useOnMarkFavouriteDepartures } from '@/features/favorites/useOnMarkFavouriteDepartures';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { GenericClickableSectionItem } from '@/ui/components/sections/GenericClickableSectionItem';
import type { RowRadius } from '@/ui/components/sections/useSectionItem';
import { StyleSheet } from '@/ui/theme';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { DepartureTime } from './DepartureTime';
import { EstimatedCallInfo } from './EstimatedCallInfo';
import { getLineAndTimeA11yLabel, getMsgTypeForEstimatedCall } from './estimatedCalls';

/** Opens the details of a departure. */
export type NavigateToDetails = (
  serviceJourneyId: string,
  serviceDate: string,
  date: string,
  fromStopPosition: number,
  isTripCancelled: boolean,
) => void;

interface EstimatedCallItemProps {
  departure: EstimatedCall;
  quay: Quay;
  mode: StopPlacesMode;
  addedFavoritesVisibleOnDashboard: boolean;
  navigateToDetails?: NavigateToDetails;
  radius?: RowRadius;
}

/** One departure of a quay. A press opens its details or, while favourites are chosen, marks its line. */
export function EstimatedCallItem({
  departure,
  quay,
  mode,
  addedFavoritesVisibleOnDashboard,
  navigateToDetails,
  radius,
}: EstimatedCallItemProps) {
  const { getExistingFavorite, onMarkFavourite } = useOnMarkFavouriteDepartures(
    quay,
    addedFavoritesVisibleOnDashboard,
  );
  const { serviceJourney, destinationDisplay } = departure;
  const line = { ...serviceJourney.line, lineNumber: serviceJourney.line.publicCode, destinationDisplay };
  const existingFavorite = getExistingFavorite(line);
  return (
    <EstimatedCallRow
      departure={departure}
      mode={mode}
      existingFavorite={existingFavorite}
      onPressFavorite={(pressedRef) => onMarkFavourite(line, existingFavorite, pressedRef)}
      onPressDetails={() =>
        navigateToDetails?.(
          serviceJourney.id,
          departure.date,
          departure.aimedDepartureTime,
          departure.stopPositionInPattern,
          departure.cancellation,
        )
      }
      radius={radius}
    />
  );
}

interface EstimatedCallRowProps {
  departure: EstimatedCall;
  mode: StopPlacesMode;
  existingFavorite?: FavoriteDeparture;
  onPressFavorite: (pressedRef: RefObject<View | null>) => void;
  onPressDetails: () => void;
  radius?: RowRadius;
}

/**
 * Each half minute all departures arrive anew, most of them as they were: only those that look different are drawn
 * again. What changes with the clock follows it by itself.
 */
const EstimatedCallRow = memo(
  (props: EstimatedCallRowProps) =>
    props.mode === 'Favourite' ? <LineToChoose {...props} /> : <Departure {...props} />,
  looksTheSame,
);

function looksTheSame(previous: EstimatedCallRowProps, next: EstimatedCallRowProps) {
  const [before, after] = [previous.departure, next.departure];
  return (
    before.situations.length === after.situations.length &&
    before.expectedDepartureTime === after.expectedDepartureTime &&
    before.realtime === after.realtime &&
    before.cancellation === after.cancellation &&
    destinationDisplaysAreEqual(before.destinationDisplay, after.destinationDisplay) &&
    previous.existingFavorite?.id === next.existingFavorite?.id &&
    previous.radius === next.radius
  );
}

function Departure({ departure, onPressDetails, radius }: EstimatedCallRowProps) {
  const { t, language } = useTranslation();
  const messageType = useClockReading(() => getMsgTypeForEstimatedCall(departure));
  const label = useClockReading(() => getLineAndTimeA11yLabel(departure, t, language));
  return (
    <Row
      label={label}
      hint={t(DeparturesTexts.a11yViewDepartureDetailsHint)}
      onPress={onPressDetails}
      radius={radius}
    >
      <EstimatedCallInfo departure={departure} messageType={messageType} />
      <DepartureTime departure={departure} />
    </Row>
  );
}

function LineToChoose({ departure, existingFavorite, onPressFavorite, radius }: EstimatedCallRowProps) {
  const { t } = useTranslation();
  const { favoriteItemAdd, favoriteItemDelete } = FavoriteDeparturesTexts;
  const { allVariations, oneVariation } = DeparturesTexts.favorites.favoriteButton;
  const line = getLineA11yLabel(departure.destinationDisplay, departure.serviceJourney.line.publicCode, t);
  const state = existingFavorite ? t(existingFavorite.destinationDisplay ? oneVariation : allVariations) : '';
  return (
    <Row
      label={line + screenReaderPause + state}
      hint={t((existingFavorite ? favoriteItemDelete : favoriteItemAdd).a11yHint)}
      onPress={onPressFavorite}
      radius={radius}
    >
      <EstimatedCallInfo departure={departure} ignoreSituationsAndCancellations />
      <ThemeIcon svg={getFavoriteIcon(existingFavorite)} />
    </Row>
  );
}

interface RowProps {
  label: string;
  hint: string;
  onPress: (pressedRef: RefObject<View | null>) => void;
  radius?: RowRadius;
  children: ReactNode;
}

function Row({ label, hint, onPress, radius, children }: RowProps) {
  const styles = useStyles();
  const ref = useRef<View>(null);
  return (
    <GenericClickableSectionItem
      accessible
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityHint={hint}
      importantForAccessibility="yes"
      onPress={() => onPress(ref)}
      ref={ref}
      radius={radius}
    >
      <View style={styles.row} testID="estimatedCallItem">
        {children}
      </View>
    </GenericClickableSectionItem>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.medium },
}));
