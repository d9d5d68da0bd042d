import { queryOptions, useQuery } from '@tanstack/react-query';
import { type Language, useTranslation } from '@/core/translations/commons';
import { ONE_HOUR_MS } from '@/core/utils/timeConstants';
import { getShmoBooking } from './mobilityApi';

export const getShmoBookingQueryKey = (bookingId: string, language: Language) => [
  'GET_SHMO_BOOKING_QUERY_KEY',
  bookingId,
  language,
];

export const getShmoBookingOptions = (bookingId: string, language: Language) =>
  queryOptions({
    queryKey: getShmoBookingQueryKey(bookingId, language),
    queryFn: ({ signal }) => getShmoBooking(bookingId, language, { signal }),
    staleTime: ONE_HOUR_MS,
    gcTime: ONE_HOUR_MS,
  });

/** A scooter ride, running or over. It is asked for again every `refetchInterval` milliseconds, if given. */
export function useShmoBookingQuery(bookingId: string, refetchInterval: number | false = false) {
  const { language } = useTranslation();
  return useQuery({
    ...getShmoBookingOptions(bookingId, language),
    enabled: bookingId.trim() !== '',
    refetchInterval,
  });
}
