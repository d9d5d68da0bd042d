import { addDays } from 'date-fns/addDays';
import { isInThePast } from '@/core/utils/dates';
import type { SearchTime } from '@/domain/transit/callTypes';

/** What the traveller has chosen. A time in the past becomes "now". */
export const toSearchTime = (option: SearchTime['option'], date: string): SearchTime =>
  option === 'now' || isInThePast(date)
    ? { option: 'now', date: new Date().toISOString() }
    : { option, date };

/** Some days later or earlier: from "now" at the beginning of that day, else at the same time of day. */
export function changeDay({ option, date }: SearchTime, days: number) {
  const isNow = option === 'now';
  // "Now" may have been chosen yesterday.
  const start = isNow ? new Date() : new Date(date);
  if (isNow) start.setHours(0, 0);
  return toSearchTime('departure', addDays(start, days).toISOString());
}
