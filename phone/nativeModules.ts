import { randomUUID } from 'node:crypto';
import { goOutside } from './goOutside';
import { askFor } from './permissions';
import { type Modules, type Phone, toSandbox } from './phone';

const WINDOW = { width: 390, height: 844, scale: 3, fontScale: 1 };
const PIXELS = { ...WINDOW, width: 1170, height: 2532, densityDpi: 480 };
const SYSTEM = { isTesting: false, reactNativeVersion: { major: 0, minor: 85, patch: 3 } };

/** These need no answers: what they are told is left at that. */
const SILENT =
  `BugsnagReactNativeEmitter Clipboard DeviceEventManager FrameRateLogger HeadlessJsTaskSupport ImageLoader
  KeyboardObserver ModalManager NativeReactNativeFeatureFlagsCxx RNCSafeAreaContext RNMBXCameraModule
  RNMBXChangeLineOffsetsShapeAnimatorModule RNMBXImageModule RNMBXLocationModule RNMBXLogging
  RNMBXMovePointShapeAnimatorModule RNMBXOfflineModule RNMBXOfflineModuleLegacy RNMBXPointAnnotationModule
  RNMBXShapeSourceModule RNMBXSnapshotModule RNMBXTileStoreModule RNMBXViewportModule RNSModule RNSVGRenderableModule
  RNSVGSvgViewModule SoundManager UIManager Vibration WebSocketModule`.split(/\s+/);

/** The modules of React Native, and of the libraries that are made like them. */
export const createNativeModules = (phone: Phone): Modules => ({
  ...Object.fromEntries(SILENT.map((name) => [name, {}])),
  ...(phone.platform === 'android' ? createAndroidModules(phone) : createIosModules(phone)),
  AppState: {
    getConstants: () => ({ initialAppState: 'active' }),
    getCurrentAppState: (answer: (state: object) => void) => answer({ app_state: 'active' }),
  },
  Appearance: { getColorScheme: () => phone.colorScheme },
  BlobModule: { getConstants: () => ({ BLOB_URI_SCHEME: 'blob' }) },
  BugsnagReactNative: {
    configure: () => ({ apiKey: '0'.repeat(32), enabledBreadcrumbTypes: [], autoDetectErrors: true }),
    getPayloadInfo: async () => ({ app: {}, device: {}, breadcrumbs: [], threads: [] }),
    dispatch: async ({ errors: [error] }: ErrorReport) => {
      const frames = error.stacktrace.map(
        (frame) => `    at ${frame.method} (${frame.file}:${frame.lineNumber})`,
      );
      phone.fail([`Reported: ${error.errorClass}: ${error.errorMessage}`, ...frames].join('\n'));
    },
  },
  ExceptionsManager: { reportException: phone.fail },
  FileReaderModule: { readAsText: async ({ blobId }: { blobId: string }) => blobs.get(blobId) },
  I18nManager: { getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true }) },
  IntercomEventEmitter: { UNREAD_COUNT_CHANGE_NOTIFICATION: 'unreadCount' },
  IntercomModule: { initialize: async () => true, getUnreadConversationCount: async () => 0 },
  NativeIdleCallbacksCxx: { requestIdleCallback: (run: () => void) => void setTimeout(run) },
  NativeMicrotasksCxx: { queueMicrotask },
  RNCAsyncStorage: createStorage(phone),
  RNGestureHandlerModule: { install: () => true },
  RNMBXMapViewModule: createMap(phone),
  RNMBXModule: {
    EventTypes: { CameraChanged: 'camera', MapIdle: 'idle', DidFinishLoadingMap: 'loaded' },
    StyleURL: {},
  },
  SourceCode: { getConstants: () => ({ scriptURL: 'file:///app/main.jsbundle' }) },
  StatusBarManager: { getConstants: () => ({ HEIGHT: 47 }) },
});

