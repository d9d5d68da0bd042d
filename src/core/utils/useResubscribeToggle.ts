import { useCallback, useState } from 'react';

/** A live subscription that depends on the toggle closes and opens anew at each `resubscribe`. */
export function useResubscribeToggle() {
  const [resubscribeToggle, setResubscribeToggle] = useState(true);
  const resubscribe = useCallback(() => setResubscribeToggle((toggle) => !toggle), []);
  return { resubscribeToggle, resubscribe };
}
