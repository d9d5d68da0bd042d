import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls the latest `action` each time the condition turns true, or only the first time with `isOnlyOnce`. */
export function useDoOnceWhen(action: () => void, condition: boolean, isOnlyOnce = false) {
  const isDone = useRef(false);

  const act = useEffectEvent(() => {
    if (isOnlyOnce && isDone.current) return;
    isDone.current = true;
    action();
  });

  useEffect(() => {
    if (condition) act();
  }, [condition]);
}
