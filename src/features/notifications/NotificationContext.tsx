/*
 * Shares the permission to notify, this installation's token and the traveller's settings with the
 * app. Reading the permission and asking for it both lead to a registration, so that the operator
 * knows whether this phone may be addressed. The two helpers that talk to the platform turn
 * failures into the status "error", and their callers put the result into state. The settings come
 * from useNotificationConfig and are passed on as they are.
 */
import {
  type PropsWithChildren,
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { getLanguageAndTextEnum } from '@/core/translations/getTextForLanguage';
import { useLocaleContext } from '@/core/translations/LocaleContext';
import { type PushPermission, pushMessaging } from '@/platform/pushMessaging';
import { type ConfigChange, type NotificationConfig, registerForPushNotifications } from './notificationApi';
import { useNotificationConfig } from './useNotificationConfig';

/** "updating" while the traveller is being asked. */
export type NotificationPermissionStatus = 'loading' | 'updating' | 'error' | PushPermission;

interface NotificationContextState {
  permissionStatus: NotificationPermissionStatus;
  /** Absent until the operator has told it. */
  config?: NotificationConfig;
  /**
   * Returns at once; a failure shows in hasUpdateFailed.
   */
  updateConfig: (change: ConfigChange) => void;
  /** A change could not be stored, and none has been made since. */
  hasUpdateFailed: boolean;
  checkPermissions: () => Promise<void>;
  /** Asks the traveller. Resolves in any case, once the status is set. */
  requestPermissions: () => Promise<void>;
  /** Tells the operator where notifications for this phone go. */
  register: (enabled: boolean) => Promise<string | undefined>;
  /** The address of this installation. */
  fcmToken?: string;
}

export const NotificationContext = createContext<NotificationContextState | undefined>(undefined);

export function NotificationContextProvider({ children }: PropsWithChildren) {
  const { isPushNotificationsEnabled } = useFeatureTogglesContext();
  const { authStatus } = useAuthContext();
  const { language } = useLocaleContext();
  const notificationConfig = useNotificationConfig();
  const [permissionStatus, setPermissionStatus] = useState<NotificationPermissionStatus>('loading');
  const [fcmToken, setFcmToken] = useState<string>();

  // Returns the token besides storing it, because new state can't be read before the next render.
  const fetchToken = () =>
    pushMessaging.getToken().then((token) => {
      setFcmToken(token);
      return token;
    });

  // Resolves to the token once the registration is on its way, not once it has been accepted.
  // Without a token nothing is sent, and a failure to get one rejects.
  async function register(enabled: boolean) {
    const token = await fetchToken();
    if (!token) return undefined;
    // Nobody waits for the answer, and the client reports its failures.
    registerForPushNotifications({ language: getLanguageAndTextEnum(language), token, enabled }).catch(
      () => undefined,
    );
    return token;
  }

  async function readPermission(): Promise<NotificationPermissionStatus> {
    try {
      const permission = await pushMessaging.readPermission();
      // Not awaited, so a failing registration doesn't hide a permission that is known. A refusal
      // is registered too, with enabled set to false.
      register(permission === 'granted').catch(notifyBugsnag);
      return permission;
    } catch (error) {
      console.warn('The permission to notify is unknown', error);
      return 'error';
    }
  }

  async function checkPermissions() {
    setPermissionStatus('loading');
    setPermissionStatus(await readPermission());
  }

  // Stricter than readPermission: without a token no notification could arrive, so even a granted
  // permission ends as "error" then.
  async function askForPermission(): Promise<NotificationPermissionStatus> {
    try {
      const permission = await pushMessaging.askForPermission();
      const token = await register(permission === 'granted');
      if (token) return permission;
    } catch (error) {
      notifyBugsnag(error);
    }
    return 'error';
  }

  async function requestPermissions() {
    setPermissionStatus('updating');
    setPermissionStatus(await askForPermission());
  }

  // An effect event calls the function of the latest render without being a dependency, so the
  // token is fetched on mounting only.
  const fetchFirstToken = useEffectEvent(fetchToken);
  useEffect(() => {
    fetchFirstToken().catch(notifyBugsnag);
  }, []);

  // Registering needs the traveller's id token, hence the wait until they are authenticated.
  const isWanted = isPushNotificationsEnabled && authStatus === 'authenticated';
  // Reads the current language when called, so a run after a change of language registers the new
  // one. The status isn't set back to "loading" meanwhile.
  const check = useEffectEvent(readPermission);
  useEffect(() => {
    // The operator writes in the traveller's language, so it is told of each new one.
    if (isWanted) void check().then(setPermissionStatus);
  }, [isWanted, language]);

  return (
    <NotificationContext
      value={{
        permissionStatus,
        ...notificationConfig,
        checkPermissions,
        requestPermissions,
        register,
        fcmToken,
      }}
    >
      {children}
    </NotificationContext>
  );
}

export function useNotificationsContext() {
  const state = useContext(NotificationContext);
  // The context's default is undefined, which makes a missing provider fail here instead of at
  // some later use.
  if (!state) {
    throw new Error('useNotificationContext must be used within a NotificationContextProvider');
  }
  return state;
}
