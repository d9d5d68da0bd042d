import { type QueryClient, useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { useAuthContext } from '@/core/auth/AuthContext';
import { type Language, useTranslation } from '@/core/translations/commons';
import { keepBooking, readBookingNow, watchTraveller } from '@/domain/mobility/bookingCache';
import { ShmoBookingEventType } from '@/domain/mobility/enums';
import { sendShmoBookingEvent } from '@/domain/mobility/mobilityApi';
import { isOver, mayEndWithPhoto } from '@/domain/mobility/ride';
import type { SendShmoBookingEventBody, ShmoBooking } from '@/domain/mobility/types';

interface TripEvent {
  bookingId: string;
  /** Without one, the operator is only asked what the trip has come to. */
  shmoBookingEvent?: SendShmoBookingEventBody;
}

const mutationKey = ['sendShmoBookingEvent'];

/**
 * Takes a trip towards its end, one step at a time. What the operator says it has come to is the result, but none for
 * somebody else who uses the app by then.
 */
export function useSendShmoBookingEventMutation() {
  const queryClient = useQueryClient();
  const { userId } = useAuthContext();
  const { language } = useTranslation();
  const { mutateAsync, error } = useMutation({
    mutationKey,
    mutationFn: (event: TripEvent) => sendEvent(queryClient, event, language, userId),
  });
  return { error, sendEvent: mutateAsync, isSending: useIsMutating({ mutationKey }) > 0 };
}

async function sendEvent(
  queryClient: QueryClient,
  { bookingId, shmoBookingEvent }: TripEvent,
  language: Language,
  userId?: string,
) {
  const isSameTraveller = watchTraveller();
  const readNow = () => readBookingNow(queryClient, bookingId, language, userId);
  const send = (event: SendShmoBookingEventBody) =>
    sendShmoBookingEvent(bookingId, event, language).catch(async (failure) => {
      // The answer may have been lost after the operator did what was asked.
      const latest = isSameTraveller() ? await readNow().catch(() => undefined) : undefined;
      if (latest && hasTakenPlace(event, latest)) return latest;
      if (isSameTraveller()) throw failure;
      return undefined;
    });
  const booking = await (shmoBookingEvent ? send(shmoBookingEvent) : readNow());
  if (booking) await keepBooking(queryClient, booking, language, userId);
  return isSameTraveller() ? booking : undefined;
}

const hasTakenPlace = ({ event }: SendShmoBookingEventBody, booking: ShmoBooking) =>
  isOver(booking) || (event === ShmoBookingEventType.START_FINISHING && mayEndWithPhoto(booking));
