import { useState } from 'react';
import { FOCUS_ORIGIN } from '@/features/location/geocoder';
import { getCurrentCoordinatesGlobal } from '@/features/location/GeolocationContext';

/** Where a map opens: where the traveller was last, if that is known already. */
export const useInitialCoordinates = () => useState(() => getCurrentCoordinatesGlobal() ?? FOCUS_ORIGIN)[0];
