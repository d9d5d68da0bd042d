import {
  type QueryClient,
  useIsMutating,
  useMutation,
  useMutationState,
  useQueryClient,
} from '@tanstack/react-query';
import { type Language, useTranslation } from '@/core/translations/commons';
import { keepBooking, readActiveBookingNow } from '@/domain/mobility/bookingCache';
import { initShmoOneStopBooking } from '@/domain/mobility/mobilityApi';
import type { InitShmoOneStopBookingBody } from '@/domain/mobility/types';
import { getActiveShmoBookingQueryKey } from '@/domain/mobility/useActiveShmoBookingQuery';

const mutationKey = ['initShmoOneStopBooking'];

/**
 * Starts a trip, one at a time for the whole app: the sheet of another scooter may be opened meanwhile. The map
 * shows the trip as soon as it is the active one.
 */
export function useInitShmoOneStopBookingMutation() {
  const queryClient = useQueryClient();
  const { language } = useTranslation();
  const { mutate, error } = useMutation({
    mutationKey,
    mutationFn: (body: InitShmoOneStopBookingBody) => startTrip(queryClient, body, language),
  });
  return {
    error,
    isStarting: useIsMutating({ mutationKey }) > 0,
    start: (body: InitShmoOneStopBookingBody) => {
      if (queryClient.isMutating({ mutationKey }) === 0) mutate(body);
    },
  };
}

/** Whether a trip was asked for lately without an answer that it has begun. It may still begin. */
export const useMayTripBegin = () =>
  useMutationState({
    filters: { mutationKey, predicate: ({ state }) => state.status !== 'success' },
    select: ({ state }) => state.status,
  }).length > 0;

async function startTrip(queryClient: QueryClient, body: InitShmoOneStopBookingBody, language: Language) {
  // A trip that nobody could see may run already, and must not get company.
  if (!isKnownToBeFree(queryClient, language) && (await readActiveBookingNow(queryClient, language))) return;
  try {
    await keepBooking(queryClient, await initShmoOneStopBooking(body, language), language);
  } catch (failure) {
    // The answer may have been lost after the scooter was unlocked.
    const active = await readActiveBookingNow(queryClient, language).catch(() => null);
    if (!active) throw failure;
  }
}

function isKnownToBeFree(queryClient: QueryClient, language: Language) {
  const read = queryClient.getQueryState(getActiveShmoBookingQueryKey(language));
  return read?.status === 'success' && read.data === null && read.fetchFailureCount === 0;
}
