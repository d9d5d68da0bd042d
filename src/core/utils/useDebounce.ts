import { useEffect, useState } from 'react';

/** Follows a changing value, but only once it has come to rest. */
export function useDebounce<Value>(value: Value, delayMs: number) {
  const [settled, setSettled] = useState(() => value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(() => value), delayMs);
    return () => clearTimeout(timer);
  }, [value, delayMs]);
  return settled;
}
