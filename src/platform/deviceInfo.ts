import { nativeBuildVersion } from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

export { appVersion } from './appVersion';

export const buildNumber = nativeBuildVersion ?? '';

export const osName = Platform.OS as 'ios' | 'android' | 'web';
export const osVersion = Device.osVersion ?? '';
/** The release of Android as a whole number; 0 elsewhere. */
export const androidApiLevel = Device.platformApiLevel ?? 0;

export const deviceModel = Device.modelId ?? Device.modelName ?? '';
/** By which travellers tell their phones apart. What its owner calls it, an iPhone keeps to itself. */
export const deviceName = (osName === 'ios' ? Device.modelName : Device.deviceName) ?? '';
export const isEmulator = !Device.isDevice;
