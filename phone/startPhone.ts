import { readFileSync } from 'node:fs';
import vm from 'node:vm';
import { isLeftOut } from './accessibility';
import { createWorld, isMethod } from './engine';
import { createExpoModules, getExpoView } from './expoModules';
import { Fabric } from './fabric';
import { createFirebaseApp, createFirebaseModules } from './firebaseModules';
import { createHands, nameOf } from './hands';
import { startLayout } from './layout';
import { createNativeModules } from './nativeModules';
import { type Modules, type Permissions, type Phone, type Platform, type Settings, toSandbox } from './phone';
import { isCamera, startCamera } from './pictureModules';

export interface Traveller extends Partial<Omit<Settings, 'permissions'>> {
  /** Opens the app for the first time, and is led through the onboarding. */
  isNew?: boolean;
  permissions?: Partial<Permissions>;
  /** What an earlier version has left on the phone, by key. */
  stored?: Record<string, string>;
  /** An earlier run of the app on this phone, which has ended. */
  lastRun?: Phone;
}

interface Build {
  platform: Platform;
  /** The file that Metro has made for the phone. */
  bundle: string;
  sandboxUrl: string;
}

const ONBOARDED = {
  '@ORV_onboarded': 'true',
  '@ORV_location_when_in_use_permission_onboarded': 'true',
};

