import { type DependencyList, useEffect, useEffectEvent } from 'react';

const SHORTEST_PERIOD_MS = 100;

/**
 * Calls the latest `callback` again and again while the component is shown, each time a period after the last
 * run has ended. A change of the other parameters starts anew. A run that fails is the last one: catch your own
 * failures.
 */
export function useInterval(
  callback: () => unknown,
  dependencies: DependencyList,
  delayMs = 0,
  isDisabled = false,
  runsAtOnce = false,
) {
  const runLatest = useEffectEvent(callback);

  useEffect(() => {
    if (isDisabled) return;
    let isStopped = false;
    let timer: ReturnType<typeof setTimeout>;

    const wait = () => {
      timer = setTimeout(run, Math.max(delayMs, SHORTEST_PERIOD_MS));
    };
    const run = async () => {
      await runLatest();
      if (!isStopped) wait();
    };

    if (runsAtOnce) void run();
    else wait();

    return () => {
      isStopped = true;
      clearTimeout(timer);
    };
    // oxlint-disable-next-line react/exhaustive-deps -- the caller names what starts it anew
  }, [...dependencies, delayMs, isDisabled, runsAtOnce]);
}
