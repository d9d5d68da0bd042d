import { type Ref, memo } from 'react';
import type { Coordinates } from '@/core/location/types';
import { MapCameraConfig } from '@/core/map/camera';
import { Camera, type CameraRef } from '@/platform/map';

interface Props {
  ref: Ref<CameraRef>;
  /** Where the map opens. It goes elsewhere only through the reference. */
  focusPoint: Coordinates;
  zoomLevel?: number;
}

/**
 * The camera of a map that the traveller moves about in. Drawn again, it would hand out a new reference on the
 * phone, for which the map would be drawn again, and so on without end.
 */
export const StartingCamera = memo(({ ref, focusPoint: { longitude, latitude }, zoomLevel = 15 }: Props) => (
  <Camera ref={ref} zoomLevel={zoomLevel} centerCoordinate={[longitude, latitude]} {...MapCameraConfig} />
));
