import { useRef, useState } from 'react';

/** Runs an action that must not run twice at a time, however often it is asked for. */
export function useExclusiveAction(action: () => Promise<void>) {
  const isTaken = useRef(false);
  const [isRunning, setIsRunning] = useState(false);

  const run = async () => {
    if (isTaken.current) return;
    isTaken.current = true;
    setIsRunning(true);
    try {
      await action();
    } finally {
      isTaken.current = false;
      setIsRunning(false);
    }
  };

  return { run, isRunning };
}
