export const ONE_SECOND_MS = 1_000;
export const ONE_MINUTE_MS = 60 * ONE_SECOND_MS;
export const ONE_HOUR_MS = 60 * ONE_MINUTE_MS;

/** Twelve minutes, in spite of its name. Leave it so: what is cached with it would be too old after half a day. */
export const HALF_DAY_MS = 12 * ONE_MINUTE_MS;
