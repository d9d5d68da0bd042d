import {
  getBackgroundPermissionsAsync,
  getForegroundPermissionsAsync,
  getMotionActivityPermissionsAsync,
} from 'expo-location';
import { type Permission, PermissionsAndroid, Platform } from 'react-native';

export type DevicePermission = 'bluetooth' | 'locationWhenInUse' | 'locationAlways' | 'motion';

/** Why the app asks; Android shows it first when it sees a need to. */
export interface PermissionRationale {
  title: string;
  message: string;
  buttonPositive: string;
}

const { BLUETOOTH_SCAN, ACCESS_FINE_LOCATION, ACCESS_BACKGROUND_LOCATION, ACTIVITY_RECOGNITION } =
  PermissionsAndroid.PERMISSIONS;

const androidPermissions: Record<DevicePermission, Permission> = {
  // Before version 12 whoever may know the position may also look for Bluetooth senders.
  bluetooth: Number(Platform.Version) >= 31 ? BLUETOOTH_SCAN : ACCESS_FINE_LOCATION,
  locationWhenInUse: ACCESS_FINE_LOCATION,
  locationAlways: ACCESS_BACKGROUND_LOCATION,
  motion: ACTIVITY_RECOGNITION,
};

const iosPermissions: Record<DevicePermission, () => Promise<{ granted: boolean }>> = {
  // Nothing in the app uses Bluetooth, so it can't have been granted.
  bluetooth: async () => ({ granted: false }),
  locationWhenInUse: getForegroundPermissionsAsync,
  locationAlways: getBackgroundPermissionsAsync,
  motion: getMotionActivityPermissionsAsync,
};

/** Whether a permission is granted, without asking for it. */
export async function hasPermission(permission: DevicePermission) {
  if (Platform.OS === 'android') return PermissionsAndroid.check(androidPermissions[permission]);
  return (await iosPermissions[permission]()).granted;
}

/** Android: may show the phone's own question. Tells whether the permission is granted now. */
export const askForPermission = async (permission: DevicePermission, rationale: PermissionRationale) =>
  (await PermissionsAndroid.request(androidPermissions[permission], rationale)) === 'granted';
