import { useEffect, useEffectEvent } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import { beforeUserChange } from '@/platform/userChange';
import { cancelOrders, lookAfterOrders } from './reserveInTurn';

const noop = () => undefined;

/** Sees to it, wherever the traveller is, that no order is paid beside another, or for an account that was left. */
export function useLookAfterOrders() {
  const { userId } = useAuthContext();
  const { reservations, ticketOrderIds } = useTicketingContext();
  const news = reservations.map(({ orderId, paymentStatus }) => `${orderId} ${paymentStatus}`).join();

  const lookAfter = useEffectEvent(async () => {
    if (userId) await lookAfterOrders(userId, ticketOrderIds);
  });
  // When nobody can tell, the next purchase sees to it.
  useEffect(() => void lookAfter().catch(noop), [userId, news, ticketOrderIds.size]);

  const leave = useEffectEvent(async () => {
    if (userId) await cancelOrders(userId);
  });
  useEffect(() => beforeUserChange(() => leave()), []);
}
