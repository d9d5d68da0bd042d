import { useMemo } from 'react';
import type { Location } from '@/core/location/types';
import { getCurrentCoordinatesGlobal } from '@/features/location/GeolocationContext';
import { FOCUS_ORIGIN } from '@/features/location/location';

/** Where a map opens: at the place it is about, else where the traveller is or was last, else in the middle of the region. */
export const useInitialFocusPoint = (initialLocation?: Location) =>
  // A position that comes in later does not move the map.
  useMemo(
    () =>
      initialLocation && initialLocation.resultType !== 'geolocation'
        ? initialLocation.coordinates
        : (getCurrentCoordinatesGlobal() ?? FOCUS_ORIGIN),
    [initialLocation],
  );
