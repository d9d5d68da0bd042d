import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { SLIGHTLY_RAISED_MAP_PADDING, flyToLocation } from '@/core/map/camera';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import type { CameraRef } from '@/platform/map';

/** Waits for the camera, which comes later than a trip that is known already. */
export function useFlightToTraveller(mapCameraRef: RefObject<CameraRef | null>) {
  const { getCurrentCoordinates } = useGeolocationContext();
  const [flights, setFlights] = useState(0);
  const fly = useEffectEvent(async () =>
    flyToLocation({
      coordinates: await getCurrentCoordinates(),
      mapCameraRef,
      padding: SLIGHTLY_RAISED_MAP_PADDING,
      zoomLevel: 15,
    }),
  );
  useEffect(() => {
    if (flights > 0) void fly();
  }, [flights, mapCameraRef]);
  return () => setFlights((count) => count + 1);
}
