import { type QueryClient, useIsMutating, useQueryClient } from '@tanstack/react-query';
import { isTurnedDown } from '@/core/api/httpErrors';
import { useSingleMutation } from '@/core/api/useSingleMutation';
import { useAuthContext } from '@/core/auth/AuthContext';
import { getServerNow } from '@/core/time/serverTime';
import { type Language, useTranslation } from '@/core/translations/commons';
import { keepBooking, readActiveBookingNow, watchTraveller } from '@/domain/mobility/bookingCache';
import { initShmoOneStopBooking } from '@/domain/mobility/mobilityApi';
import { isOver } from '@/domain/mobility/ride';
import { changeRide, getRememberedRideOptions } from '@/domain/mobility/rideMemory';
import type { InitShmoOneStopBookingBody } from '@/domain/mobility/types';
import { getActiveShmoBookingQueryKey } from '@/domain/mobility/useActiveShmoBookingQuery';
import { useShowTripEnd } from '../trip/useShowTripEnd';

const mutationKey = ['initShmoOneStopBooking'];

/**
 * Starts a trip, one at a time for the whole app: the sheet of another scooter may be opened meanwhile. The map
 * shows the trip as soon as it is the active one.
 */
export function useInitShmoOneStopBookingMutation() {
  const queryClient = useQueryClient();
  const { userId } = useAuthContext();
  const { language } = useTranslation();
  const showTripEnd = useShowTripEnd();
  const { mutate, error } = useSingleMutation({
    mutationKey,
    mutationFn: (body: InitShmoOneStopBookingBody) => startTrip(queryClient, body, language, userId),
  });
  return {
    error,
    isStarting: useIsMutating({ mutationKey }) > 0,
    start: (body: InitShmoOneStopBookingBody) =>
      mutate(body, { onSuccess: (booking) => booking && isOver(booking) && showTripEnd(booking) }),
  };
}

/** Resolves to what the operator has answered, but to nothing for somebody else who uses the app by then. */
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
    return undefined;
  }
  const start = { askedAt: getServerNow(), operatorId: body.operatorId, vehicleId: body.assetId };
  const earlier = await changeRide(queryClient, userId, () => start);
  /** An earlier one may still begin, and a trip that the operator has told of meanwhile runs. */
  const forgetStart = () =>
    changeRide(queryClient, userId, (ride) => (ride && 'booking' in ride ? ride : earlier));
  try {
    const booking = await initShmoOneStopBooking(body, language);
    await keepBooking(queryClient, booking, language, userId);
    if (isOver(booking)) await forgetStart();
    return isSameTraveller() ? booking : undefined;
  } catch (failure) {
    // The answer may have been lost after the scooter was unlocked.
    const active = isSameTraveller()
      ? await readActiveBookingNow(queryClient, language, userId).catch(() => null)
      : null;
    if (active) return undefined;
    if (isTurnedDown(failure)) await forgetStart();
    throw failure;
  }
}

function isKnownToBeFree(queryClient: QueryClient, language: Language, userId?: string) {
  const read = queryClient.getQueryState(getActiveShmoBookingQueryKey(language, userId));
  const isFree = read?.status === 'success' && read.data === null && read.fetchStatus === 'idle';
  return isFree && !queryClient.getQueryData(getRememberedRideOptions(userId ?? '').queryKey);
}
