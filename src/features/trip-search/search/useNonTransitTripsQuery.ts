import { useEffect, useState } from 'react';
import { CancelToken } from '@/core/api/client';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { StreetMode } from '@/core/journey-planner/enums';
import type { Location } from '@/core/location/types';
import { nonTransitTripSearch } from '@/domain/transit/tripsApi';
import type { SearchTime, TripPattern } from '@/domain/transit/tripTypes';
import { isValidTripLocations } from '@/features/location/location';
import type { FiltersSelection } from '../filters/filtersSelection';
import { createNonTransitQuery } from './createNonTransitQuery';
import { SEARCH_NOW, sanitizeSearchTime } from './searchTime';
import type { TripSearchState } from './useTripsQuery';

const directModes = [StreetMode.Foot, StreetMode.BikeRental, StreetMode.Bicycle];

/** What was found, and for what. */
interface Found {
  from: Location;
  to: Location;
  searchTime: SearchTime;
  filters: FiltersSelection | undefined;
  trips: TripPattern[];
}

/** Looks for trips on foot and by bicycle. They are an extra: a search that fails finds none, without a word. */
export function useNonTransitTripsQuery(
  from: Location | undefined,
  to: Location | undefined,
  searchTime: SearchTime = SEARCH_NOW,
  filters?: FiltersSelection,
): { nonTransitTrips: TripPattern[]; searchState: TripSearchState } {
  const { isNonTransitTripSearchEnabled } = useFeatureTogglesContext();
  const [found, setFound] = useState<Found>();

  useEffect(() => {
    if (!isNonTransitTripSearchEnabled || !from || !to || !isValidTripLocations(from, to)) return;
    const { token, cancel } = CancelToken.source();
    const page = { searchTime: sanitizeSearchTime(searchTime) };
    const isArrival = searchTime.option === 'arrival';
    const query = createNonTransitQuery(from, to, page, isArrival, filters, directModes);
    nonTransitTripSearch(query, { cancelToken: token }).then(
      (trips) => setFound({ from, to, searchTime, filters, trips }),
      () => undefined,
    );
    return () => cancel('Unmounting use trips hook');
  }, [isNonTransitTripSearchEnabled, from, to, searchTime, filters]);

  if (!isNonTransitTripSearchEnabled) return { nonTransitTrips: [], searchState: 'idle' };
  if (!isValidTripLocations(from, to)) return { nonTransitTrips: [], searchState: 'search-empty-result' };
  // A walk between the places before these would be wrong here; one at another time is as good.
  if (!found || found.from !== from || found.to !== to)
    return { nonTransitTrips: [], searchState: 'searching' };
  const isAnswered = found.searchTime === searchTime && found.filters === filters;
  const outcome = found.trips.length > 0 ? 'search-success' : 'search-empty-result';
  return { nonTransitTrips: found.trips, searchState: isAnswered ? outcome : 'searching' };
}
