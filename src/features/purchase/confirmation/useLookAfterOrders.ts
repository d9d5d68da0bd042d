import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { ONE_MINUTE_MS, ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import { beforeUserChange } from '@/platform/userChange';
import type { OrderUnderWay } from './orderUnderWay';
import { cancelOrders, findUnnoticedOrder, followCancellations, lookAfterOrders } from './reserveInTurn';
import { useShowOrderWhenFree } from './useShowOrderWhenFree';

/** Each failure makes the next try wait twice as long. They end when the order's hour is over. */
const getPause = (failures: number) => Math.min(5 * 2 ** failures * ONE_SECOND_MS, 5 * ONE_MINUTE_MS);

/**
 * Sees to it, wherever the traveller is, that no order is paid beside another, for an account that was left, or without
 * their knowledge.
 */
export function useLookAfterOrders() {
  const { userId } = useAuthContext();
  const purchases = useTicketingContext();
  const { reservations, ticketOrderIds } = purchases;
  const news = reservations.map(({ orderId, paymentStatus }) => `${orderId} ${paymentStatus}`).join();
  const [cancellations, countCancellation] = useReducer((count: number) => count + 1, 0);
  useEffect(() => followCancellations(countCancellation), []);

  const [unnoticedOrder, setUnnoticedOrder] = useState<OrderUnderWay>();
  useShowOrderWhenFree(unnoticedOrder, () => setUnnoticedOrder(undefined));

  /** Resolves to whether nothing is left to do for now. */
  const lookAfter = useEffectEvent(async () => {
    if (!userId) return true;
    return lookAfterOrders(userId, ticketOrderIds).then(
      () => true,
      () => false,
    );
  });
  const findUnnoticed = useEffectEvent(async () => userId && findUnnoticedOrder(userId, purchases));

  useEffect(() => {
    let isLatest = true;
    let failures = 0;
    async function look() {
      const isDone = await lookAfter();
      // A confirmation that is open has led there already.
      const order = await findUnnoticed();
      if (!isLatest) return;
      setUnnoticedOrder(order || undefined);
      if (!isDone) setTimeout(() => isLatest && look(), getPause(++failures));
    }
    void look();
    return () => {
      isLatest = false;
      setUnnoticedOrder(undefined);
    };
  }, [userId, news, ticketOrderIds.size, cancellations]);

  const leave = useEffectEvent(async () => {
    if (userId) await cancelOrders(userId);
  });
  useEffect(() => beforeUserChange(() => leave()), []);
}
