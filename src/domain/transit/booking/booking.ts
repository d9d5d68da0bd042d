import { PurchaseWhen } from '@/core/journey-planner/enums';
import { dateWithReplacedTime, isAfter, parseIfNeeded, secondsBetween } from '@/core/utils/dates';
import { iso8601DurationToSeconds } from '@/core/utils/iso8601DurationToSeconds';
import { fromOsloClock, toOsloClock } from '@/core/utils/osloClock';
import { ONE_HOUR_MS, ONE_SECOND_MS } from '@/core/utils/timeConstants';
import type { MessageType } from '@/ui/components/messageTypeToIcon';
import type { BookingArrangements } from '../callTypes';
import { isLineFlexibleTransport } from '../lineNames';
import type { TripPattern } from '../tripTypes';

const ONE_DAY_MS = 24 * ONE_HOUR_MS;

/** early: booking has not opened yet. late: it has closed. */
export type BookingStatus = 'none' | 'early' | 'bookable' | 'late';

/** The deadline. */
export function getLatestBookingDate(
  { bookWhen, latestBookingTime, minimumBookingPeriod }: BookingArrangements,
  aimedStartTime: string,
): Date {
  const start = parseIfNeeded(aimedStartTime);
  const closing = latestBookingTime ? dateWithReplacedTime(start, latestBookingTime) : start;
  switch (bookWhen) {
    case PurchaseWhen.DayOfTravelOnly:
      return closing;
    case PurchaseWhen.UntilPreviousDay:
      return daysEarlier(closing, 1);
    case PurchaseWhen.AdvanceAndDayOfTravel:
      return isAfter(closing, start) ? daysEarlier(closing, 1) : closing;
    case undefined:
    case null:
      return new Date(+start - iso8601DurationToSeconds(minimumBookingPeriod ?? '') * ONE_SECOND_MS);
    default:
      return start;
  }
}

/** When booking opens. */
export const getEarliestBookingDate = (
  bookingArrangements: BookingArrangements,
  aimedStartTime: string,
  daysAvailable: number,
) => daysEarlier(getLatestBookingDate(bookingArrangements, aimedStartTime), daysAvailable);

/** The same time of day on an earlier day. */
const daysEarlier = (date: Date, days: number) =>
  fromOsloClock(new Date(+toOsloClock(date) - days * ONE_DAY_MS));

export const getSecondsRemainingToBookingDeadline = (
  bookingArrangements: BookingArrangements,
  aimedStartTime: string,
  now: number,
) => secondsBetween(new Date(now), getLatestBookingDate(bookingArrangements, aimedStartTime));

/** Never "early" unless it is told how many days before the deadline booking opens. */
export function getBookingStatus(
  bookingArrangements: BookingArrangements | null | undefined,
  aimedStartTime: string,
  now = Date.now(),
  daysAvailable?: number,
): BookingStatus {
  if (!bookingArrangements) return 'none';
  const seconds = getSecondsRemainingToBookingDeadline(bookingArrangements, aimedStartTime, now);
  if (seconds < 0) return 'late';
  return daysAvailable && seconds * ONE_SECOND_MS > daysAvailable * ONE_DAY_MS ? 'early' : 'bookable';
}

export const bookingStatusToMsgType = (status: BookingStatus): MessageType | undefined =>
  ({ none: undefined, early: 'warning', bookable: 'warning', late: 'error' } as const)[status];

/** "late" if some part of the trip can't be booked any more. */
export function getTripPatternBookingStatus(
  tripPattern: Pick<TripPattern, 'legs'> | undefined,
  now?: number,
): BookingStatus | undefined {
  const statuses = tripPattern?.legs?.map(({ bookingArrangements, aimedStartTime }) =>
    getBookingStatus(bookingArrangements, aimedStartTime, now),
  );
  if (statuses?.includes('late')) return 'late';
  return statuses && (statuses.some((status) => status !== 'none') ? 'bookable' : 'none');
}

/** Whether the trip needs a vehicle that can't be ordered any more. */
export const getIsTooLateToBookFlexLine = (
  tripPattern: Pick<TripPattern, 'legs'> | undefined,
  now?: number,
) =>
  !!tripPattern?.legs?.some(
    ({ line, bookingArrangements, aimedStartTime }) =>
      isLineFlexibleTransport(line) && getBookingStatus(bookingArrangements, aimedStartTime, now) === 'late',
  );
