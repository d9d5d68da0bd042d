import type { DevicePosition } from './position';
import { standInRegion } from './standInRegion';

const DISTANCE_FILTER_METRES = 20;
const METRES_PER_DEGREE = 111_320;

export const isLocationServiceOn = async () => true;

export function watchPosition(
  onPosition: (position: DevicePosition) => void,
  onError: (error: unknown) => void,
) {
  let last: DevicePosition | undefined;
  const watch = navigator.geolocation.watchPosition(
    (reported) => {
      const position = toDevicePosition(reported);
      if (last && getDistance(last, position) < DISTANCE_FILTER_METRES) return;
      last = position;
      onPosition(position);
    },
    onError,
    { enableHighAccuracy: true },
  );
  return () => navigator.geolocation.clearWatch(watch);
}

export const getPosition = ({ isPrecise = false } = {}) =>
  new Promise<DevicePosition>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition((position) => resolve(toDevicePosition(position)), reject, {
      enableHighAccuracy: isPrecise,
    }),
  );

const toDevicePosition = ({ coords, timestamp }: GeolocationPosition): DevicePosition => ({
  coords: standInRegion(coords),
  timestamp,
});

/** In metres; near enough for short ways. */
function getDistance({ coords: from }: DevicePosition, { coords: to }: DevicePosition) {
  const north = to.latitude - from.latitude;
  const east = (to.longitude - from.longitude) * Math.cos((from.latitude * Math.PI) / 180);
  return Math.hypot(north, east) * METRES_PER_DEGREE;
}
