import { useEffect, useEffectEvent, useState } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import { type OrderUnderWay, getOrderStatus, readOrder } from './orderUnderWay';
import { forgetOrderInTurn } from './reserveInTurn';

/**
 * The order that this screen waits for. At first it is the one that the traveller has left behind, if any; one that
 * has been paid meanwhile is over, and the next purchase has nothing to do with it.
 */
export function useWatchedOrder() {
  const { userId } = useAuthContext();
  const purchases = useTicketingContext();
  const [order, setOrder] = useState<OrderUnderWay>();

  const takeUp = useEffectEvent((leftBehind: OrderUnderWay | undefined) => {
    if (!userId || !leftBehind) return;
    if (getOrderStatus(leftBehind, purchases) === 'paid') void forgetOrderInTurn(userId);
    else setOrder((own) => own ?? leftBehind);
  });

  useEffect(() => {
    if (userId) void readOrder(userId).then((leftBehind) => takeUp(leftBehind));
  }, [userId]);

  return { order, setOrder, orderStatus: order && getOrderStatus(order, purchases) };
}
