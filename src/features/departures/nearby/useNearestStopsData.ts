import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import type { Location } from '@/core/location/types';
import { isDefined } from '@/core/utils/isDefined';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import type { NearestStopPlaceNode } from '@/domain/transit/callTypes';
import { getNearestStops } from '../departuresApi';

const NONE: NearestStopPlaceNode[] = [];
const MAX_STOP_PLACES = 10;
const MAX_DISTANCE_IN_METRES = 3000;
/** Some phones would wait for as long as the connection is dead, and offer no other try. */
const LONGEST_WAIT_MS = 15 * ONE_SECOND_MS;

/** The stop places around a place. Those of the last place stay until the new ones are there, or a failure. */
export function useNearestStopsData(location: Location | undefined) {
  const [lastStopPlaces, setLastStopPlaces] = useState(NONE);
  const { data, isFetching, isError, refetch } = useQuery({
    queryKey: ['nearestStops', location?.id],
    async queryFn({ signal }) {
      const query = { ...location!.coordinates, count: MAX_STOP_PLACES, distance: MAX_DISTANCE_IN_METRES };
      const { nearest } = await getNearestStops(query, { signal, timeout: LONGEST_WAIT_MS });
      return sortAndFilterStopPlaces(nearest?.edges?.map(({ node }) => node).filter(isDefined));
    },
    enabled: !!location,
    // The traveller can try again, and sees at once that it is needed.
    retry: false,
    gcTime: 0,
  });
  const stopPlaces = data ?? (isError ? NONE : lastStopPlaces);
  if (stopPlaces !== lastStopPlaces) setLastStopPlaces(stopPlaces);
  return { stopPlaces, isLoading: isFetching, hasFailed: isError && !data, retry: refetch };
}

/** The nearest first, those at an unknown distance last, and none without quays. */
export const sortAndFilterStopPlaces = (nodes: NearestStopPlaceNode[] = []) =>
  nodes
    .filter(({ place }) => place?.quays?.length)
    .sort((a, b) => (a.distance ?? Number.MAX_VALUE) - (b.distance ?? Number.MAX_VALUE));
