import { expect, test } from 'vitest';
import { PurchaseWhen } from '@/core/journey-planner/enums';
import type { BookingArrangements } from '../callTypes';
import type { Leg } from '../tripTypes';
import { getBookingStatus, getLatestBookingDate, getTripPatternBookingStatus } from './booking';

const { AdvanceAndDayOfTravel, DayOfTravelOnly, Other, TimeOfTravelOnly, UntilPreviousDay } = PurchaseWhen;

test.each<[BookingArrangements, string, string]>([
  [{ bookWhen: TimeOfTravelOnly, latestBookingTime: '08:00:00' }, '2025-03-05T10:00', '2025-03-05T10:00'],
  [{ bookWhen: DayOfTravelOnly, latestBookingTime: '15:00:00' }, '2025-03-05T10:00', '2025-03-05T15:00'],
  [{ bookWhen: UntilPreviousDay }, '2025-03-05T10:00', '2025-03-04T10:00'],
  [{ bookWhen: UntilPreviousDay, latestBookingTime: '15:00:59' }, '2025-03-05T10:00', '2025-03-04T15:00'],
  [
    { bookWhen: AdvanceAndDayOfTravel, latestBookingTime: '15:00:00' },
    '2025-03-05T10:00',
    '2025-03-04T15:00',
  ],
  [
    { bookWhen: AdvanceAndDayOfTravel, latestBookingTime: '15:00:00' },
    '2025-03-05T16:00',
    '2025-03-05T15:00',
  ],
  [{ bookWhen: Other, minimumBookingPeriod: 'PT2H' }, '2025-03-05T10:00', '2025-03-05T10:00'],
  [{ minimumBookingPeriod: 'PT2H' }, '2025-03-05T10:00', '2025-03-05T08:00'],
  [{}, '2025-03-05T10:00', '2025-03-05T10:00'],
])('with %j a trip at %s is booked until %s', (bookingArrangements, start, deadline) => {
  expect(getLatestBookingDate(bookingArrangements, `${start}:00+01:00`)).toEqual(
    new Date(`${deadline}:00+01:00`),
  );
});

test('the day before keeps its time of day when the clocks change', () => {
  const bookingArrangements = { bookWhen: UntilPreviousDay, latestBookingTime: '15:00:00' };
  expect(getLatestBookingDate(bookingArrangements, '2025-03-30T10:00:00+02:00')).toEqual(
    new Date('2025-03-29T15:00:00+01:00'),
  );
});

const START = '2025-03-15T10:00:00Z';
const beforeStart = (hours: number, seconds = 0) => Date.parse(START) - (hours * 3600 + seconds) * 1000;

test.each([
  [beforeStart(8 * 24), 7, 'early'],
  [beforeStart(7 * 24), 7, 'bookable'],
  [beforeStart(8 * 24), undefined, 'bookable'],
  [beforeStart(0), 7, 'bookable'],
  [beforeStart(0, -1), 7, 'late'],
])('at %d, with %s days to book, booking is %s', (now, daysAvailable, status) => {
  expect(getBookingStatus({}, START, now, daysAvailable)).toBe(status);
});

test('a trip is late when one of its parts is', () => {
  const createLeg = (aimedStartTime: string, bookingArrangements?: BookingArrangements) =>
    ({ aimedStartTime, bookingArrangements }) as Leg;
  const legs = [createLeg(START, {}), createLeg('2025-03-15T11:00:00Z', {}), createLeg(START)];
  const now = beforeStart(0, -60);
  expect(getTripPatternBookingStatus({ legs }, now)).toBe('late');
  expect(getTripPatternBookingStatus({ legs: legs.slice(1) }, now)).toBe('bookable');
  expect(getTripPatternBookingStatus({ legs: legs.slice(2) }, now)).toBe('none');
  expect(getTripPatternBookingStatus(undefined, now)).toBeUndefined();
});
