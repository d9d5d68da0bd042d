import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import { getHttpErrorType } from '@/core/api/httpErrors';
import { createTimeoutRequest } from '@/core/api/useTimeoutRequest';
import type { Coordinates } from '@/core/location/types';
import { reverse } from './geocoderApi';
import { geocoderReducer, initialGeocoderState, toLocations } from './geocoderReducer';

/** The place at a point. The last one stays until the next is found. */
export function useReverseGeocoder(coordinates: Coordinates | null | undefined, layers?: readonly string[]) {
  const [state, dispatch] = useReducer(geocoderReducer, initialGeocoderState);
  const [refreshCount, setRefreshCount] = useState(0);

  const startLookup = useEffectEvent(() => {
    if (!coordinates) return dispatch({ type: 'SET_LOCATIONS', locations: null });
    dispatch({ type: 'SET_IS_SEARCHING' });
    const request = createTimeoutRequest();
    let isNewest = true;
    request.start();
    reverse(coordinates, layers, { signal: request.signal })
      .then((features) => ({ type: 'SET_LOCATIONS', locations: toLocations(features) }) as const)
      .catch((error) => {
        return { type: 'SET_ERROR', error: getHttpErrorType(error, request.didTimeout) } as const;
      })
      .then((action) => {
        request.clear();
        if (isNewest) dispatch(action);
      });
    return () => {
      isNewest = false;
      request.abort();
    };
  });

  useEffect(() => startLookup(), [coordinates?.latitude, coordinates?.longitude, refreshCount]);

  return {
    ...state,
    closestLocation: state.locations?.[0],
    forceRefresh: () => setRefreshCount((count) => count + 1),
  };
}
