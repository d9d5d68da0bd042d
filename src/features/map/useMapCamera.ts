import { type RefObject, useCallback, useState } from 'react';
import type { CameraRef } from '@/platform/map';

/** A reference to a map's camera that is a new one once the camera is there: what waits for it then runs. */
export function useMapCamera() {
  const [mapCameraRef, setMapCameraRef] = useState<RefObject<CameraRef | null>>({ current: null });
  // A new function would count as a new camera.
  const attachCamera = useCallback((camera: CameraRef | null) => setMapCameraRef({ current: camera }), []);
  return { mapCameraRef, attachCamera };
}