/** Runs the phone's bundle. All that is native on a phone, below React Native's JavaScript, is played by this folder. */
export async function startPhone(
  { platform, bundle, sandboxUrl }: Build,
  { isNew = false, stored = {}, permissions, lastRun, ...settings }: Traveller = {},
) {
  await startLayout();
  const { world, inside, adopt, whileItLasts, end } = createWorld();
  const errors: string[] = [];
  const fail = (error: unknown) => void errors.push(describe(error));
  const guard =
    <Args extends unknown[]>(run: (...args: Args) => unknown) =>
    (...args: Args) => {
      try {
        whileItLasts(run)(...args);
      } catch (error) {
        fail(error);
      }
    };
  const callables: Record<string, () => { emit: (event: string, ...content: unknown[]) => void }> = {};
  const phone: Phone = {
    language: 'nb-NO',
    colorScheme: 'light',
    isScreenReaderOn: false,
    refusals: [],
    isCameraBroken: false,
    readsMessages: false,
    // In the middle of the sandbox's largest town.
    position: { latitude: 62.40271, longitude: 6.21967 },
    link: null,
    clock: Date.now,
    ...settings,
    platform,
    sandboxUrl,
    permissions: {
      camera: 'undetermined',
      location: 'granted',
      notifications: 'undetermined',
      ...permissions,
      ...lastRun?.permissions,
    },
    texts: lastRun?.texts ?? new Map(Object.entries({ ...(!isNew && ONBOARDED), ...stored })),
    firebaseApp: lastRun?.firebaseApp ?? createFirebaseApp(),
    remoteConfig: lastRun?.remoteConfig ?? new Map(),
    isAway: false,
    alerts: [],
    pages: [],
    calls: [],
    errors,
    fail,
    emit: guard((event, ...content) => {
      if (event === 'url') phone.link = (content[0] as { url: string }).url;
      if (event === 'appStateDidChange') {
        phone.isAway = (content[0] as { app_state: string }).app_state !== 'active';
      }
      callables.RCTDeviceEventEmitter!().emit(event, ...content.map(adopt));
    }),
    emitExpo: guard((module, event, content) => expo.modules[module].emit(event, adopt(content))),
  };
  inside.setClock(() => phone.clock());

  const fabric = new Fabric({
    adopt,
    onFocus: (view) =>
      isLeftOut(view, platform) &&
      fail(`The focus goes to a view that the phone leaves out: ${nameOf(view)}`),
    onShow: (view) =>
      isCamera(view) && startCamera(phone, (event, content) => fabric.emit(view, event, content)),
  });
  const open = (modules: Modules, createExpoModule?: () => object) =>
    Object.fromEntries(
      Object.entries(modules).map(([name, module]) => [
        name,
        noteCalls(phone, name, Object.assign(createExpoModule?.() ?? {}, adopt(module)), !!createExpoModule),
      ]),
    );
  const modules = open({
    ...createNativeModules(phone),
    ...createFirebaseModules(phone),
    NativeDOMCxx: fabric.dom,
  });
  const expo = inside.createExpo((url: string, init: RequestInit, body: Uint8Array | null) =>
    adopt(load(toSandbox(url, phone), { ...init, body: body && Buffer.from(body) })),
  );
  expo.modules = open(createExpoModules(phone), () => new expo.NativeModule());
  expo.modules.ExpoFetchModule = expo.fetchModule;
  expo.getViewConfig = (name: string) => adopt(getExpoView(name));

  Object.assign(world, {
    ...createTimers(guard),
    expo,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, create: () => never) => void (callables[name] = create),
    RN$LegacyInterop_UIManager_getConstants: () => adopt({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    __nativeComponentRegistry__hasComponent: (name: string) => name !== 'RNCMaskedView',
    __turboModuleProxy: (name: string) => modules[name] ?? null,
    nativeModuleProxy: modules,
    nativeFabricUIManager: fabric.manager,
    nativeLoggingHook: (text: string) => void phone.calls.push({ method: 'log', args: [text] }),
    HermesInternal: { hasPromise: () => true, getRuntimeProperties: () => ({}) },
    nativePerformanceNow: () => performance.now(),
    TextEncoder: inside.createTextEncoder((text: string) => Buffer.from(text)),
  });
  process.on('unhandledRejection', fail).on('uncaughtException', fail);
  guard(() => {
    vm.runInContext(readFileSync(bundle, 'utf8'), world, { filename: bundle });
    world.RN$AppRegistry.runApplication('main', adopt({ rootTag: 1, initialProps: {}, fabric: true }));
  })();

  return Object.assign(phone, createHands(phone, fabric), {
    fabric,
    /** Ends the app, as the phone does when it needs the memory. */
    end() {
      end();
      process.off('unhandledRejection', fail).off('uncaughtException', fail);
    },
  });
}

/** A method that this folder doesn't know does nothing. Of Expo's modules the app asks which methods they have. */
const noteCalls = ({ calls }: Phone, name: string, module: Record<string, any>, isExpo: boolean) =>
  new Proxy(module, {
    get(_, key) {
      if (typeof key !== 'string' || /^(then|toJSON|[_$].*)$/.test(key)) return undefined;
      if (key in module ? !isMethod(module[key]) : isExpo) return module[key];
      return (...args: unknown[]) => {
        calls.push({ method: `${name}.${key}`, args });
        return module[key]?.(...args);
      };
    },
  });

/** A timer of Node is an object, and the phone's is a number. */
function createTimers(guard: (run: () => void) => () => void) {
  const start =
    (startTimer: typeof setTimeout | typeof setInterval) =>
    (run: (...args: unknown[]) => void, ms?: number, ...args: unknown[]) =>
      Number(
        startTimer(
          guard(() => run(...args)),
          ms,
        ),
      );
  return {
    setTimeout: start(setTimeout),
    setInterval: start(setInterval),
    clearTimeout,
    clearInterval,
    requestAnimationFrame: (run: (now: number) => void) =>
      Number(
        setTimeout(
          guard(() => run(performance.now())),
          16,
        ),
      ),
    cancelAnimationFrame: clearTimeout,
  };
}

async function load(url: string, init: RequestInit) {
  const answer = await fetch(url, init);
  return { url, status: answer.status, headers: [...answer.headers], text: await answer.text() };
}

/** Errors come as such, as text, or as what React Native tells of them. */
function describe(error: any): string {
  if (!Array.isArray(error?.stack)) return error?.stack ?? String(error);
  const frames = error.stack.map(
    (frame: { methodName: string; file: string; lineNumber: number }) =>
      `    at ${frame.methodName} (${frame.file}:${frame.lineNumber})`,
  );
  return [error.message, ...frames].join('\n');
}
