import { useEffect, useState } from 'react';

/** False until the delay has passed since the gate was enabled or the delay changed. Always true while it is off. */
export function useDelayGate(delayMs: number, isEnabled = true) {
  const [gate, setGate] = useState({ delayMs, isEnabled, isOpen: false });
  // At once, not in an effect: what stands behind the gate would be drawn and thrown away.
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
