import { FlatList } from 'react-native';
import {
  type FavouriteLine,
  useOnMarkFavouriteDepartures,
} from '@/features/favorites/useOnMarkFavouriteDepartures';
import { SectionSeparator } from '@/ui/components/sections/SectionSeparator';
import type { RowRadius } from '@/ui/components/sections/useSectionItem';
import type { EstimatedCall, Quay, StopPlacesMode } from '../types';
import { EstimatedCallItem } from './EstimatedCallItem';

/** Opens the details of a departure. */
export type NavigateToDetails = (
  serviceJourneyId: string,
  serviceDate: string,
  date: string,
  fromStopPosition: number,
  isTripCancelled: boolean,
) => void;

interface EstimatedCallListProps {
  quay: Quay;
  departures: EstimatedCall[];
  mode: StopPlacesMode;
  addedFavoritesVisibleOnDashboard: boolean;
  navigateToDetails?: NavigateToDetails;
  /** The corners that the list has in its section. */
  radius?: RowRadius;
}

/** The departures of one quay. Only those in sight are drawn, also when the list stands in another one. */
export function EstimatedCallList({
  quay,
  departures,
  mode,
  addedFavoritesVisibleOnDashboard,
  navigateToDetails,
  radius,
}: EstimatedCallListProps) {
  const { getExistingFavorite, onMarkFavourite } = useOnMarkFavouriteDepartures(
    quay,
    addedFavoritesVisibleOnDashboard,
  );
  return (
    <FlatList
      data={departures}
      keyExtractor={({ serviceJourney, stopPositionInPattern }) => serviceJourney.id + stopPositionInPattern}
      windowSize={5}
      ItemSeparatorComponent={SectionSeparator}
      renderItem={({ item, index }) => (
        <EstimatedCallItem
          departure={item}
          mode={mode}
          existingFavorite={getExistingFavorite(toLine(item))}
          onPressDetails={(call) =>
            navigateToDetails?.(
              call.serviceJourney.id,
              call.date,
              call.aimedDepartureTime,
              call.stopPositionInPattern,
              call.cancellation,
            )
          }
          onPressFavorite={(call, existing, pressedRef) =>
            onMarkFavourite(toLine(call), existing, pressedRef)
          }
          radius={index === departures.length - 1 ? radius : undefined}
        />
      )}
    />
  );
}

const toLine = ({ serviceJourney: { line }, destinationDisplay }: EstimatedCall): FavouriteLine => ({
  ...line,
  lineNumber: line.publicCode,
  destinationDisplay,
});
