import { useEffect, useEffectEvent } from 'react';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useDoOnceWhen } from '@/core/utils/useDoOnceWhen';
import type { OfferReservation } from '@/domain/ticketing/offerTypes';
import { usePurchaseCallbackListener } from './usePurchaseCallbackListener';
import { useShowOrder } from './useShowOrder';
import type { WatchedOrders } from './useWatchedOrders';

/** How long a stored card is awaited that is charged without a page. */
const CHARGE_TIMEOUT_MS = 20 * ONE_SECOND_MS;

interface Progress extends Omit<WatchedOrders, 'watch'> {
  /** What this screen has reserved. */
  reservation?: OfferReservation;
}

/** Leads to the tickets on the first sign that a payment is over. The function that it gives back does so at once. */
export function useCompletion({ newestOrder, isNewestListed, paidOrder, reservation }: Progress) {
  const complete = useShowOrder();
  const isBeingCharged = !!reservation && !reservation.url;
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