const createAndroidModules = (phone: Phone): Modules => ({
  AccessibilityInfo: {
    isReduceMotionEnabled: no,
    isInvertColorsEnabled: no,
    isHighTextContrastEnabled: no,
    isTouchExplorationEnabled: (answer: Answer) => answer(phone.isScreenReaderOn),
    isAccessibilityServiceEnabled: (answer: Answer) => answer(phone.isScreenReaderOn),
    isGrayscaleEnabled: no,
  },
  DeviceInfo: {
    getConstants: () => ({ Dimensions: { windowPhysicalPixels: PIXELS, screenPhysicalPixels: PIXELS } }),
  },
  DialogManagerAndroid: {
    getConstants: () => ({
      buttonClicked: 'clicked',
      dismissed: 'dismissed',
      buttonPositive: -1,
      buttonNegative: -2,
      buttonNeutral: -3,
    }),
    showAlert(
      { title = '', message = '', cancelable = true, ...texts }: AndroidAlert,
      _fail: unknown,
      act: (action: string, key?: number) => void,
    ) {
      // React Native keeps it for the return, and then forgets to show it.
      if (phone.isAway) return;
      const buttons = [texts.buttonPositive, texts.buttonNegative, texts.buttonNeutral];
      phone.alerts.push({
        title,
        message,
        buttons: buttons.filter((text) => text !== undefined),
        press: (button) => act('clicked', -1 - buttons.indexOf(button)),
        dismiss: cancelable ? () => act('dismissed') : undefined,
      });
    },
  },
  IntentAndroid: createLinking(phone),
  NativeAnimatedModule: ANIMATION,
  Networking: {
    sendRequest: (
      method: string,
      url: string,
      id: number,
      headers: Header[],
      { string }: Body,
      type: string,
    ) => void send(phone, id, url, { method, headers, body: string }, type),
  },
  PermissionsAndroid: {
    checkPermission: async (name: string) => phone.permissions[toPermission(name)] === 'granted',
    shouldShowRequestPermissionRationale: async (name: string) =>
      phone.permissions[toPermission(name)] === 'refusedOnce',
    requestPermission: async (name: string) => ANDROID_ANSWERS[await askFor(phone, toPermission(name))],
  },
  PlatformConstants: { getConstants: () => ({ ...SYSTEM, Version: 35, Release: '15', uiMode: 'normal' }) },
});

const createIosModules = (phone: Phone): Modules => ({
  AccessibilityManager: {
    getCurrentBoldTextState: no,
    getCurrentGrayscaleState: no,
    getCurrentInvertColorsState: no,
    getCurrentReduceMotionState: no,
    getCurrentDarkerSystemColorsState: no,
    getCurrentPrefersCrossFadeTransitionsState: no,
    getCurrentReduceTransparencyState: no,
    getCurrentVoiceOverState: (answer: Answer) => answer(phone.isScreenReaderOn),
  },
  AlertManager: {
    alertWithArgs({ title, message, buttons }: IosAlert, done: (key?: string) => void) {
      const keys = buttons.flatMap(Object.keys);
      const texts: string[] = buttons.flatMap(Object.values);
      const press = (button: string) => done(keys[texts.indexOf(button)]);
      phone.alerts.push({ title, message, buttons: texts, press });
    },
  },
  DeviceInfo: { getConstants: () => ({ Dimensions: { window: WINDOW, screen: WINDOW } }) },
  LinkingManager: createLinking(phone),
  NativeAnimatedTurboModule: ANIMATION,
  Networking: {
    sendRequest({ url, method, headers, data, responseType }: IosRequest, tellId: (id: number) => void) {
      const id = ++lastRequest;
      tellId(id);
      void send(phone, id, url, { method, headers, body: data.string }, responseType);
    },
  },
  PlatformConstants: {
    getConstants: () => ({ ...SYSTEM, osVersion: '18.5', systemName: 'iOS', interfaceIdiom: 'phone' }),
  },
});

