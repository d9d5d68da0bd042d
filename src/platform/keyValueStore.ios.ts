import { sharedStore } from '../../modules/shared-store';
import type * as common from './keyValueStore';

export const keyValueStore: typeof common.keyValueStore = {
  getItem: async (key) => (await sharedStore.getItems([key]))[0] ?? null,
  setItem: (key, value) => sharedStore.setItem(key, value),
  removeItem: (key) => sharedStore.removeItem(key),
  async multiGet(keys) {
    const values = await sharedStore.getItems(keys);
    return keys.map((key, index) => [key, values[index] ?? null]);
  },
  getAllKeys: () => sharedStore.getAllKeys(),
  setAppGroupName: (name) => sharedStore.setAppGroupName(name),
};
