import { useEffect, useState } from 'react';
import { StorageModelKeysEnum } from '@/core/storage/storage';
import { StoredList } from '@/core/storage/StoredList';
import type { OneTimePopOverKey } from './OneTimePopOverTexts';

const storedKeys = new StoredList<OneTimePopOverKey>(StorageModelKeysEnum.OneTimePopOver);

/** Which popovers the traveller has seen. Each caller learns of its own changes alone, until it is shown anew. */
export function useOneTimePopover() {
  const [seenKeys, setSeenKeys] = useState<OneTimePopOverKey[]>([]);
  useEffect(() => void storedKeys.read().then(setSeenKeys), []);

  return {
    isPopOverSeen: (key: OneTimePopOverKey) => seenKeys.includes(key),
    async setPopOverSeen(key: OneTimePopOverKey) {
      setSeenKeys(await storedKeys.change((keys) => [...keys.filter((seen) => seen !== key), key]));
    },
  };
}
