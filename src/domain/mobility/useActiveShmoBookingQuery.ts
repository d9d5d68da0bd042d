import { queryOptions, useQuery } from '@tanstack/react-query';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { type Language, useTranslation } from '@/core/translations/commons';
import { ONE_MINUTE_MS } from '@/core/utils/timeConstants';
import { getActiveShmoBooking } from './mobilityApi';

export const getActiveShmoBookingQueryKey = (language: Language) => [
  'GET_ACTIVE_SHMO_BOOKING_QUERY_KEY',
  language,
];

export const getActiveShmoBookingOptions = (language: Language) =>
  queryOptions({
    queryKey: getActiveShmoBookingQueryKey(language),
    queryFn: ({ signal }) => getActiveShmoBooking(language, { signal }),
    staleTime: ONE_MINUTE_MS,
    gcTime: ONE_MINUTE_MS,
  });

/** The scooter ride that the traveller is on; null between rides. */
export function useActiveShmoBookingQuery() {
  const { isShmoDeepIntegrationEnabled } = useFeatureTogglesContext();
  const { language } = useTranslation();
  return useQuery({ ...getActiveShmoBookingOptions(language), enabled: isShmoDeepIntegrationEnabled });
}
