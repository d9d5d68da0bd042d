import { useEffect, useState } from 'react';

/** A flag for a spinner. It shows only once something has been loading for a while, so that short waits don't flash. */
export function useIsLoading(initialState = false, delayMs = 400) {
  const [isLoading, setIsLoading] = useState(initialState);
  const [isDelayOver, setIsDelayOver] = useState(initialState);

  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setIsDelayOver(true), delayMs);
    return () => {
      clearTimeout(timer);
      setIsDelayOver(false);
    };
  }, [isLoading, delayMs]);

  return [isLoading && isDelayOver, setIsLoading] as const;
}
