import type { RefObject } from 'react';
import { fitCameraWithinLocation } from '@/core/map/camera';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import type { CameraRef } from '@/platform/map';
import type { MapSelectionAction } from './types';

interface Options {
  mapCameraRef: RefObject<CameraRef | null>;
  isRiding: boolean;
  onMapClick: (action: MapSelectionAction) => void;
}

/** Brings the map to the traveller and lets go of what is chosen, though not of a trip under way. */
export function useShowMyPosition({ mapCameraRef, isRiding, onMapClick }: Options) {
  const { getCurrentCoordinates } = useGeolocationContext();
  return async () => {
    const coords = await getCurrentCoordinates(true);
    if (!coords) return;
    if (isRiding) fitCameraWithinLocation(coords, mapCameraRef);
    else onMapClick({ source: 'my-position', coords });
  };
}
