import type { QueryClient } from '@tanstack/react-query';
import { getCurrentUserIdGlobal } from '@/core/auth/currentUser';
import type { Language } from '@/core/translations/commons';
import { isOver } from './ride';
import { noteBooking } from './rideMemory';
import type { ShmoBooking } from './types';
import { getActiveShmoBookingOptions } from './useActiveShmoBookingQuery';
import { getShmoBookingOptions } from './useShmoBookingQuery';

/** Tells later whether the same traveller still uses the app. If not, the operator would take a question for another's. */
export function watchTraveller() {
  const userId = getCurrentUserIdGlobal();
  return () => getCurrentUserIdGlobal() === userId;
}

/** Somebody stands there and waits. */
const askOnce = { staleTime: 0, retry: false };

/** What the operator says now. A read that began earlier may have missed what has happened since. */
export async function readActiveBookingNow(queryClient: QueryClient, language: Language, userId?: string) {
  const options = getActiveShmoBookingOptions(language, userId);
  await queryClient.cancelQueries(options);
  return queryClient.fetchQuery({ ...options, ...askOnce });
}

export async function readBookingNow(
  queryClient: QueryClient,
  bookingId: string,
  language: Language,
  userId?: string,
) {
  const options = getShmoBookingOptions(bookingId, language, userId);
  await queryClient.cancelQueries(options);
  return queryClient.fetchQuery({ ...options, ...askOnce });
}

/**
 * Keeps what the operator has answered to a start or an event, also from reads that began before it. It is for whoever
 * has asked, though somebody else may use the app by now.
 */
export async function keepBooking(
  queryClient: QueryClient,
  booking: ShmoBooking,
  language: Language,
  userId?: string,
) {
  const own = getShmoBookingOptions(booking.bookingId, language, userId);
  const active = getActiveShmoBookingOptions(language, userId);
  await Promise.all([queryClient.cancelQueries(own), queryClient.cancelQueries(active)]);
  await noteBooking(queryClient, booking, userId);
  queryClient.setQueryData(own.queryKey, booking);
  if (isOver(booking)) void queryClient.invalidateQueries(active);
  else queryClient.setQueryData(active.queryKey, booking);
}
