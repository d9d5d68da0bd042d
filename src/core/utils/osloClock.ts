import { constructFromSymbol } from 'date-fns/constants';
import { ONE_HOUR_MS } from './timeConstants';

/** A date whose hours, days and so on are the same on every phone, wherever it is. Made by `toOsloClock`. */
class OsloClock extends Date {
  constructor(value: Date | number | string) {
    super(value);
    // With the fake time of tests, `super` makes a plain date.
    Object.setPrototypeOf(this, OsloClock.prototype);
  }
  /** date-fns calls it to make another date of this kind. */
  [constructFromSymbol](value: Date | number | string) {
    return new OsloClock(value);
  }
  override getFullYear() {
    return this.getUTCFullYear();
  }
  override getMonth() {
    return this.getUTCMonth();
  }
  override getDate() {
    return this.getUTCDate();
  }
  override getDay() {
    return this.getUTCDay();
  }
  override getHours() {
    return this.getUTCHours();
  }
  override getMinutes() {
    return this.getUTCMinutes();
  }
  override getSeconds() {
    return this.getUTCSeconds();
  }
  override getMilliseconds() {
    return this.getUTCMilliseconds();
  }
}

/** The last Sunday of a month with 31 days, at 01:00 UTC: when clocks change. */
function getClockChange(year: number, month: number) {
  const lastDay = new Date(Date.UTC(year, month, 31, 1));
  return lastDay.setUTCDate(31 - lastDay.getUTCDay());
}

/**
 * How far Norwegian clocks are ahead of UTC. Worked out here, since the JavaScript engine of the phones can't
 * tell the offset of another time zone than the phone's own.
 */
export function getOsloOffset(date: Date) {
  const year = date.getUTCFullYear();
  const isSummerTime = +date >= getClockChange(year, 2) && +date < getClockChange(year, 9);
  return isSummerTime ? 2 * ONE_HOUR_MS : ONE_HOUR_MS;
}

/** A moment as Norwegian clocks and calendars show it, to be read field by field or written with a pattern. */
export const toOsloClock = (date: Date): Date => new OsloClock(+date + getOsloOffset(date));

/** The moment at which Norwegian clocks show what this date shows in UTC. */
export function fromOsloClock(clock: Date) {
  const offset = getOsloOffset(new Date(+clock - 2 * ONE_HOUR_MS));
  return new Date(+clock - offset);
}
