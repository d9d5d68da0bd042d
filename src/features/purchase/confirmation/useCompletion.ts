import { useEffect, useEffectEvent } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { openRoute } from '@/core/navigation/openRoute';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useDoOnceWhen } from '@/core/utils/useDoOnceWhen';
import { saveLastUsedRecurringPaymentOrType } from '@/domain/payment/savedPaymentMethods';
import type { OfferReservation } from '@/domain/ticketing/offerTypes';
import { closeInAppBrowser } from '@/platform/inAppBrowser';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import type { OrderStatus, OrderUnderWay } from './orderUnderWay';
import { noteOrderIsShown } from './reserveInTurn';
import { usePurchaseCallbackListener } from './usePurchaseCallbackListener';

/** How long a stored card is awaited that is charged without a page. */
const CHARGE_TIMEOUT_MS = 20 * ONE_SECOND_MS;

interface Progress {
  /** The order that the screen waits for. */
  order?: OrderUnderWay;
  orderStatus?: OrderStatus;
  /** What this screen has reserved. */
  reservation?: OfferReservation;
}

/** Leads to the tickets on the first sign that a payment is over. The function that it gives back does so at once. */
export function useCompletion({ order, orderStatus, reservation }: Progress) {
  const { userId } = useAuthContext();
  const { close: closeSheet } = useBottomSheetContext();
  const isBeingCharged = !!reservation && !reservation.url;

  function complete({ paymentMethod, reservation: reserved }: OrderUnderWay) {
    void saveLastUsedRecurringPaymentOrType(
      userId,
      paymentMethod.paymentType,
      // The ticket may be here before the answer.
      reserved?.recurring_payment_id ?? paymentMethod.recurringCard?.id,
    );
    if (userId) void noteOrderIsShown(userId);
    closeInAppBrowser();
    closeSheet();
    openRoute('TicketTabNav_AvailableFareContractsTabScreen');
  }
  const completeOrder = () => order && complete(order);

  // There the traveller sees what becomes of a charge that needs no page.
  useDoOnceWhen(completeOrder, orderStatus === 'paid' || (isBeingCharged && orderStatus === 'listed'));

  const stopWaiting = useEffectEvent(completeOrder);
  useEffect(() => {
    if (!isBeingCharged) return;
    const timer = setTimeout(() => stopWaiting(), CHARGE_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isBeingCharged]);

  usePurchaseCallbackListener(() => {
    // The link of another purchase may come late, or twice.
    if (reservation) completeOrder();
  });

  return complete;
}
