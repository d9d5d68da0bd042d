import type { CancelToken as Cancellation } from 'axios';
import { useEffect, useEffectEvent, useReducer } from 'react';
import { CancelToken, isCancel } from '@/core/api/client';
import { getHttpErrorType } from '@/core/api/httpErrors';
import type { Coordinates } from '@/core/location/types';
import { autocomplete } from './geocoderApi';
import { geocoderReducer, initialGeocoderState, toLocations } from './geocoderReducer';

/** The places that match what the traveller types. Give it text that has come to rest. */
export function useGeocoder(
  text: string | null | undefined,
  focus: Coordinates | null | undefined,
  onlyLocalTariffZoneAuthority = false,
  onlyVenues = false,
) {
  const [state, dispatch] = useReducer(geocoderReducer, initialGeocoderState);

  const search = useEffectEvent(async (cancelToken: Cancellation) => {
    if (!text) return dispatch({ type: 'SET_LOCATIONS', locations: null });
    dispatch({ type: 'SET_IS_SEARCHING' });
    try {
      const features = await autocomplete(text, focus, onlyLocalTariffZoneAuthority, onlyVenues, {
        cancelToken,
      });
      cancelToken.throwIfRequested();
      dispatch({ type: 'SET_LOCATIONS', locations: toLocations(features) });
    } catch (error) {
      if (isCancel(error)) return dispatch({ type: 'SET_LOCATIONS', locations: null });
      console.warn(String(error));
      dispatch({ type: 'SET_ERROR', error: getHttpErrorType(error) });
    }
  });

  useEffect(() => {
    const { token, cancel } = CancelToken.source();
    void search(token);
    return () => cancel('Cancelling previous autocomplete');
  }, [text, focus?.latitude, focus?.longitude, onlyVenues]);

  return state;
}
