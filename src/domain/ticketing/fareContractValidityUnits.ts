import type { Unit } from 'humanize-duration';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** The units in which a time left is told: the shorter it is, the finer they are. */
export function fareContractValidityUnits(seconds: number): Unit[] {
  if (Number.isNaN(seconds)) return ['d', 'h', 'm'];
  if (seconds < MINUTE) return ['s'];
  if (seconds < HOUR) return ['m', 's'];
  if (seconds < DAY) return ['h', 'm'];
  return seconds < 7 * DAY ? ['d', 'h'] : ['d'];
}
