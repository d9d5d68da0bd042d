import { useEffect } from 'react';
import { loadCodeEncoder } from './useCodeEncoder';

/** For screens that lead to a code: it then shows without a wait, and without a network. */
export function usePreparedCodes(isWanted: boolean, delayMs = 0) {
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(loadCodeEncoder, delayMs);
    return () => clearTimeout(timer);
  }, [isWanted, delayMs]);
}
