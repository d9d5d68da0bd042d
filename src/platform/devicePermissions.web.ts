import type * as phone from './devicePermissions';

export const hasPermission: typeof phone.hasPermission = async () => false;

export const askForPermission: typeof phone.askForPermission = async () => false;
