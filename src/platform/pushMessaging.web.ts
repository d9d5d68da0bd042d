import type * as phone from './pushMessaging';

export const pushMessaging: typeof phone.pushMessaging = {
  getToken: async () => 'token-of-this-browser',
  readPermission: async () => 'granted',
  askForPermission: async () => 'granted',
  getLaunchingNotification: async () => undefined,
  followOpenedNotifications: () => () => undefined,
};
