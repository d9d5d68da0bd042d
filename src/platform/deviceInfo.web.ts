import type * as phone from './deviceInfo';
import { getBrowserName } from './getBrowserName';

export { appVersion } from './appVersion';

export const buildNumber = '1';

export const osName: typeof phone.osName = 'web';
export const osVersion = '1';
export const androidApiLevel = 0;

export const deviceModel = 'browser';
export const deviceName = getBrowserName(globalThis.navigator?.userAgent ?? '');
export const isEmulator = false;
