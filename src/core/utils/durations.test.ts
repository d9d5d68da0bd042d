import { expect, test } from 'vitest';
import { secondsToDuration, secondsToDurationShort } from './durations';
import { iso8601DurationToSeconds } from './iso8601DurationToSeconds';
import { secondsToMinutes } from './minutes';

test.each([
  [3900, '1 time, 5 minutter', '1 t 5 min', '65'],
  [24 * 3600 - 20, '1 dag', '1 d', '1440'],
  [89, '1 minutt', '1 min', '1'],
  [0, '0 minutter', '0 min', '1'],
])('%i s is "%s"', (seconds, long, short, minutes) => {
  expect(secondsToDuration(seconds, 'nn')).toBe(long);
  expect(secondsToDurationShort(seconds, 'nb')).toBe(short);
  expect(secondsToMinutes(seconds)).toBe(minutes);
});

test.each([
  ['PT1H30M', 5400],
  ['P1DT5S', 86405],
  ['soon', 0],
  ['', 0],
])('"%s" lasts %i s', (text, seconds) => {
  expect(iso8601DurationToSeconds(text)).toBe(seconds);
});
