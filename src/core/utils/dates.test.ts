import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { translation } from '@/core/translations/commons';
import * as dates from './dates';

const NOW = '2024-03-05T12:00:00Z';
const inSeconds = (seconds: number) => new Date(Date.parse(NOW) + seconds * 1000);

beforeEach(() => {
  vi.stubEnv('TZ', 'America/New_York');
  vi.useFakeTimers({ now: Date.parse(NOW) });
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

test('the phone is abroad', () => expect(new Date().getHours()).toBe(7));

describe('clocks and days are those of Norway', () => {
  test.each([
    ['2024-01-15T23:30:00Z', '16. jan. 00:30'],
    ['2024-07-15T23:30:00Z', '16. juli 01:30'],
    // Clocks go forward, and back again.
    ['2024-03-31T00:59:59Z', '31. mars 01:59'],
    ['2024-03-31T01:00:00Z', '31. mars 03:00'],
    ['2024-10-27T00:59:59Z', '27. okt. 02:59'],
    ['2024-10-27T01:00:00Z', '27. okt. 02:00'],
    // Clocks in New York have no such hour.
    ['2024-03-10T01:30:00Z', '10. mars 02:30'],
  ])('%s is %s', (date, text) => {
    expect(dates.formatToShortDateTimeWithoutYear(date, 'nb')).toBe(text);
  });

  test('a day ends at midnight there', () => {
    expect(dates.daysBetween('2024-03-05T22:59:00Z', '2024-03-05T23:01:00Z')).toBe(1);
    expect(dates.isSameDay('2024-03-05T23:01:00Z', '2024-03-06T22:59:00Z')).toBe(true);
    expect(dates.dateWithReplacedTime('2024-07-15T23:30:00Z', '15:00:00')).toEqual(
      new Date('2024-07-16T13:00:00Z'),
    );
  });
});

test('a time that is played reads the same', async () => {
  vi.resetModules();
  vi.stubGlobal(
    'Date',
    new Proxy(Date, { construct: (PlainDate, values) => Reflect.construct(PlainDate, values) }),
  );
  const { formatToClock } = await import('./dates');
  expect(formatToClock(NOW, 'nb', 'floor')).toBe('13:00');
  vi.unstubAllGlobals();
});

test.each([
  [-3600, 'Now', 'Now', false],
  [60, 'Now', 'Now', false],
  [61, '1 min', '1 minutes', true],
  [8 * 60 + 31, '9 min', '9 minutes', true],
  [9 * 60, '13:09', '13:09', false],
])('a departure in %i s reads "%s"', (seconds, short, long, isRelative) => {
  const departure = inSeconds(seconds);
  expect(dates.formatToClockOrRelativeMinutes(departure, 'en', 'Now')).toBe(short);
  expect(dates.formatToClockOrLongRelativeMinutes(departure, 'en', 'Now')).toBe(long);
  expect(dates.isRelativeButNotNow(departure)).toBe(isRelative);
});

test.each([
  ['2024-03-05T12:00:00.001Z', '13:00', '13:01', '13:00', '13:00:00'],
  ['2024-03-05T12:00:30Z', '13:00', '13:01', '13:01', '13:00:30'],
])('%s is rounded', (date, floor, ceil, round, withSeconds) => {
  expect(dates.formatToClock(date, 'nb', 'floor')).toBe(floor);
  expect(dates.formatToClock(date, 'nb', 'ceil')).toBe(ceil);
  expect(dates.formatToClock(date, 'nb', 'round')).toBe(round);
  expect(dates.formatToClock(date, 'nb', 'floor', true)).toBe(withSeconds);
});

test.each([
  ['2024-03-05T10:00:00Z', '2024-03-05T10:00:00Z'],
  ['2024-03-05T11:00:00.5+0100', '2024-03-05T10:00:00.500Z'],
  // On Norwegian clocks, for want of an offset.
  ['2024-07-05T10:00', '2024-07-05T08:00:00Z'],
  ['2024-07-05', '2024-07-04T22:00:00Z'],
])('%s is a date', (text, expected) => {
  expect(dates.parseDate(text)).toEqual(new Date(expected));
});

test.each(['1234', '2024', '20240305', '2024-W10', '2024-02-30', '2024-13-01T10:00:00Z', 'Sentrum', ''])(
  '"%s" is none',
  (text) => expect(dates.isValidDateString(text)).toBe(false),
);

test("the dates in a server's answer become dates, at any depth", () => {
  expect(
    dates.convertIsoStringFieldsToDate({ version: '1234', rights: [{ start: NOW, end: null, count: 0 }] }),
  ).toEqual({ version: '1234', rights: [{ start: new Date(NOW), end: null, count: 0 }] });
});

test.each([
  [inSeconds(3600), 'today at 14:00', '14:00'],
  [inSeconds(24 * 3600), 'tomorrow 06. Mar at 13:00', '06. Mar 13:00'],
  [inSeconds(3 * 24 * 3600), '08. Mar at 13:00', '08. Mar 13:00'],
  [new Date('2025-03-05T12:00:00Z'), '05. Mar at 13:00', '05. Mar 2025, 13:00'],
])('%s reads "%s"', (date, withDayName, longText) => {
  const t = ({ en }: ReturnType<typeof translation>) => en;
  expect(dates.formatToShortDateTimeWithRelativeDayNames(NOW, date, t, 'en')).toBe(withDayName);
  expect(dates.formatToLongDateTime(date, 'en')).toBe(longText);
});

test.each([
  [0, '00:00'],
  [65, '01:05'],
  [3903, '01:05:03'],
  [-3903, '-01:05:03'],
  [24 * 3600, '00:00'],
  [25 * 3600 + 60, '01:01:00'],
])('%i s is "%s"', (seconds, text) => {
  expect(dates.getTimeBetweenFormatted(new Date(NOW), inSeconds(seconds))).toBe(text);
});
