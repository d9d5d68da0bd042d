import {
  PermissionStatus,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';

/** denied: the app may ask. blocked: only the phone's settings can change it. unavailable: there is nothing to ask for. */
export type LocationPermission = 'granted' | 'denied' | 'blocked' | 'unavailable';

/** The approximate position is enough to count as granted. */
export const readLocationPermission = async () => toStatus(await getForegroundPermissionsAsync());

/** May show the phone's own question. */
export const askForLocationPermission = async () => toStatus(await requestForegroundPermissionsAsync());

function toStatus({
  status,
  canAskAgain,
}: {
  status: PermissionStatus;
  canAskAgain: boolean;
}): LocationPermission {
  if (status === PermissionStatus.GRANTED) return 'granted';
  return status === PermissionStatus.DENIED && !canAskAgain ? 'blocked' : 'denied';
}
