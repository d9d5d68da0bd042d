import { queryOptions, useQuery } from '@tanstack/react-query';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { type Language, useTranslation } from '@/core/translations/commons';
import { ONE_MINUTE_MS } from '@/core/utils/timeConstants';
import { getActiveShmoBooking } from './mobilityApi';
import { isOver } from './ride';
import { noteBooking } from './rideMemory';

export const getActiveShmoBookingQueryKey = (language: Language, userId?: string) => [
  'GET_ACTIVE_SHMO_BOOKING_QUERY_KEY',
  language,
  userId,
];

export const getActiveShmoBookingOptions = (language: Language, userId?: string) =>
  queryOptions({
    queryKey: getActiveShmoBookingQueryKey(language, userId),
    queryFn: async ({ client, signal }) => {
      const booking = await getActiveShmoBooking(language, { signal });
      await noteBooking(client, booking, userId);
      return booking && isOver(booking) ? null : booking;
    },
    staleTime: ONE_MINUTE_MS,
    gcTime: ONE_MINUTE_MS,
  });

/** What the operator says of the traveller's ride; null between rides. `useRide` tells it also while nobody answers. */
export function useActiveShmoBookingQuery() {
  const { userId } = useAuthContext();
  const { isShmoDeepIntegrationEnabled } = useFeatureTogglesContext();
  const { language } = useTranslation();
  return useQuery({
    ...getActiveShmoBookingOptions(language, userId),
    enabled: isShmoDeepIntegrationEnabled,
  });
}
