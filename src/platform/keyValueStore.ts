import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts by key, kept on the phone. Every call may fail. */
export const keyValueStore = {
  getItem: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  setItem: (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value),
  removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
  multiGet: (keys: readonly string[]): Promise<readonly [string, string | null][]> =>
    AsyncStorage.multiGet(keys),
  getAllKeys: (): Promise<readonly string[]> => AsyncStorage.getAllKeys(),
  /** Moves the store to where the widgets of the home screen can read it; only iOS keeps them apart. */
  setAppGroupName: async (_name: string): Promise<void> => undefined,
};
