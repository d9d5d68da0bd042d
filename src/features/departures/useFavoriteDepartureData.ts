import { useEffect, useEffectEvent, useMemo } from 'react';
import { isDefined } from '@/core/utils/isDefined';
import { useIsFocusedAndActive } from '@/core/utils/useIsFocusedAndActive';
import type { DepartureGroup, Quay, StopPlaceGroup } from '@/domain/transit/callTypes';
import { findFavoriteDeparture } from '@/features/favorites/favoriteDepartures';
import { useFavoritesContext } from '@/features/favorites/FavoritesContext';
import type { FavoriteDeparture } from '@/features/favorites/types';
import { getFavouriteDepartures, getStopPlaceGroupRealtime } from './departuresApi';
import { updateStopsWithRealtime } from './updateWithRealtime';
import { type DeparturesSource, useLiveDepartures } from './useLiveDepartures';

const DEPARTURES_PER_LINE = 7;

/**
 * The next departures of the favourites on the dashboard, kept up to date while the screen is in front. Load them
 * at first and whenever `loadInitialDepartures` is a new one: then the favourites have changed.
 */
export function useFavoriteDepartureData(realtimeRefreshSeconds?: number, tickSeconds?: number) {
  const { favoriteDepartures, potentiallyMigrateFavoriteDepartures } = useFavoritesContext();
  // Its identity says whether the favourites have changed.
  const source = useMemo(() => createSource(favoriteDepartures), [favoriteDepartures]);
  const isInFront = useIsFocusedAndActive();
  const { state, load } = useLiveDepartures(source, isInFront, realtimeRefreshSeconds, tickSeconds);

  const migrateFavorites = useEffectEvent((stops: StopPlaceGroup[]) => {
    const lineInfos = stops
      .flatMap(({ quays }) => quays)
      .flatMap(({ group }) => group)
      .map(({ lineInfo }) => lineInfo);
    void potentiallyMigrateFavoriteDepartures(lineInfos.filter(isDefined));
  });
  useEffect(() => {
    if (state.data?.length) migrateFavorites(state.data);
  }, [state.data, favoriteDepartures]);

  const searchDate = new Date(state.tick ?? state.refreshedAt).toISOString();
  // Until a new list has come, or when none can be loaded, the old one still holds what was switched off.
  const data = state.data && keepShownFavorites(state.data, favoriteDepartures);
  return { state: { ...state, data }, loadInitialDepartures: load, searchDate };
}

function keepShownFavorites(stops: StopPlaceGroup[], favoriteDepartures: FavoriteDeparture[]) {
  const shown = favoriteDepartures.filter(({ visibleOnDashboard }) => visibleOnDashboard);
  const isShown = ({ id }: Quay, { lineInfo }: DepartureGroup) =>
    !lineInfo || !!findFavoriteDeparture(shown, lineInfo.lineId, id, lineInfo.destinationDisplay);
  return stops
    .map((stop) => ({
      ...stop,
      quays: stop.quays
        .map(({ quay, group }) => ({ quay, group: group.filter((line) => isShown(quay, line)) }))
        .filter(({ group }) => group.length > 0),
    }))
    .filter(({ quays }) => quays.length > 0);
}

function createSource(favoriteDepartures: FavoriteDeparture[]): DeparturesSource<StopPlaceGroup> {
  const favorites = favoriteDepartures.filter(({ visibleOnDashboard }) => visibleOnDashboard);
  return {
    async load(startTime, { signal }) {
      const query = { limitPerLine: DEPARTURES_PER_LINE, startTime, includeCancelledTrips: true };
      const answer = await getFavouriteDepartures(favorites, query, { signal });
      return answer?.data ?? [];
    },
    loadRealtime: (startTime, stops) =>
      getStopPlaceGroupRealtime(stops, {
        limitPerLine: DEPARTURES_PER_LINE,
        startTime,
        lineIds: favorites.map(({ lineId }) => lineId),
      }),
    merge: updateStopsWithRealtime,
  };
}
