import { expect, test } from 'vitest';
import { ONE_MINUTE_MS } from '@/core/utils/timeConstants';
import { type RememberedRide, takeInBooking } from './ride';
import type { ShmoBooking } from './types';

const tell = (bookingId: string, state: ShmoBooking['state']) => ({ bookingId, state }) as ShmoBooking;
const start: RememberedRide = { askedAt: 0, operatorId: 'voi' };
const booking = tell('new', 'IN_USE');
const running: RememberedRide = { booking };
const later = 5 * ONE_MINUTE_MS;

test.each<[what: string, RememberedRide | null, ShmoBooking | null, now: number, RememberedRide | null]>([
  ['may still begin', start, null, later - 1, start],
  ['has not begun after five minutes', start, null, later, null],
  ['outlives the end of an earlier one', start, tell('old', 'FINISHED'), later, start],
  ['runs', start, booking, later, running],
  ['was begun on another phone', null, booking, 0, running],
  ['outlives that end, too', running, tell('old', 'FINISHED'), 0, running],
  ['is over', running, tell('new', 'CANCELLED'), 0, null],
  ['is not the active one', running, null, 0, null],
])('a ride that %s', (_, remembered, told, now, expected) => {
  expect(takeInBooking(remembered, told, now)).toEqual(expected);
});
