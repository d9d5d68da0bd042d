import { queryOptions, useQuery } from '@tanstack/react-query';
import { useAuthContext } from '@/core/auth/AuthContext';
import { type Language, useTranslation } from '@/core/translations/commons';
import { ONE_HOUR_MS } from '@/core/utils/timeConstants';
import { getShmoBooking } from './mobilityApi';
import { noteBooking } from './rideMemory';

export const getShmoBookingQueryKey = (bookingId: string, language: Language) => [
  'GET_SHMO_BOOKING_QUERY_KEY',
  bookingId,
  language,
];

export const getShmoBookingOptions = (bookingId: string, language: Language, userId?: string) =>
  queryOptions({
    queryKey: getShmoBookingQueryKey(bookingId, language),
    queryFn: async ({ client, signal }) => {
      const booking = await getShmoBooking(bookingId, language, { signal });
      await noteBooking(client, booking, userId);
      return booking;
    },
    staleTime: ONE_HOUR_MS,
    gcTime: ONE_HOUR_MS,
  });

/** A scooter ride, running or over. It is asked for again every `refetchInterval` milliseconds, if given. */
export function useShmoBookingQuery(bookingId: string, refetchInterval: number | false = false) {
  const { userId } = useAuthContext();
  const { language } = useTranslation();
  return useQuery({
    ...getShmoBookingOptions(bookingId, language, userId),
    enabled: bookingId.trim() !== '',
    refetchInterval,
  });
}
