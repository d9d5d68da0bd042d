import { useState } from 'react';

/** A value that changes at once with the traveller's touch, and follows its owner whenever that has a new one. */
export function useFollowedValue<Value>(value: Value) {
  const [shown, setShown] = useState(value);
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    setShown(value);
  }
  return [shown, setShown] as const;
}
