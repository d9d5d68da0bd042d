import { useRef } from 'react';

/** The camera reports a code as long as it is in sight: the first time counts, until its work is done. */
export function useFirstCode(use: (code: string) => Promise<void>) {
  const isInUseRef = useRef(false);
  return async (code: string) => {
    if (isInUseRef.current) return;
    isInUseRef.current = true;
    await use(code).finally(() => {
      isInUseRef.current = false;
    });
  };
}
