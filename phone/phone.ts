export type Platform = 'android' | 'ios';
export type Permission = 'camera' | 'location' | 'notifications';
export type Permissions = Record<Permission, 'granted' | 'denied' | 'undetermined'>;

/** Native modules by name, each with its methods and constants. */
export type Modules = Record<string, Record<string, unknown>>;

export interface Settings {
  language: string;
  colorScheme: 'light' | 'dark';
  isScreenReaderOn: boolean;
  /** Who is asked for an undetermined one grants it. */
  permissions: Permissions;
  /** The link that starts the app. */
  link: string | null;
  /** The phone's time, when it isn't this machine's. */
  clock: () => number;
}

/** What stands between the app and the world outside. */
export interface Phone extends Settings {
  platform: Platform;
  sandboxUrl: string;
  /** What the app has stored: texts by their key, and files by their address. */
  texts: Map<string, string>;
  /** The phone's own questions and notices in front of the app. */
  alerts: { title: string; message: string; buttons: string[]; press: (button: string) => void }[];
  /** Web pages and other apps in front of this one, and how they lead back to it. */
  pages: { url: string; answer: (link: string) => void }[];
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
