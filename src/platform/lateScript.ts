import { useSyncExternalStore } from 'react';
import { keepTrying } from './keepTrying';
import { canLoadNewPage, loadNewPage } from './newPage';

/** After so many that fail, the traveller is told. */
const QUIET_TRIES = 3;

/** A script that arrives after the first one. It is asked for until it is there. */
export function createLateScript<Script extends object>(
  importScript: () => Promise<Script>,
  report?: (error: unknown) => void,
) {
  let script: Script | undefined;
  let loading: Promise<Script> | undefined;
  let failures = 0;
  /** As it was when the script last failed. */
  let isServerThere = false;
  const listeners = new Set<() => void>();
  const drawAnew = () => listeners.forEach((draw) => draw());

  const load = () =>
    (loading ??= keepTrying(importScript, onFailure).then((loaded) => {
      script = loaded;
      drawAnew();
      return loaded;
    }));

  async function onFailure(error: unknown) {
    failures += 1;
    // Once: without a network it fails every few seconds.
    if (failures === 1) report?.(error);
    drawAnew();
    isServerThere = await canLoadNewPage();
  }

  async function retry() {
    failures = 0;
    drawAnew();
    // A release may have removed this page's scripts. Only a new page knows the others. The network may be gone since.
    if (isServerThere && (await canLoadNewPage()) && !script) loadNewPage();
  }

  function follow(draw: () => void) {
    listeners.add(draw);
    void load();
    return () => void listeners.delete(draw);
  }

  /** Also gives the way to try again, while the script is lost. */
  function useScript() {
    const loaded = useSyncExternalStore(follow, () => script);
    const isLost = useSyncExternalStore(follow, () => !script && failures >= QUIET_TRIES);
    return { script: loaded, retry: isLost ? retry : undefined };
  }

  return { load, getScript: () => script, useScript };
}
