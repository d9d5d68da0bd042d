import { requireNativeModule } from 'expo';

interface SharedStoreModule {
  /** From then on all texts are kept where the app's widgets can read them. */
  setAppGroupName(name: string): Promise<void>;
  getItems(keys: readonly string[]): Promise<(string | null)[]>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  getAllKeys(): Promise<string[]>;
}

export const sharedStore = requireNativeModule<SharedStoreModule>('SharedStore');
