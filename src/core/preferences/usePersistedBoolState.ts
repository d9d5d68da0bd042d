import { useEffect, useRef, useState } from 'react';
import type { KeyValueStore } from '@/core/storage/storage';

/** A switch that stays as it was left, also when the app starts anew. */
export function usePersistedBoolState(
  store: Pick<KeyValueStore, 'get' | 'set'>,
  key: string,
  initialValue: boolean,
): [boolean, (value: boolean) => void] {
  const [value, setValue] = useState(initialValue);
  const isChosen = useRef(false);

  useEffect(() => {
    let isCurrent = true;
    isChosen.current = false;
    void store.get(key).then((stored) => {
      if (isCurrent && stored && !isChosen.current) setValue(stored === 'true');
    });
    return () => {
      isCurrent = false;
    };
  }, [store, key]);

  const choose = (newValue: boolean) => {
    isChosen.current = true;
    setValue(newValue);
    void store.set(key, String(newValue));
  };
  return [value, choose];
}
