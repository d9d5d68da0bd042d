import { z } from 'zod';
import { enumFromString } from '@/core/utils/enumFromString';
import { ONE_MINUTE_MS } from '@/core/utils/timeConstants';
import { ShmoBookingState } from './enums';
import { type ShmoBooking, ShmoBookingSchema } from './shmoSchemas';

/** A scooter takes no longer to unlock: what the operator doesn't know by then has not begun. */
const LONGEST_START_MS = 5 * ONE_MINUTE_MS;

const StartedRide = z.object({
  /** In the operator's time. */
  askedAt: z.number(),
  operatorId: z.string(),
  vehicleId: z.string().optional(),
});

/** A ride as the phone remembers it: what the operator told last, or that somebody has pressed on "Start trip". */
export const RememberedRideSchema = z.union([z.object({ booking: ShmoBookingSchema }), StartedRide]);
export type RememberedRide = z.infer<typeof RememberedRideSchema>;

/**
 * What is to be remembered once the operator has told of a ride, which may be an earlier one; null says that the
 * traveller is on none.
 */
export function takeInBooking(
  remembered: RememberedRide | null,
  booking: ShmoBooking | null,
  now: number,
): RememberedRide | null {
  if (booking && !isOver(booking)) return { booking };
  if (!remembered) return null;
  const isMeant =
    'askedAt' in remembered
      ? !booking && now - remembered.askedAt >= LONGEST_START_MS
      : !booking || booking.bookingId === remembered.booking.bookingId;
  return isMeant ? null : remembered;
}

export const isOver = ({ state }: ShmoBooking) =>
  state === ShmoBookingState.FINISHED || state === ShmoBookingState.CANCELLED;

/** Else it counts as running, though it may be about to end. */
export const isStateKnown = ({ state }: ShmoBooking) => enumFromString(ShmoBookingState, state) !== undefined;

/** Whether only the photo may be missing. A state that the app doesn't know must not keep anybody from it. */
export const mayEndWithPhoto = (booking: ShmoBooking) =>
  booking.state === ShmoBookingState.FINISHING || !isStateKnown(booking);

/**
 * A ride that costs, or may soon. Until it has ended, the traveller must be able to end it. While it is starting,
 * nobody can tell yet whether it has begun.
 */
export type Ride =
  | { state: 'running'; booking: ShmoBooking }
  | { state: 'starting'; operatorId: string; vehicleId: string };

export function getRide(remembered: RememberedRide | null | undefined): Ride | undefined {
  if (!remembered) return undefined;
  if ('askedAt' in remembered) {
    const { operatorId, vehicleId = '' } = remembered;
    return { state: 'starting', operatorId, vehicleId };
  }
  const { booking } = remembered;
  const { id = '', operator } = booking.asset;
  return booking.state === ShmoBookingState.NOT_STARTED
    ? { state: 'starting', operatorId: operator.id, vehicleId: id }
    : { state: 'running', booking };
}
