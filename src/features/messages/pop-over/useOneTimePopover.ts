import { useEffect, useState } from 'react';
import { StorageModelKeysEnum } from '@/core/storage/storage';
import { StoredList } from '@/core/storage/StoredList';
import type { OneTimePopOverKey } from './OneTimePopOverTexts';

const storedKeys = new StoredList<OneTimePopOverKey>(StorageModelKeysEnum.OneTimePopOver);

/** Which popovers the traveller has seen. A component doesn't notice what others mark as seen while it is shown. */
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
