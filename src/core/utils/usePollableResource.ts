import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ONE_SECOND_MS } from './timeConstants';
import { useInterval } from './useInterval';
import { useIsFocusedAndActive } from './useIsFocusedAndActive';
import { useIsLoading } from './useIsLoading';

interface Options<Value> {
  initialValue: Value;
  pollingTimeInSeconds?: number;
  disabled?: boolean;
  /** Polls only while the traveller can see the screen, and at once when they come back to it. */
  pollOnFocus?: boolean;
}

type Mode = 'WITH_LOADING' | 'NO_LOADING';

/**
 * Loads a value at once, whenever `fetch` becomes another function, and then again and again. A failure keeps the
 * value of the last success.
 */
export function usePollableResource<Value>(
  fetch: (signal: AbortSignal) => Promise<Value>,
  { initialValue, pollingTimeInSeconds = 30, disabled = false, pollOnFocus = false }: Options<Value>,
) {
  const [value, setValue] = useState(initialValue);
  const [error, setError] = useState<unknown>();
  const [isLoading, setIsLoading] = useIsLoading();
  const isVisible = useIsFocusedAndActive();
  const hasSucceeded = useRef(false);
  // Aborted when `fetch` changes: what it still brings is not wanted any more.
  const controller = useRef(new AbortController());
  const startedLoads = useRef(0);
  const newestAnswered = useRef(0);

  async function reload(mode: Mode = 'WITH_LOADING') {
    const { signal } = controller.current;
    startedLoads.current += 1;
    const load = startedLoads.current;
    // With a poor connection a later load may be answered first.
    const isOutdated = () => signal.aborted || load < newestAnswered.current;

    if (mode === 'WITH_LOADING') setIsLoading(true);
    try {
      const newValue = await fetch(signal);
      if (!isOutdated()) {
        newestAnswered.current = load;
        hasSucceeded.current = true;
        setValue(newValue);
        setError(undefined);
      }
    } catch (failure) {
      if (!isOutdated()) setError(failure);
    }
    if (mode === 'WITH_LOADING' && !signal.aborted) setIsLoading(false);
  }
  const reloadLatest = useEffectEvent(reload);

  useEffect(() => {
    const own = new AbortController();
    controller.current = own;
    hasSucceeded.current = false;
    void reloadLatest();
    return () => own.abort();
  }, [fetch]);

  useEffect(() => {
    if (pollOnFocus && isVisible && hasSucceeded.current) void reloadLatest('NO_LOADING');
  }, [pollOnFocus, isVisible]);

  useInterval(
    () => void reload('NO_LOADING'),
    [fetch],
    pollingTimeInSeconds * ONE_SECOND_MS,
    disabled || (pollOnFocus && !isVisible),
  );

  return [value, reload, isLoading, error] as const;
}
