import {
  Accuracy,
  getCurrentPositionAsync,
  hasServicesEnabledAsync,
  watchPositionAsync,
} from 'expo-location';

export interface DevicePosition {
  coords: { latitude: number; longitude: number };
  /** Milliseconds since 1970. */
  timestamp: number;
}

/** How far the traveller must have moved to be worth a new position. */
const DISTANCE_FILTER_METRES = 20;

/** Android would ask at each try for the more accurate service, which some travellers have turned off. */
const quietly = { mayShowUserSettingsDialog: false };

/** Whether the phone's location service is on. */
export const isLocationServiceOn = () => hasServicesEnabledAsync();

/** Calls back with the position now and whenever the traveller has moved on. Returns a function that stops it. */
export function watchPosition(
  onPosition: (position: DevicePosition) => void,
  onError: (error: unknown) => void,
) {
  let isWatched = true;
  const fail = (error: unknown) => isWatched && onError(error);
  const watching = watchPositionAsync(
    { ...quietly, accuracy: Accuracy.High, distanceInterval: DISTANCE_FILTER_METRES },
    (position) => isWatched && onPosition(position),
    fail,
  );
  watching.catch(fail);
  return () => {
    isWatched = false;
    watching.then(
      (subscription) => subscription.remove(),
      () => undefined,
    );
  };
}

/** The position now. Fails when there is none to be had. */
export const getPosition = ({ isPrecise = false } = {}): Promise<DevicePosition> =>
  getCurrentPositionAsync({ ...quietly, accuracy: isPrecise ? Accuracy.High : Accuracy.Balanced });
