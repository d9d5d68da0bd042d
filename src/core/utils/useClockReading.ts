import { useSyncExternalStore } from 'react';
import { ONE_SECOND_MS } from './timeConstants';

const PERIOD_MS = 10 * ONE_SECOND_MS;

const followers = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

function followClock(onTick: () => void) {
  followers.add(onTick);
  timer ??= setInterval(() => followers.forEach((follower) => follower()), PERIOD_MS);
  return () => {
    followers.delete(onTick);
    if (followers.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
}

/**
 * What `read` makes of the present moment, such as "5 min". The component is drawn again only when that changes,
 * so hundreds of rows can follow the clock.
 */
export const useClockReading = <Value extends string | number | boolean | undefined>(read: () => Value) =>
  useSyncExternalStore(followClock, read);
