import { useEffect, useState } from 'react';
import { DOUBLE_PRESS_MS } from '@/platform/doublePress';

/** Not for a moment after something has come or gone: the second half of a double press would use what is there now. */
export function useIsSettled(isThere: boolean) {
  const [settledAs, setSettledAs] = useState<boolean | undefined>(false);
  useEffect(() => {
    const timer = setTimeout(() => setSettledAs(isThere), DOUBLE_PRESS_MS);
    return () => {
      clearTimeout(timer);
      setSettledAs(undefined);
    };
  }, [isThere]);
  return settledAs === isThere;
}
