import type { FirebaseApp } from 'firebase/app';

export type Platform = 'android' | 'ios';
export type Permission = 'camera' | 'location' | 'notifications';
/**
 * Android asks once more after the first refusal, and iOS never again. What was granted "only this time" has lapsed: to
 * the app it looks as if it were denied, but Android asks.
 */
export type Permissions = Record<
  Permission,
  'granted' | 'lapsed' | 'refusedOnce' | 'denied' | 'undetermined'
>;

/** Native modules by name, each with its methods and constants. */
export type Modules = Record<string, Record<string, unknown>>;

export interface Settings {
  language: string;
  colorScheme: 'light' | 'dark';
  isScreenReaderOn: boolean;
  permissions: Permissions;
  /** What the traveller refuses when the phone asks. All else they grant. */
  refusals: Permission[];
  /** The camera doesn't start. Android doesn't say so, as when another app holds it. */
  isCameraBroken: boolean;
  /** Android takes login codes out of the messages that bring them. */
  readsMessages: boolean;
  /** Nothing where the phone can't find that out. */
  position: { latitude: number; longitude: number } | null;
  /** The link that starts the app; later the latest that has reached it. */
  link: string | null;
  /** The phone's time, when it isn't this machine's. */
  clock: () => number;
}

/** A question or notice of the phone's own, in front of the app. */
interface PhoneAlert {
  title: string;
  message: string;
  buttons: string[];
  press: (button: string) => void;
  /** Android: a press beside it, or the back button. */
  dismiss?: () => void;
}

/** A web page or another app in front of this one, and the ways back to it. */
interface Page {
  url: string;
  answer: (link: string) => void;
  close: () => void;
}

/** What stands between the app and the world outside. */
export interface Phone extends Settings {
  platform: Platform;
  sandboxUrl: string;
  /** What the app has stored: texts by their key, and files by their address. */
  texts: Map<string, string>;
  /** Keeps whoever is logged in. */
  firebaseApp: FirebaseApp;
  /** The operator's settings, as Firebase has fetched them last. */
  remoteConfig: Map<string, string>;
  /** Another app, or the locked screen, is in front of this one. */
  isAway: boolean;
  alerts: PhoneAlert[];
  pages: Page[];
  /** What the app has told the phone, such as `ExpoBrightness.setBrightnessAsync`. */
  calls: { method: string; args: unknown[] }[];
  /** Errors that nobody caught, that the app has reported, and that only a listener would notice. */
  errors: string[];
  fail: (error: unknown) => void;
  /** Sends an event as the phone would. */
  emit: (event: string, ...content: unknown[]) => void;
  emitExpo: (module: string, event: string, content: object) => void;
}

/** The app knows the sandbox by a name, since its port changes. */
export const toSandbox = (url: string, { sandboxUrl }: Pick<Phone, 'sandboxUrl'>) =>
  url.replace('http://sandbox.test', sandboxUrl);
