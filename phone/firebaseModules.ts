import { initializeApp } from 'firebase/app';
import {
  PhoneAuthCredential,
  type User,
  type UserCredential,
  connectAuthEmulator,
  initializeAuth,
  inMemoryPersistence,
  signInAnonymously,
  signInWithCredential,
  signInWithCustomToken,
} from 'firebase/auth';
import { createFirestoreModules } from './firestoreModules';
import { askFor } from './permissions';
import type { Modules, Phone } from './phone';

const APP = '[DEFAULT]';
/** Of the sandbox, always. */
const SMS_CODE = '123456';
const MESSAGING_STATUS = { undetermined: -1, lapsed: 0, refusedOnce: 0, denied: 0, granted: 1 };

export const createFirebaseApp = () =>
  initializeApp({ projectId: 'orv', apiKey: 'sandbox', appId: 'sandbox' }, `phone ${Math.random()}`);

/** The native half of @react-native-firebase, played by Firebase's SDK for JavaScript against the sandbox. */
export function createFirebaseModules(phone: Phone): Modules {
  const { sandboxUrl, permissions, firebaseApp: app, remoteConfig } = phone;
  const emit = (event: string, content: object) => phone.emit(`rnfb_${event}`, { appName: APP, ...content });
  const auth = initializeAuth(app, { persistence: inMemoryPersistence });
  connectAuthEmulator(auth, sandboxUrl, { disableWarnings: true });

  let verificationId = '';
  const sendCode = async (phoneNumber: string) => {
    const answer = await fetch(
      `${sandboxUrl}/identitytoolkit.googleapis.com/v1/accounts:sendVerificationCode?key=sandbox`,
      {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ phoneNumber }),
      },
    );
    verificationId = (await answer.json()).sessionInfo;
    return answer.ok;
  };
  const confirm = async (id: string, verificationCode: string) =>
    toResult(
      await signInWithCredential(
        auth,
        PhoneAuthCredential.fromJSON({ providerId: 'phone', verificationId: id, verificationCode })!,
      ),
    );

  /** A token is over by the phone's clock, of which Firebase's SDK knows nothing here. */
  const getIdTokenResult = async (isForced: boolean) => {
    const user = auth.currentUser!;
    const held = await user.getIdTokenResult(isForced);
    return Date.parse(held.expirationTime) > phone.clock() ? held : user.getIdTokenResult(true);
  };

  let defaults: Record<string, unknown> = {};
  let configSettings = { fetchTimeout: 60, minimumFetchInterval: 43_200 };
  const configConstants = () => ({
    ...configSettings,
    lastFetchTime: remoteConfig.size > 0 ? 1 : -1,
    lastFetchStatus: 'success',
    values: {
      ...Object.fromEntries(
        Object.entries(defaults).map(([key, value]) => [key, { value: String(value), source: 'default' }]),
      ),
      ...Object.fromEntries([...remoteConfig].map(([key, value]) => [key, { value, source: 'remote' }])),
    },
  });
  const withConstants = (result?: boolean | null) => ({ result, constants: configConstants() });

  return {
    NativeRNFBTurboApp: {
      getConstants: () => ({
        NATIVE_FIREBASE_APPS: [
          {
            appConfig: { name: APP, automaticDataCollectionEnabled: true },
            options: { apiKey: 'sandbox', appId: 'sandbox', projectId: 'orv', messagingSenderId: '1' },
          },
        ],
        FIREBASE_RAW_JSON: '{}',
      }),
    },
    NativeRNFBTurboAuth: {
      getConstants: () => ({
        APP_LANGUAGE: { [APP]: 'nb' },
        APP_USER: auth.currentUser ? { [APP]: toUser(auth.currentUser) } : {},
      }),
      // What isn't listed here, the library takes for missing.
      configureAuthDomain() {},
      setLanguageCode() {},
      addAuthStateListener: () =>
        void auth.onAuthStateChanged((user) => emit('auth_state_changed', { user: toUser(user) })),
      addIdTokenListener: () =>
        void auth.onIdTokenChanged((user) => emit('auth_id_token_changed', { user: toUser(user) })),
      signInAnonymously: async () => toResult(await signInAnonymously(auth)),
      signInWithCustomToken: async (_app: string, token: string) =>
        toResult(await signInWithCustomToken(auth, token)),
      // Without an id Firebase takes the code that Android has read.
      signInWithCredential: (_app: string, _provider: string, id: string | null, code: string) =>
        id === null ? confirm(verificationId, SMS_CODE) : confirm(id, code),
      async verifyPhoneNumber(_app: string, phoneNumber: string, requestKey: string) {
        const tell = (type: string, state: object) =>
          emit('phone_auth_state_changed', { requestKey, type, state });
        if (!(await sendCode(phoneNumber))) {
          return tell('onVerificationFailed', {
            error: { code: 'invalid-phone-number', message: 'Refused' },
          });
        }
        tell('onCodeSent', { verificationId });
        if (phone.readsMessages) tell('onVerificationComplete', { verificationId: null, code: null });
      },
      getIdToken: async (_app: string, isForced: boolean) => (await getIdTokenResult(isForced)).token,
      getIdTokenResult: (_app: string, isForced: boolean) => getIdTokenResult(isForced),
      deleteUser: async () => auth.currentUser?.delete(),
      signOut: async () => auth.signOut(),
    },
    ...createFirestoreModules(app, sandboxUrl, emit),
    NativeRNFBTurboConfig: {
      getConstants: configConstants,
      activate: async () => withConstants(false),
      setConfigSettings: async (_app: string, changed: typeof configSettings) => {
        configSettings = changed;
        return withConstants();
      },
      setDefaults: async (_app: string, values: typeof defaults) => {
        defaults = values;
        return withConstants(null);
      },
      fetchAndActivate: async () => {
        const answer = await fetch(`${sandboxUrl}/firebaseremoteconfig.googleapis.com/v1/fetch`, {
          method: 'POST',
        });
        const { entries }: { entries: Record<string, string> } = await answer.json();
        remoteConfig.clear();
        Object.entries(entries).forEach(([key, value]) => remoteConfig.set(key, value));
        return withConstants(true);
      },
    },
    NativeRNFBTurboMessaging: {
      getConstants: () => ({ isAutoInitEnabled: true, isRegisteredForRemoteNotifications: true }),
      getToken: async () => 'push-token',
      hasPermission: async () => MESSAGING_STATUS[permissions.notifications],
      requestPermission: async () => MESSAGING_STATUS[await askFor(phone, 'notifications')],
      getInitialNotification: async () => null,
    },
    NativeRNFBTurboAnalytics: { logEvent: async () => null, setUserProperties: async () => null },
  };
}

const toUser = (user: User | null) =>
  user && {
    uid: user.uid,
    providerId: 'firebase',
    emailVerified: user.emailVerified,
    isAnonymous: user.isAnonymous,
    phoneNumber: user.phoneNumber,
    email: user.email,
    providerData: [],
    metadata: { creationTime: 0, lastSignInTime: 0 },
    multiFactor: { enrolledFactors: [] },
  };

const toResult = ({ user }: UserCredential) => ({
  user: toUser(user),
  additionalUserInfo: { isNewUser: true },
});
