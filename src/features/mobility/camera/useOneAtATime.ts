import { useRef } from 'react';

/**
 * The first call counts, until its work is done. The camera reports a code as long as it is in sight, and whoever waits
 * for a photo presses again.
 */
export function useOneAtATime<Args extends unknown[]>(work: (...args: Args) => Promise<void>) {
  const isUnderWayRef = useRef(false);
  return async (...args: Args) => {
    if (isUnderWayRef.current) return;
    isUnderWayRef.current = true;
    await work(...args).finally(() => {
      isUnderWayRef.current = false;
    });
  };
}
