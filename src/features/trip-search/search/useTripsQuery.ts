import type { CancelTokenSource } from 'axios';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { CancelToken } from '@/core/api/client';
import { type HttpErrorType, getHttpErrorType } from '@/core/api/httpErrors';
import type { Location } from '@/core/location/types';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import type { SearchTime, TripPatternWithKey } from '@/domain/transit/tripTypes';
import { isValidTripLocations } from '@/features/location/location';
import { useSearchHistoryContext } from '@/features/location/SearchHistoryContext';
import type { FiltersSelection } from '../filters/filtersSelection';
import { type FoundTrips, fetchTrips } from './fetchTrips';
import { SEARCH_NOW, sanitizeSearchTime } from './searchTime';
import { useJourneyModes } from './useJourneyModes';

export type TripSearchState = 'idle' | 'searching' | 'search-success' | 'search-empty-result';

interface TripsQueryState {
  tripPatterns: TripPatternWithKey[];
  /** When the trips were looked for, for a search for trips that leave now. */
  timeOfLastSearch: string;
  searchState: TripSearchState;
  error?: HttpErrorType;
  /** Continues the search; absent when there is no more to find. */
  loadMore?: () => void;
}

/** Looks for trips anew whenever the places, the time or the filters change. */
export function useTripsQuery(
  from: Location | undefined,
  to: Location | undefined,
  searchTime: SearchTime = SEARCH_NOW,
  filters?: FiltersSelection,
) {
  const [state, setState] = useState<TripsQueryState>(() => ({
    tripPatterns: [],
    timeOfLastSearch: new Date().toISOString(),
    searchState: 'idle',
  }));
  const inFlight = useRef<CancelTokenSource>(undefined);
  const { addJourneySearchEntry } = useSearchHistoryContext();
  const { logEvent } = useAnalyticsContext();
  const journeyModes = useJourneyModes();
  const config = useRemoteConfigContext();

  const startSearch = useEffectEvent(() => {
    const initialHits = config.tripsSearch_target_number_of_initial_hits;
    const pageHits = config.tripsSearch_target_number_of_page_hits;
    const requests = config.tripsSearch_max_number_of_chained_searches;

    async function run(start: FoundTrips) {
      inFlight.current?.cancel('New search starting');
      const { token } = (inFlight.current = CancelToken.source());
      // What comes in after a newer search has begun, or the screen is gone, is of no interest.
      const update = (change: Partial<TripsQueryState>) =>
        !token.reason && setState((current) => ({ ...current, ...change }));

      const isFirstPage = !start.cursor;
      update({ error: undefined, ...(isFirstPage && { tripPatterns: [], loadMore: undefined }) });
      if (!from || !to) return;
      if (!isValidTripLocations(from, to)) {
        update({ searchState: 'search-empty-result' });
        return;
      }

      const time = sanitizeSearchTime(searchTime);
      update({ searchState: 'searching', ...(isFirstPage && { timeOfLastSearch: time.date }) });
      let found = start;
      const search = async () => {
        if (from.resultType !== 'geolocation' && to.resultType !== 'geolocation') {
          // A history that can't be kept is no reason not to travel.
          await addJourneySearchEntry([from, to]).catch(() => undefined);
        }
        await fetchTrips(
          { from, to, searchTime: time, filters, journeyModes },
          start,
          { newTrips: isFirstPage ? initialHits : pageHits, requests },
          (foundSoFar) => {
            found = foundSoFar;
            update({ tripPatterns: found.tripPatterns });
          },
          { cancelToken: token },
        );
        if (token.reason) return;
        const filtersSelection = toLoggable(filters);
        const numberOfHits = found.tripPatterns.length;
        logEvent('Trip search', 'Search performed', { searchTime, filtersSelection, numberOfHits });
      };
      const error = await search().then(() => undefined, getHttpErrorType);
      const hasTrips = found.tripPatterns.length > 0;
      // What was found stays when a later request fails, and the search can go on from there.
      update({
        error: hasTrips ? undefined : error,
        loadMore: found.cursor && (hasTrips || !error) ? () => void run(found) : undefined,
        searchState: hasTrips ? 'search-success' : 'search-empty-result',
      });
    }
    void run({ tripPatterns: [] });
  });

  useEffect(() => startSearch(), [from, to, searchTime, filters]);
  useEffect(() => () => inFlight.current?.cancel('Unmounting use trips hook'), []);

  return { ...state, clear: () => setState((current) => ({ ...current, tripPatterns: [] })) };
}

const toLoggable = (filters: FiltersSelection | undefined) =>
  filters && {
    transportModes: filters.transportModes?.map(({ id, selected }) => ({ [id]: selected })),
    flexibleTransportEnabled: filters.flexibleTransport?.enabled,
  };
