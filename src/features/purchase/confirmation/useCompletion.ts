import { useEffect, useEffectEvent } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { openRoute } from '@/core/navigation/openRoute';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useDoOnceWhen } from '@/core/utils/useDoOnceWhen';
import { saveLastUsedRecurringPaymentOrType } from '@/domain/payment/savedPaymentMethods';
import type { OfferReservation } from '@/domain/ticketing/offerTypes';
import { closeInAppBrowser } from '@/platform/inAppBrowser';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import type { OrderUnderWay } from './orderUnderWay';
import { noteOrderIsShown } from './reserveInTurn';
import { usePurchaseCallbackListener } from './usePurchaseCallbackListener';
import type { WatchedOrders } from './useWatchedOrders';

/** How long a stored card is awaited that is charged without a page. */
const CHARGE_TIMEOUT_MS = 20 * ONE_SECOND_MS;

interface Progress extends Omit<WatchedOrders, 'watch'> {
  /** What this screen has reserved. */
  reservation?: OfferReservation;
}

/** Leads to the tickets on the first sign that a payment is over. The function that it gives back does so at once. */
export function useCompletion({ newestOrder, isNewestListed, paidOrder, reservation }: Progress) {
  const { userId } = useAuthContext();
  const { close: closeSheet } = useBottomSheetContext();
  const isBeingCharged = !!reservation && !reservation.url;

  function complete(order: OrderUnderWay) {
    const { paymentMethod, reservation: reserved } = order;
    void saveLastUsedRecurringPaymentOrType(
      userId,
      paymentMethod.paymentType,
      // The ticket may be here before the answer.
      reserved?.recurring_payment_id ?? paymentMethod.recurringCard?.id,
    );
    if (userId) void noteOrderIsShown(userId, order);
    closeInAppBrowser();
    closeSheet();
    openRoute('TicketTabNav_AvailableFareContractsTabScreen');
  }
  const completeNewest = () => newestOrder && complete(newestOrder);

  useDoOnceWhen(() => paidOrder && complete(paidOrder), !!paidOrder);
  // There the traveller sees what becomes of a charge that needs no page.
  useDoOnceWhen(completeNewest, isBeingCharged && isNewestListed);

  const stopWaiting = useEffectEvent(completeNewest);
  useEffect(() => {
    if (!isBeingCharged) return;
    const timer = setTimeout(() => stopWaiting(), CHARGE_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isBeingCharged]);

  usePurchaseCallbackListener(() => {
    // The link of another purchase may come late, or twice.
    if (reservation) completeNewest();
  });

  return complete;
}
