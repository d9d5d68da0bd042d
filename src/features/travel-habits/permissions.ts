import { KettleModules } from '@/platform/beacons';
import { osName, osVersion } from '@/platform/deviceInfo';
import {
  type DevicePermission,
  type PermissionRationale,
  askForPermission,
  hasPermission,
} from '@/platform/devicePermissions';

export type BeaconsPermissionStatuses = Record<DevicePermission, boolean>;

export async function checkPermissionStatuses(): Promise<BeaconsPermissionStatuses> {
  const [bluetooth, locationWhenInUse, locationAlways, motion] = await Promise.all([
    hasPermission('bluetooth'),
    hasPermission('locationWhenInUse'),
    hasPermission('locationAlways'),
    hasPermission('motion'),
  ]);
  return { bluetooth, locationWhenInUse, locationAlways, motion };
}

/** iOS has asked for Bluetooth only since version 13. */
const isBluetoothFree = osName === 'ios' && Number.parseInt(osVersion, 10) < 13;

/** What the phone's permissions let the app learn from. */
export async function allowedPermissionsForBeacons() {
  const { bluetooth, locationAlways, motion } = await checkPermissionStatuses();
  return [
    ...(bluetooth || isBluetoothFree ? [KettleModules.BLUETOOTH] : []),
    ...(locationAlways ? [KettleModules.LOCATION] : []),
    ...(motion ? [KettleModules.ACTIVITY] : []),
  ];
}

/** Asks for one after the other, until one is refused. Only Bluetooth decides the answer. */
export async function requestAndroidBeaconPermissions(
  rationale: Record<DevicePermission, PermissionRationale>,
) {
  if (!(await askForPermission('bluetooth', rationale.bluetooth))) return false;
  for (const permission of ['locationWhenInUse', 'locationAlways', 'motion'] as const) {
    if (!(await askForPermission(permission, rationale[permission]))) break;
  }
  return true;
}
