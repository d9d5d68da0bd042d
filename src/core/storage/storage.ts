import { keyValueStore } from '@/platform/keyValueStore';
import { logToBugsnag, notifyBugsnag } from '../error-reporting/errorReporting';

/** Keys that several parts of the app share. */
export enum StorageModelKeysEnum {
  OneTimePopOver = '@ORV_one_time_popovers_seen',
}

/** Where the client of the travel token keeps it. */
export const TRAVEL_TOKEN_KEY = '@ORV_travel_token';

/** How the keys begin whose values are secret: logins, tokens, and how somebody pays. */
const secrets = [
  TRAVEL_TOKEN_KEY,
  'vipps_state',
  'vipps_nonce',
  '@ORV_order_under_way_',
  '@ORV_saved_payment_methods',
  // In the browser, Firebase keeps the login here.
  'firebase:',
];

/** Whether a value may neither leave the phone with an error report nor be shown. */
export const isSecret = (key: string) => secrets.some((start) => key.startsWith(start));

let isAppGroupMissing = false;

/** Texts by key, kept on the phone. No call ever fails: what can't be read has no value, and is reported. */
export const storage = {
  async get(key: string) {
    const value = (await attempt(() => keyValueStore.getItem(key))) ?? undefined;
    leaveTrace('read-single', key, value);
    return value;
  },
  async set(key: string, value: string) {
    leaveTrace('save-single', key, value);
    await attempt(() => keyValueStore.setItem(key, value));
  },
  async remove(key: string) {
    leaveTrace('remove-single', key);
    await attempt(() => keyValueStore.removeItem(key));
  },
  /** A pair for each key, in the order asked; no list at all when the read failed. */
  async getMulti(keys: readonly string[]) {
    leaveTrace('read-multi');
    return attempt(() => readPairs(keys));
  },
  /** No list at all when the read failed. */
  async getAll() {
    leaveTrace('read-all');
    return attempt(async () => readPairs(await keyValueStore.getAllKeys()));
  },
  /** Moves the store to where the widgets of the home screen can read it (iOS). Comes before any other call. */
  async setAppGroupName(name: string) {
    isAppGroupMissing = true;
    await attempt(async () => {
      await keyValueStore.setAppGroupName(name);
      isAppGroupMissing = false;
    });
  },
};

export type KeyValueStore = typeof storage;

/** Whether moving the store has failed. A key that is missing may then exist in the place where it should be. */
export const isStoreUncertain = () => isAppGroupMissing;

async function readPairs(keys: readonly string[]) {
  const pairs = await keyValueStore.multiGet(keys);
  return pairs.map(([key, value]): [string, string | undefined] => [key, value ?? undefined]);
}

async function attempt<Result>(action: () => Promise<Result>) {
  try {
    return await action();
  } catch (error) {
    return void notifyBugsnag(error);
  }
}

function leaveTrace(action: string, key?: string, value?: string) {
  const isHidden = key !== undefined && isSecret(key);
  logToBugsnag('storage_action', { action, key, value: isHidden ? undefined : value });
}
