import {
  AuthorizationStatus,
  getInitialNotification,
  getMessaging,
  getToken,
  hasPermission,
  onNotificationOpenedApp,
  requestPermission,
} from '@react-native-firebase/messaging';
import { PermissionsAndroid, Platform } from 'react-native';

export type PushPermission = 'granted' | 'denied' | 'undetermined';

export interface PushNotification {
  messageId?: string;
  data?: Record<string, unknown>;
}

/** Android has asked for this permission only since version 13. */
const isAlwaysGranted = Platform.OS === 'android' && Number(Platform.Version) < 33;
const { POST_NOTIFICATIONS } = PermissionsAndroid.PERMISSIONS;

const readIosStatus = (status: number): PushPermission => {
  const { AUTHORIZED, PROVISIONAL, EPHEMERAL, DENIED } = AuthorizationStatus;
  if (status === AUTHORIZED || status === PROVISIONAL || status === EPHEMERAL) return 'granted';
  return status === DENIED ? 'denied' : 'undetermined';
};

/** The calls may fail. */
export const pushMessaging = {
  /** Where notifications for this installation go. */
  getToken: (): Promise<string | undefined> => getToken(getMessaging()),

  async readPermission(): Promise<PushPermission> {
    if (isAlwaysGranted) return 'granted';
    if (Platform.OS === 'ios') return readIosStatus(await hasPermission(getMessaging()));
    return (await PermissionsAndroid.check(POST_NOTIFICATIONS)) ? 'granted' : 'denied';
  },

  /** May show the phone's own question. */
  async askForPermission(): Promise<PushPermission> {
    if (isAlwaysGranted) return 'granted';
    if (Platform.OS === 'ios') return readIosStatus(await requestPermission(getMessaging()));
    return (await PermissionsAndroid.request(POST_NOTIFICATIONS)) === 'granted' ? 'granted' : 'denied';
  },

  /** The notification that started the app. */
  getLaunchingNotification: async (): Promise<PushNotification | undefined> =>
    (await getInitialNotification(getMessaging())) ?? undefined,

  /** Calls back with each notification that brings the app to the front. Returns a function that stops it. */
  followOpenedNotifications: (onOpened: (notification: PushNotification) => void): (() => void) =>
    onNotificationOpenedApp(getMessaging(), onOpened),
};
