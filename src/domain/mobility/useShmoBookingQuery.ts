import { useQuery } from '@tanstack/react-query';
import { type Language, useTranslation } from '@/core/translations/commons';
import { ONE_HOUR_MS } from '@/core/utils/timeConstants';
import { getShmoBooking } from './mobilityApi';

export const getShmoBookingQueryKey = (bookingId: string, language: Language) => [
  'GET_SHMO_BOOKING_QUERY_KEY',
  bookingId,
  language,
];

/** A scooter ride, running or over. It is asked for again every `refetchInterval` milliseconds, if given. */
export function useShmoBookingQuery(bookingId: string, refetchInterval: number | false = false) {
  const { language } = useTranslation();
  return useQuery({
    queryKey: getShmoBookingQueryKey(bookingId, language),
    queryFn: ({ signal }) => getShmoBooking(bookingId, language, { signal }),
    enabled: bookingId.trim() !== '',
    refetchInterval,
    staleTime: ONE_HOUR_MS,
    gcTime: ONE_HOUR_MS,
  });
}
