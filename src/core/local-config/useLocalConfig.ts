import { useEffect, useState } from 'react';
import { readStored } from '@/core/storage/readStored';
import { storage } from '@/core/storage/storage';
import { randomUuid } from '@/platform/randomUuid';

const INSTALL_ID_KEY = 'install_id';

export interface LocalConfig {
  /** Names this installation to the operator. It stays until the app is removed. */
  installId: string;
}

/** The same for the whole run, whatever the store does. */
let installId: string | undefined;

export const readInstallId = () => readStored(INSTALL_ID_KEY);

/** The first start makes the id. When the store can't be read, this run has another id, and the stored one stays. */
export async function loadLocalConfig(): Promise<LocalConfig> {
  if (!installId) {
    const { isRead, value } = await readInstallId();
    installId = value || randomUuid();
    if (isRead && !value) await storage.set(INSTALL_ID_KEY, installId);
  }
  return { installId };
}

/** Undefined until it has been read. */
export function useLocalConfig() {
  const [localConfig, setLocalConfig] = useState<LocalConfig>();
  useEffect(() => void loadLocalConfig().then(setLocalConfig), []);
  return localConfig;
}
