import { randomUUID, webcrypto } from 'node:crypto';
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
  ExpoBrightness: { getBrightnessAsync: async () => 0.5, getSystemBrightnessAsync: async () => 0.5 },
  ExpoClipboard: { setStringAsync: async () => true },
  ExpoCrypto: {
    randomUUID,
    getRandomValues: (array: Uint8Array) => void webcrypto.getRandomValues(array),
    digestAsync: (algorithm: string, data: Uint8Array) => webcrypto.subtle.digest(algorithm, data),
  },
  ExpoCryptoAES: { EncryptionKey: Object, SealedData: Object },
  ExpoDevice: {
    isDevice: true,
    osVersion: '15',
    platformApiLevel: phone.platform === 'android' ? 35 : null,
  },
  ExpoLinking: { getLinkingURL: () => phone.link },
  ExpoLocalization: { getLocales: () => [toLocale(phone.language)] },
  ExpoLocation: createLocation(phone),
  ExpoSplashScreen: { preventAutoHideAsync: async () => true },
  ExpoStoreReview: { isAvailableAsync: async () => false },
  ExpoWebBrowser: {
    async openBrowserAsync(url: string) {
      goOutside(phone, url);
      return { type: 'opened' };
    },
    // Only iOS waits for the page's answer.
    openAuthSessionAsync: (url: string) =>
      new Promise((resolve) =>
        phone.pages.push({ url, answer: (link) => resolve({ type: 'success', url: link }) }),
      ),
    dismissBrowser: async () => null,
  },
  WidgetUpdaterBridge: {},
  ...(phone.platform === 'ios' && {
    Appearance: { changeAppearance: async () => null },
    PassPresentationBridge: {},
    SharedStore: createSharedStore(phone),
  }),
});

function toLocale(languageTag: string) {
  const [languageCode, regionCode] = languageTag.split('-');
  return { languageTag, languageCode, regionCode };
}

function createLocation({ permissions, emitExpo }: Phone) {
  // In the middle of the sandbox's largest town.
  const findPosition = () => ({ coords: { latitude: 62.40271, longitude: 6.21967 }, timestamp: Date.now() });
  return {
    getForegroundPermissionsAsync: async () => toResponse(permissions.location),
    requestForegroundPermissionsAsync: async () => toResponse(askFor(permissions, 'location')),
    getBackgroundPermissionsAsync: async () => toResponse('undetermined'),
    getMotionActivityPermissionsAsync: async () => toResponse('undetermined'),
    hasServicesEnabledAsync: async () => true,
    getCurrentPositionAsync: async () => findPosition(),
    watchPositionImplAsync: async (watchId: number) =>
      void setTimeout(() =>
        emitExpo('ExpoLocation', 'Expo.locationChanged', { watchId, location: findPosition() }),
      ),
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
