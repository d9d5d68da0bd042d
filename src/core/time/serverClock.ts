export interface ServerClock {
  /** Stands still between two ticks. */
  now: () => number;
  set: (now: number) => void;
  /** Calls back at each tick. Returns a function that stops it. */
  follow: (onTick: () => void) => () => void;
}

export function createServerClock(startsAt: number): ServerClock {
  const followers = new Set<() => void>();
  let time = startsAt;
  return {
    now: () => time,
    set(now) {
      time = now;
      followers.forEach((follower) => follower());
    },
    follow(onTick) {
      followers.add(onTick);
      return () => followers.delete(onTick);
    },
  };
}
