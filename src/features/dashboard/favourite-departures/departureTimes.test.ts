import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { translators } from '@/core/translations/commons';
import type { GroupedDeparture } from '@/domain/transit/callTypes';
import { formatTimeText, getAccessibilityTextFirstDeparture } from './departureTimes';

const now = new Date('2025-03-05T12:00:00Z');
const inMinutes = (minutes: number) => new Date(+now + minutes * 60_000).toISOString();

beforeEach(() => void vi.useFakeTimers({ now }));
afterEach(() => void vi.useRealTimers());

test.each([
  [0.5, 'Now'],
  [5, '5 min'],
  [9, '13:09'],
  [20 * 60, 'to. 09:00'],
])('a departure in %d minutes shows "%s"', (minutes, text) => {
  expect(formatTimeText(inMinutes(minutes), translators.en, 'en')).toBe(text);
});

const getLabel = (...departures: Partial<GroupedDeparture>[]) =>
  getAccessibilityTextFirstDeparture('1 Sentrum', departures as GroupedDeparture[], translators.en, 'en')
    .replaceAll(/\s+/g, ' ')
    .trim();

test.each([
  [[{ time: inMinutes(5), realtime: true }], '1 Sentrum. Next departure realtime in 5 min'],
  [[{ time: inMinutes(-1) }], '1 Sentrum. Departure 12:59 has likely left the platform.'],
  [
    [{ time: inMinutes(0.5) }, { time: inMinutes(6), realtime: true }, { time: inMinutes(20 * 60) }],
    '1 Sentrum. Next departure Now Next departures: realtime: in 6 min, torsdag. 09:00',
  ],
  [[{ time: inMinutes(30), cancellation: true }], '1 Sentrum. Next departure 13:30 Cancelled'],
])('%j sounds like "%s"', (departures, label) => expect(getLabel(...departures)).toBe(label));
