import { type RefObject, useLayoutEffect, useRef } from 'react';
import { fitCameraWithinLocation } from '@/core/map/camera';
import { useMapContext } from '@/domain/mobility/MapContext';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import type { CameraRef } from '@/platform/map';
import { isForButton } from './selection/getDueSheet';
import type { MapChoice, MapSelectionAction } from './types';

interface Options {
  mapCameraRef: RefObject<CameraRef | null>;
  isRiding: boolean;
  choice: MapChoice;
  onMapClick: (action: MapSelectionAction) => void;
}

/** Brings the map to the traveller and lets go of what is chosen, though not of a trip under way. */
export function useShowMyPosition({ mapCameraRef, isRiding, choice, onMapClick }: Options) {
  const { getCurrentCoordinates } = useGeolocationContext();
  const { bottomSheetCurrentlyAutoSelected } = useMapContext();

  const hasSheet = choice.kind || (choice.action && isForButton(choice.action));
  const shown = bottomSheetCurrentlyAutoSelected ?? (hasSheet ? choice : undefined);
  const latestShown = useRef(shown);
  useLayoutEffect(() => {
    latestShown.current = shown;
  }, [shown]);

  return async () => {
    const coords = await getCurrentCoordinates(true);
    if (!coords) return;
    if (isRiding) return fitCameraWithinLocation(coords, mapCameraRef);
    // The phone may take long to find itself. What has been chosen meanwhile counts more.
    if (!latestShown.current || latestShown.current === shown) onMapClick({ source: 'my-position', coords });
  };
}
