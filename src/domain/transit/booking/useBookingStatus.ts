import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import type { BookingArrangements } from '../callTypes';
import { getBookingStatus } from './booking';

/** Whether a ride can be booked at `now`. */
export function useBookingStatus(
  bookingArrangements: BookingArrangements | undefined,
  aimedStartTime: string,
  now: number,
) {
  const { flex_booking_number_of_days_available: daysAvailable } = useRemoteConfigContext();
  return getBookingStatus(bookingArrangements, aimedStartTime, now, daysAvailable);
}
