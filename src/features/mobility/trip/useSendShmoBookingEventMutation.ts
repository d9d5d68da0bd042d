import { type QueryClient, useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { type Language, useTranslation } from '@/core/translations/commons';
import { isOver, keepBooking, readBookingNow } from '@/domain/mobility/bookingCache';
import { ShmoBookingEventType, ShmoBookingState } from '@/domain/mobility/enums';
import { sendShmoBookingEvent } from '@/domain/mobility/mobilityApi';
import type { SendShmoBookingEventBody, ShmoBooking } from '@/domain/mobility/types';

interface TripEvent {
  bookingId: string;
  shmoBookingEvent: SendShmoBookingEventBody;
}

const mutationKey = ['sendShmoBookingEvent'];

/** Takes a trip towards its end, one step at a time. What the operator says it has come to is the result. */
export function useSendShmoBookingEventMutation() {
  const queryClient = useQueryClient();
  const { language } = useTranslation();
  const { mutateAsync, error } = useMutation({
    mutationKey,
    mutationFn: (event: TripEvent) => sendEvent(queryClient, event, language),
  });
  return { error, sendEvent: mutateAsync, isSending: useIsMutating({ mutationKey }) > 0 };
}

async function sendEvent(
  queryClient: QueryClient,
  { bookingId, shmoBookingEvent }: TripEvent,
  language: Language,
) {
  const booking = await sendShmoBookingEvent(bookingId, shmoBookingEvent, language).catch(async (failure) => {
    // The answer may have been lost after the operator did what was asked.
    const latest = await readBookingNow(queryClient, bookingId, language).catch(() => undefined);
    if (latest && hasTakenPlace(shmoBookingEvent, latest)) return latest;
    throw failure;
  });
  await keepBooking(queryClient, booking, language);
  return booking;
}

const hasTakenPlace = ({ event }: SendShmoBookingEventBody, booking: ShmoBooking) =>
  isOver(booking) ||
  (event === ShmoBookingEventType.START_FINISHING && booking.state === ShmoBookingState.FINISHING);
