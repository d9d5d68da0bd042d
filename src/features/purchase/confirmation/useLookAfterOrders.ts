import { useEffect, useEffectEvent } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { navigationRef } from '@/core/navigation/openRoute';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import { beforeUserChange } from '@/platform/userChange';
import { cancelOrders, findUnnoticedOrder, lookAfterOrders } from './reserveInTurn';
import { useShowOrder } from './useShowOrder';

const RETRY_MS = 10 * ONE_SECOND_MS;

/**
 * Sees to it, wherever the traveller is, that no order is paid beside another, for an account that was left, or without
 * their knowledge.
 */
export function useLookAfterOrders() {
  const { userId } = useAuthContext();
  const purchases = useTicketingContext();
  const { reservations, ticketOrderIds } = purchases;
  const showOrder = useShowOrder();
  const news = reservations.map(({ orderId, paymentStatus }) => `${orderId} ${paymentStatus}`).join();

  const lookAfter = useEffectEvent(async () => {
    if (!userId) return;
    await lookAfterOrders(userId, ticketOrderIds);
    // A confirmation that is open has led there already.
    const unnoticedOrder = await findUnnoticedOrder(userId, purchases);
    if (!unnoticedOrder) return;
    // Whoever shows a ticket to an inspector by now, or ends a ride, is led there when they are done.
    const [tabs, ...above] = navigationRef.getRootState()?.routes ?? [];
    const isFree = above.every(({ name }) => name.startsWith('Root_Purchase'));
    if (tabs?.name !== 'Root_TabNavigatorStack' || !isFree) throw new Error('The tickets can’t be shown yet');
    showOrder(unnoticedOrder);
  });
  useEffect(() => {
    let isLatest = true;
    const look = () => lookAfter().catch(() => setTimeout(() => isLatest && look(), RETRY_MS));
    void look();
    return () => void (isLatest = false);
  }, [userId, news, ticketOrderIds.size]);

  const leave = useEffectEvent(async () => {
    if (userId) await cancelOrders(userId);
  });
  useEffect(() => beforeUserChange(() => leave()), []);
}
