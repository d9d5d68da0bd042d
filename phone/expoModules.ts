import { createHash, randomUUID, webcrypto } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';
import { goOutside } from './goOutside';
import { askFor, toResponse } from './permissions';
import type { Modules, Phone } from './phone';
import { createPictureModules } from './pictureModules';

/** Expo's modules, and our own. */
export const createExpoModules = (phone: Phone): Modules => ({
  ...createPictureModules(phone),
  ExponentConstants: { manifest: '{"name":"Orv","slug":"orv"}' },
  ExpoApplication: {
    nativeBuildVersion: '1',
    applicationId: 'no.kelvora.store',
    androidId: 'phone',
    getIosIdForVendorAsync: async () => 'phone',
  },
  ExpoAsset: {},
  ExpoBrightness: {
    getBrightnessAsync: async () => 0.5,
    getSystemBrightnessAsync: async () => 0.5,
    setBrightnessAsync: async () => null,
    ...(phone.platform === 'android' && { restoreSystemBrightnessAsync: async () => null }),
  },
  ExpoClipboard: { setStringAsync: async () => true },
  ExpoCrypto: {
    randomUUID,
    getRandomValues: (array: Uint8Array) => void webcrypto.getRandomValues(array),
    digest: (algorithm: string, output: Uint8Array, data: Uint8Array) =>
      output.set(createHash(algorithm.replace('-', '')).update(data).digest()),
  },
  ExpoCryptoAES: { EncryptionKey: Object, SealedData: Object },
  ExpoDevice: {
    isDevice: true,
    // What its owner calls it, an iPhone keeps to itself.
    deviceName: phone.platform === 'android' ? 'Livs Pixel' : 'iPhone',
    modelName: phone.platform === 'android' ? 'Pixel 9' : 'iPhone 16',
    osVersion: '15',
    platformApiLevel: phone.platform === 'android' ? 35 : null,
  },
  ExpoLinking: { getLinkingURL: () => phone.link, clearInitialURL: () => void (phone.link = null) },
  ExpoLocalization: {
    getLocales: () => [toLocale(phone.language)],
    getCalendars: () => [{ calendar: 'gregory', timeZone: 'Europe/Oslo' }],
  },
  ExpoLocation: createLocation(phone),
  ExpoSplashScreen: { preventAutoHideAsync: async () => true, setOptions() {}, hide() {} },
  ExpoStoreReview: { isAvailableAsync: async () => false },
  ExpoWebBrowser: phone.platform === 'ios' ? createIosBrowser(phone) : createAndroidBrowser(phone),
  WidgetUpdaterBridge: { refreshWidgets() {} },
  ...(phone.platform === 'ios' && {
    Appearance: { changeAppearance: async () => null },
    PassPresentationBridge: {
      requestAutomaticPassPresentationSuppression: async () => null,
      endAutomaticPassPresentationSuppression: async () => null,
    },
    SharedStore: createSharedStore(phone),
  }),
});

function toLocale(languageTag: string) {
  const [languageCode, regionCode] = languageTag.split('-');
  return { languageTag, languageCode, regionCode };
}

/** The browser is an app of its own, and nobody is told when its page is closed. */
const createAndroidBrowser = (phone: Phone) => ({
  async openBrowserAsync(url: string) {
    goOutside(phone, url);
    return { type: 'opened' };
  },
});

/** Pages open within the app, which waits until they are closed, and can close them itself. */
function createIosBrowser({ pages, emit }: Phone) {
  type Close = (result: { type: string; url?: string }) => void;
  let closePage: Close | undefined;
  let closeLogin: Close | undefined;
  return {
    openBrowserAsync: (url: string) =>
      new Promise((close: Close) => {
        closePage = close;
        pages.push({
          url,
          answer: (link) => emit('url', { url: link }),
          close: () => close({ type: 'cancel' }),
        });
      }),
    async dismissBrowser() {
      if (!closePage) throw new Error('No page is open');
      closePage({ type: 'dismiss' });
      closePage = undefined;
    },
    openAuthSessionAsync: (url: string) =>
      new Promise((close: Close) => {
        closeLogin = close;
        pages.push({
          url,
          answer: (link) => close({ type: 'success', url: link }),
          close: () => close({ type: 'cancel' }),
        });
      }),
    dismissAuthSession: () => closeLogin?.({ type: 'dismiss' }),
  };
}

/** How long the phone looks for its position before it gives up. */
const LONGEST_SEARCH_MS = 10_000;

function createLocation(phone: Phone) {
  const { permissions, position, emitExpo } = phone;
  const findPosition = () => ({ coords: position, timestamp: Date.now() });
  const checkPermission = () => {
    if (permissions.location !== 'granted') throw new Error('The app may not use the position');
  };
  return {
    getForegroundPermissionsAsync: async () => toResponse(permissions.location),
    requestForegroundPermissionsAsync: async () => toResponse(await askFor(phone, 'location')),
    getBackgroundPermissionsAsync: async () => toResponse('undetermined'),
    getMotionActivityPermissionsAsync: async () => toResponse('undetermined'),
    hasServicesEnabledAsync: async () => true,
    async getCurrentPositionAsync() {
      checkPermission();
      if (position) return findPosition();
      await wait(LONGEST_SEARCH_MS, undefined, { ref: false });
      throw new Error('The position is unavailable');
    },
    async watchPositionImplAsync(watchId: number) {
      checkPermission();
      const tell = () =>
        emitExpo('ExpoLocation', 'Expo.locationChanged', { watchId, location: findPosition() });
      if (position) setTimeout(tell);
    },
    removeWatchAsync: async () => null,
  };
}

/** What the app shares with its widgets on iOS. */
const createSharedStore = ({ texts }: Phone) => ({
  setAppGroupName: async () => null,
  getItems: async (keys: string[]) => keys.map((key) => texts.get(key) ?? null),
  setItem: async (key: string, text: string) => void texts.set(key, text),
  removeItem: async (key: string) => void texts.delete(key),
  getAllKeys: async () => [...texts.keys()],
});

/** What Expo's native views can be told, and tell. */
const VIEWS: Record<string, { attributes: string[]; events: string[] }> = {
  ExpoCamera: {
    attributes: ['facing', 'enableTorch'],
    events: ['CameraReady', 'BarcodeScanned', 'MountError'],
  },
  ExpoLinearGradient: { attributes: ['colors'], events: [] },
};

export function getExpoView(name: string) {
  const { attributes, events } = VIEWS[name] ?? { attributes: [], events: [] };
  return {
    validAttributes: Object.fromEntries(attributes.map((attribute) => [attribute, true])),
    directEventTypes: Object.fromEntries(
      events.map((event) => [`top${event}`, { registrationName: `on${event}` }]),
    ),
  };
}
