import { readDeviceId } from '../deviceId';
import { androidApiLevel, appVersion, buildNumber, osName, osVersion } from '../deviceInfo';
import type { DeviceDetails } from './types';

export const readDeviceDetails = async (): Promise<DeviceDetails> => ({
  osVersion,
  osApiLevel: osName === 'android' ? String(androidApiLevel) : osVersion,
  appVersion,
  appVersionCode: buildNumber,
  deviceId: await readDeviceId(),
  // What the token service takes the client for.
  libraryVersion: '3.3.14',
});