type Answer = (isOn: boolean) => void;
type Header = [name: string, value: string];
type Body = { string?: string };
type AndroidAlert = {
  title?: string;
  message?: string;
  cancelable?: boolean;
  buttonPositive?: string;
  buttonNegative?: string;
  buttonNeutral?: string;
};
type IosAlert = { title: string; message: string; buttons: Record<string, string>[] };
type IosRequest = {
  url: string;
  method: string;
  headers: Record<string, string>;
  data: Body;
  responseType: string;
};
type ErrorReport = {
  errors: [
    {
      errorClass: string;
      errorMessage: string;
      stacktrace: { method: string; file: string; lineNumber: number }[];
    },
  ];
};

const no = (answer: Answer) => answer(false);

/** Android's names are such as "android.permission.POST_NOTIFICATIONS". */
const toPermission = (name: string) =>
  name.includes('NOTIFICATIONS') ? 'notifications' : name.includes('CAMERA') ? 'camera' : 'location';

const ANDROID_ANSWERS = {
  granted: 'granted',
  lapsed: 'denied',
  refusedOnce: 'denied',
  denied: 'never_ask_again',
  undetermined: 'denied',
};

const createLinking = (phone: Phone) => ({
  getInitialURL: async () => phone.link,
  canOpenURL: async () => true,
  openURL: async (url: string) => goOutside(phone, url),
  openSettings: async () => goOutside(phone, 'settings'),
});

/** Every animation is over at once. */
const ANIMATION = {
  startAnimatingNode: (
    _id: number,
    _node: number,
    { toValue }: { toValue: number },
    done?: (end: object) => void,
  ) => void setTimeout(() => done?.({ finished: true, value: toValue })),
};

let lastRequest = 0;
const blobs = new Map<string, string>();

async function send({ emit, sandboxUrl }: Phone, id: number, url: string, init: RequestInit, type: string) {
  try {
    const answer = await fetch(toSandbox(url, { sandboxUrl }), init);
    const text = await answer.text();
    emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), url]);
    if (type === 'blob') {
      const blobId = randomUUID();
      blobs.set(blobId, text);
      emit('didReceiveNetworkData', [id, { blobId, offset: 0, size: text.length }]);
    } else emit('didReceiveNetworkData', [id, text]);
    emit('didCompleteNetworkResponse', [id, null, false]);
  } catch (error) {
    emit('didCompleteNetworkResponse', [id, String(error), false]);
  }
}

function createStorage({ texts }: Phone) {
  type Done = (errors: null, result?: unknown) => void;
  return {
    multiGet: (keys: string[], done: Done) =>
      done(
        null,
        keys.map((key) => [key, texts.get(key) ?? null]),
      ),
    getAllKeys: (done: Done) => done(null, [...texts.keys()]),
    multiSet(pairs: [string, string][], done: Done) {
      pairs.forEach(([key, text]) => texts.set(key, text));
      done(null);
    },
    multiRemove(keys: string[], done: Done) {
      keys.forEach((key) => texts.delete(key));
      done(null);
    },
  };
}

/** Whoever presses the map finds the same stop. */
function createMap({ platform }: Phone) {
  const stop = {
    type: 'Feature',
    geometry: { type: 'Point', coordinates: [6.21967, 62.40271] },
    properties: { entityType: 'StopPlace', id: 'NSR:StopPlace:9001', name: 'Storhamn rutebilstasjon' },
  };
  const data = { type: 'FeatureCollection', features: [stop] };
  return {
    getPointInView: async () => ({ pointInView: [195, 400] }),
    queryRenderedFeaturesAtPoint: async () => ({
      data: platform === 'android' ? JSON.stringify(data) : data,
    }),
    getZoom: async () => ({ zoom: 15 }),
    getCenter: async () => ({ center: stop.geometry.coordinates }),
    getVisibleBounds: async () => ({
      visibleBounds: [
        [6.3, 62.5],
        [6.1, 62.3],
      ],
    }),
  };
}
