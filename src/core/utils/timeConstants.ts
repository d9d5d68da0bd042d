export const ONE_SECOND_MS = 1_000;
export const ONE_MINUTE_MS = 60 * ONE_SECOND_MS;
export const ONE_HOUR_MS = 60 * ONE_MINUTE_MS;

/** Twelve minutes, in spite of its name: what is kept for so long must not go stale for half a day. */
export const HALF_DAY_MS = 12 * ONE_MINUTE_MS;
