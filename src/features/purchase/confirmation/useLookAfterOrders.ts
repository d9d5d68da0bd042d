import { useEffect, useEffectEvent } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import { beforeUserChange } from '@/platform/userChange';
import { cancelOrders, lookAfterOrders } from './reserveInTurn';

const RETRY_MS = 10 * ONE_SECOND_MS;

/** Sees to it, wherever the traveller is, that no order is paid beside another, or for an account that was left. */
export function useLookAfterOrders() {
  const { userId } = useAuthContext();
  const { reservations, ticketOrderIds } = useTicketingContext();
  const news = reservations.map(({ orderId, paymentStatus }) => `${orderId} ${paymentStatus}`).join();

  const lookAfter = useEffectEvent(async () => {
    if (userId) await lookAfterOrders(userId, ticketOrderIds);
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
