import { useState } from 'react';
import { getCurrentCoordinatesGlobal } from '@/features/location/GeolocationContext';
import { FOCUS_ORIGIN } from '@/features/location/location';

/** Where a map opens: where the traveller was last, if that is known already. */
export const useInitialCoordinates = () => useState(() => getCurrentCoordinatesGlobal() ?? FOCUS_ORIGIN)[0];
