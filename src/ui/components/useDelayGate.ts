import { useEffect, useState } from 'react';

/** False until the delay has passed since the gate was enabled or the delay changed. Always true while it is off. */
export function useDelayGate(delayMs: number, isEnabled = true) {
  const [gate, setGate] = useState({ delayMs, isEnabled, isOpen: false });
  // Not in an effect: that would run after the content behind the gate has been drawn.
  if (gate.delayMs !== delayMs || gate.isEnabled !== isEnabled) {
    setGate({ delayMs, isEnabled, isOpen: false });
  }

  useEffect(() => {
    if (!isEnabled) return;
    const timer = setTimeout(() => setGate({ delayMs, isEnabled, isOpen: true }), delayMs);
    return () => clearTimeout(timer);
  }, [delayMs, isEnabled]);

  return !isEnabled || gate.isOpen;
}
