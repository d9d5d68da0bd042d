import { useQuery } from '@tanstack/react-query';
import { z } from 'zod';
import { client } from '@/core/api/client';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { useTranslation } from '@/core/translations/commons';
import { ONE_MINUTE_MS } from '@/core/utils/timeConstants';
import { ShmoBookingState } from './enums';

const ActiveBooking = z.object({ bookingId: z.uuid(), state: z.enum(ShmoBookingState) }).nullable();

/** The scooter ride that the traveller is on; null between rides. */
export function useActiveShmoBookingQuery() {
  const { isShmoDeepIntegrationEnabled } = useFeatureTogglesContext();
  const { language } = useTranslation();
  return useQuery({
    queryKey: ['GET_ACTIVE_SHMO_BOOKING_QUERY_KEY', language],
    queryFn: async ({ signal }) => {
      const { data } = await client.get('/mobility/v1/bookings/active', {
        authWithIdToken: true,
        headers: { 'Accept-Language': language },
        signal,
      });
      return ActiveBooking.parse(data);
    },
    enabled: isShmoDeepIntegrationEnabled,
    staleTime: ONE_MINUTE_MS,
    gcTime: ONE_MINUTE_MS,
  });
}
