import { useEffect, useEffectEvent, useState } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import { type OrderUnderWay, getOrderStatus, isKnownToTraveller, readOrder } from './orderUnderWay';
import { forgetOrderInTurn } from './reserveInTurn';

/**
 * The order that this screen waits for. At first it is the one that the traveller has left behind, if any. One that is
 * known to have been paid is over, and the next purchase has nothing to do with it.
 */
export function useWatchedOrder() {
  const { userId } = useAuthContext();
  const { isLoadingFareContracts, ...purchases } = useTicketingContext();
  const [order, setOrder] = useState<OrderUnderWay>();

  const takeUp = useEffectEvent((leftBehind: OrderUnderWay | undefined) => {
    if (!userId || !leftBehind) return;
    const isOver = getOrderStatus(leftBehind, purchases) === 'paid' && isKnownToTraveller(leftBehind);
    if (isOver) void forgetOrderInTurn(userId);
    else setOrder((own) => own ?? leftBehind);
  });

  useEffect(() => {
    if (userId && !isLoadingFareContracts) void readOrder(userId).then((leftBehind) => takeUp(leftBehind));
  }, [userId, isLoadingFareContracts]);

  return { order, setOrder, orderStatus: order && getOrderStatus(order, purchases) };
}
