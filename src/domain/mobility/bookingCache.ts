import type { QueryClient } from '@tanstack/react-query';
import type { Language } from '@/core/translations/commons';
import { ShmoBookingState } from './enums';
import type { ShmoBooking } from './types';
import { getActiveShmoBookingOptions } from './useActiveShmoBookingQuery';
import { getShmoBookingOptions } from './useShmoBookingQuery';

/** Somebody stands there and waits. */
const askOnce = { staleTime: 0, retry: false };

/** What the operator says now. A read that began earlier may have missed what has happened since. */
export async function readActiveBookingNow(queryClient: QueryClient, language: Language) {
  const options = getActiveShmoBookingOptions(language);
  await queryClient.cancelQueries(options);
  return queryClient.fetchQuery({ ...options, ...askOnce });
}

export async function readBookingNow(queryClient: QueryClient, bookingId: string, language: Language) {
  const options = getShmoBookingOptions(bookingId, language);
  await queryClient.cancelQueries(options);
  return queryClient.fetchQuery({ ...options, ...askOnce });
}

export const isOver = ({ state }: ShmoBooking) =>
  state === ShmoBookingState.FINISHED || state === ShmoBookingState.CANCELLED;

/** Keeps what the operator has answered to a start or an event, also from reads that began before it. */
export async function keepBooking(queryClient: QueryClient, booking: ShmoBooking, language: Language) {
  const own = getShmoBookingOptions(booking.bookingId, language);
  const active = getActiveShmoBookingOptions(language);
  await Promise.all([queryClient.cancelQueries(own), queryClient.cancelQueries(active)]);
  queryClient.setQueryData(own.queryKey, booking);
  if (isOver(booking)) void queryClient.invalidateQueries(active);
  else queryClient.setQueryData(active.queryKey, booking);
}
