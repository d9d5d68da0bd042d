import { useEffect, useState } from 'react';
import { DOUBLE_PRESS_MS } from '@/platform/doublePress';

/** False for a moment after something has appeared or gone, so that the second half of a double press does nothing. */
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
