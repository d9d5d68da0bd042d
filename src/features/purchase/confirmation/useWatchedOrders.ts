import { useEffect, useEffectEvent, useState } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import {
  type OrderUnderWay,
  getOrderStatus,
  isKnownToTraveller,
  isSameOrder,
  keepApart,
  readOrders,
} from './orderUnderWay';
import { forgetOrderInTurn } from './reserveInTurn';

export type WatchedOrders = ReturnType<typeof useWatchedOrders>;

/**
 * The orders that this screen waits for, the newest first. At first they are those that the traveller has left behind,
 * if any. One that is known to have been paid is over, and the next purchase has nothing to do with it.
 */
export function useWatchedOrders() {
  const { userId } = useAuthContext();
  const { isLoadingFareContracts, ...purchases } = useTicketingContext();
  const [orders, setOrders] = useState<OrderUnderWay[]>([]);

  const takeUp = useEffectEvent((leftBehind: OrderUnderWay[]) => {
    const isOver = (order: OrderUnderWay) =>
      getOrderStatus(order, purchases) === 'paid' && isKnownToTraveller(order);
    if (userId) leftBehind.filter(isOver).forEach((order) => void forgetOrderInTurn(userId, order));
    const open = leftBehind.filter((order) => !isOver(order)).reverse();
    setOrders((own) => [...own, ...open.filter((order) => !own.some(isSameOrder(order)))]);
  });

  useEffect(() => {
    if (userId && !isLoadingFareContracts) void readOrders(userId).then((leftBehind) => takeUp(leftBehind));
  }, [userId, isLoadingFareContracts]);

  const [newestOrder] = orders;
  return {
    newestOrder,
    isNewestListed: !!newestOrder && getOrderStatus(newestOrder, purchases) === 'listed',
    /** Of several without an answer it is the one that was begun first, as when they are settled. */
    paidOrder: orders.findLast((order) => getOrderStatus(order, purchases) === 'paid'),
    /** Puts in an order, or what is known of it by now. */
    watch: (order: OrderUnderWay) =>
      setOrders((held) => keepApart([order, ...held.filter((other) => !isSameOrder(order)(other))])),
  };
}
