import { type Ref, memo } from 'react';
import type { Coordinates } from '@/features/location/types';
import { Camera, type CameraRef } from '@/platform/map';
import { MapCameraConfig } from '@/core/map/camera';

interface Props {
  ref: Ref<CameraRef>;
  /** Where the map opens. It goes elsewhere only through the reference. */
  focusPoint: Coordinates;
}

/**
 * The camera of a map that the traveller moves about in. Drawn again, it would hand out a new reference on the
 * phone, for which the map would be drawn again, and so on without end.
 */
export const StartingCamera = memo(({ ref, focusPoint: { longitude, latitude } }: Props) => (
  <Camera ref={ref} zoomLevel={15} centerCoordinate={[longitude, latitude]} {...MapCameraConfig} />
));
