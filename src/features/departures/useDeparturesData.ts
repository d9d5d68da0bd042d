import { useEffect, useEffectEvent } from 'react';
import type { EstimatedCall, StopPlacesMode } from '@/domain/transit/callTypes';
import { useFavoritesContext } from '@/features/favorites/FavoritesContext';
import { getDepartures, getRealtimeDepartures } from './departuresApi';
import { getLimitOfDeparturesPerLineByMode, getTimeRangeByMode } from './departuresWindow';
import { isValidDepartureTime } from './departureValidity';
import { updateDeparturesWithRealtimeV2 } from './updateWithRealtime';
import { useLiveDepartures } from './useLiveDepartures';

/** The next departures of some quays, kept up to date while the view is in front. Without a start time: from now. */
export function useDeparturesData(
  quayIds: string[],
  limitPerQuay: number,
  showOnlyFavorites: boolean,
  isFocused: boolean,
  mode: StopPlacesMode,
  startTime?: string,
  realtimeRefreshSeconds?: number,
  tickSeconds?: number,
) {
  const { favoriteDepartures } = useFavoritesContext();
  const favorites = showOnlyFavorites ? favoriteDepartures : undefined;
  const hasQuays = quayIds.length > 0;
  const subject = JSON.stringify([quayIds, startTime, favorites, mode]);

  const getWindow = (start: string) => ({
    startTime: start,
    limitPerLine: getLimitOfDeparturesPerLineByMode(mode),
    timeRange: getTimeRangeByMode(mode, start),
  });
  const { state, load, stop } = useLiveDepartures<EstimatedCall>(
    {
      subject,
      startTime,
      load(start, request) {
        request.start();
        const query = { ids: quayIds, numberOfDepartures: limitPerQuay, ...getWindow(start) };
        return getDepartures(query, favorites, { signal: request.signal });
      },
      loadRealtime: (start) =>
        getRealtimeDepartures({
          quayIds,
          limit: limitPerQuay,
          lineIds: favorites?.map(({ lineId }) => lineId),
          ...getWindow(start),
        }),
      hasLeft: ({ expectedDepartureTime }) => !isValidDepartureTime(expectedDepartureTime),
      merge: updateDeparturesWithRealtimeV2,
    },
    // While favourites are chosen the list stands still.
    isFocused && hasQuays && mode !== 'Favourite',
    realtimeRefreshSeconds,
    tickSeconds,
  );

  const forceRefresh = () => {
    if (hasQuays) load();
  };
  const loadLatest = useEffectEvent(forceRefresh);
  useEffect(() => {
    loadLatest();
    return stop;
  }, [subject, stop]);

  return { state, forceRefresh };
}
