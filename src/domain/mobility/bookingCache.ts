import type { QueryClient } from '@tanstack/react-query';
import type { Language } from '@/core/translations/commons';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { ShmoBookingState } from './enums';
import type { ShmoBooking } from './types';
import { getActiveShmoBookingOptions } from './useActiveShmoBookingQuery';
import { getShmoBookingOptions } from './useShmoBookingQuery';

/** Somebody stands there and waits. */
const TIMEOUT_MS = 10 * ONE_SECOND_MS;

/** What the operator says now, asked once. A read that began earlier may have missed what has happened since. */
export async function readActiveBookingNow(queryClient: QueryClient, language: Language) {
  const options = getActiveShmoBookingOptions(language, TIMEOUT_MS);
  await queryClient.cancelQueries(options);
  return queryClient.fetchQuery({ ...options, staleTime: 0 });
}

export async function readBookingNow(queryClient: QueryClient, bookingId: string, language: Language) {
  const options = getShmoBookingOptions(bookingId, language, TIMEOUT_MS);
  await queryClient.cancelQueries(options);
  return queryClient.fetchQuery({ ...options, staleTime: 0 });
}

/** Keeps what the operator has answered to a start or an event, also from reads that began before it. */
export async function keepBooking(queryClient: QueryClient, booking: ShmoBooking, language: Language) {
  const own = getShmoBookingOptions(booking.bookingId, language);
  const active = getActiveShmoBookingOptions(language);
  await Promise.all([queryClient.cancelQueries(own), queryClient.cancelQueries(active)]);
  queryClient.setQueryData(own.queryKey, booking);
  if (booking.state === ShmoBookingState.FINISHED) void queryClient.invalidateQueries(active);
  else queryClient.setQueryData(active.queryKey, booking);
}
