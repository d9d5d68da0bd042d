import { type QueryClient, useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { isRefusal } from '@/core/api/httpErrors';
import { useAuthContext } from '@/core/auth/AuthContext';
import { getServerNow } from '@/core/time/serverTime';
import { type Language, useTranslation } from '@/core/translations/commons';
import { keepBooking, readActiveBookingNow, watchTraveller } from '@/domain/mobility/bookingCache';
import { initShmoOneStopBooking } from '@/domain/mobility/mobilityApi';
import { changeRide } from '@/domain/mobility/rideMemory';
import type { InitShmoOneStopBookingBody } from '@/domain/mobility/types';
import { getActiveShmoBookingQueryKey } from '@/domain/mobility/useActiveShmoBookingQuery';

const mutationKey = ['initShmoOneStopBooking'];

/**
 * Starts a trip, one at a time for the whole app: the sheet of another scooter may be opened meanwhile. The map
 * shows the trip as soon as it is the active one.
 */
export function useInitShmoOneStopBookingMutation() {
  const queryClient = useQueryClient();
  const { userId } = useAuthContext();
  const { language } = useTranslation();
  const { mutate, error } = useMutation({
    mutationKey,
    mutationFn: (body: InitShmoOneStopBookingBody) => startTrip(queryClient, body, language, userId),
  });
  return {
    error,
    isStarting: useIsMutating({ mutationKey }) > 0,
    start: (body: InitShmoOneStopBookingBody) => {
      if (queryClient.isMutating({ mutationKey }) === 0) mutate(body);
    },
  };
}

async function startTrip(
  queryClient: QueryClient,
  body: InitShmoOneStopBookingBody,
  language: Language,
  userId?: string,
) {
  const isSameTraveller = watchTraveller();
  // A trip that nobody could see may run already, and must not get company.
  if (
    !isKnownToBeFree(queryClient, language, userId) &&
    (await readActiveBookingNow(queryClient, language, userId))
  ) {
    return;
  }
  const start = { askedAt: getServerNow(), operatorId: body.operatorId, vehicleId: body.assetId };
  const earlier = await changeRide(queryClient, userId, () => start);
  try {
    await keepBooking(queryClient, await initShmoOneStopBooking(body, language), language, userId);
  } catch (failure) {
    // The answer may have been lost after the scooter was unlocked.
    const active = isSameTraveller()
      ? await readActiveBookingNow(queryClient, language, userId).catch(() => null)
      : null;
    if (active) return;
    if (isRefusal(failure)) await changeRide(queryClient, userId, () => earlier);
    throw failure;
  }
}

function isKnownToBeFree(queryClient: QueryClient, language: Language, userId?: string) {
  const read = queryClient.getQueryState(getActiveShmoBookingQueryKey(language, userId));
  return read?.status === 'success' && read.data === null && read.fetchFailureCount === 0;
}
