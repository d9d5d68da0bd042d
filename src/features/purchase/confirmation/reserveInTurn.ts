import { isTurnedDown } from '@/core/api/httpErrors';
import { runInQueue } from '@/core/storage/runInQueue';
import type { OfferReservation } from '@/domain/ticketing/offerTypes';
import { runInOneWindow } from '@/platform/runInOneWindow';
import {
  type OrderUnderWay,
  type Purchases,
  forgetOldOrders,
  getOrderId,
  getOrderStatus,
  isKnownToTraveller,
  isSameOrder,
  readOrders,
  storeOrders,
} from './orderUnderWay';
import { settleOrders } from './settleOrders';

/** No reservation overtakes the end of the one before it, not even one in another window. */
const runInTurn = <Result>(task: () => Promise<Result>) =>
  runInQueue(QUEUE, () => runInOneWindow(QUEUE, task));

const QUEUE = 'order under way';

/**
 * Reserves once the orders before can no longer be paid, if it is still wanted then. Resolves to the order that has been
 * paid instead, if any: its ticket is the one that the traveller was about to buy. Fails when nobody can tell.
 */
export const reserveInTurn = (
  userId: string,
  newOrder: OrderUnderWay,
  isWanted: () => boolean,
  reserve: (scaExemption: boolean) => Promise<OfferReservation>,
): Promise<{ reservation?: OfferReservation; paidOrder?: OrderUnderWay }> =>
  runInTurn(async () => {
    const { paidOrder, openOrders, seenOrderIds = [] } = await settleOrders(userId);
    if (paidOrder) return { paidOrder };
    if (!isWanted()) throw new Error('The traveller has left meanwhile');
    // The app may not have heard yet of those that have just been read.
    const order = { ...newOrder, earlierOrderIds: [...newOrder.earlierOrderIds, ...seenOrderIds] };
    await storeOrders(userId, [...openOrders, order]);
    try {
      // While another order may yet be charged, nothing is before the traveller has agreed on a page.
      const reservation = await reserve(openOrders.length === 0);
      await storeOrders(userId, [...openOrders, { ...order, reservation }]);
      return { reservation };
    } catch (failure) {
      if (isTurnedDown(failure)) await storeOrders(userId, openOrders);
      throw failure;
    }
  });

const listeners = new Set<() => void>();

/** Calls back each time that orders were to be cancelled: it may have failed. Returns a function that stops it. */
export function followCancellations(onCancel: () => void) {
  listeners.add(onCancel);
  return () => void listeners.delete(onCancel);
}

/**
 * Gives up what the traveller leaves, also an order whose reservation is yet to be answered. One that has been paid by
 * then stays on the phone until they know.
 */
export const cancelOrders = (userId: string) =>
  runInTurn(() => settleOrders(userId)).finally(() => listeners.forEach((onCancel) => onCancel()));

/**
 * Ends an order without an answer as soon as it turns up. When it is paid, the one in its place is given up. Orders that
 * are over are forgotten. Fails when nobody can tell, or cancel.
 */
export const lookAfterOrders = (userId: string, ticketOrderIds: ReadonlySet<unknown>) =>
  runInTurn(async () => {
    // One that has been paid is needed until no other can be.
    await settleOrders(userId, true);
    await forgetOldOrders(userId, ticketOrderIds);
  });

/** An order that has been paid though the traveller thinks otherwise: they have seen a failure, or given it up. */
export const findUnnoticedOrder = (userId: string, purchases: Purchases) =>
  runInTurn(async () =>
    (await readOrders(userId)).find(
      (order) =>
        !isKnownToTraveller(order) && !!getOrderId(order) && getOrderStatus(order, purchases) === 'paid',
    ),
  );

const changeOrders = (userId: string, change: (orders: OrderUnderWay[]) => OrderUnderWay[]) =>
  runInTurn(async () => storeOrders(userId, change(await readOrders(userId))));

/** For an order whose ticket the traveller knows of. */
export const forgetOrderInTurn = (userId: string, order: OrderUnderWay) =>
  changeOrders(userId, (orders) => orders.filter((other) => !isSameOrder(order)(other)));

/** Remembers that the traveller sees among the tickets what becomes of the order. */
export const noteOrderIsShown = (userId: string, order: OrderUnderWay) =>
  changeOrders(userId, (orders) =>
    orders.map((other) => (isSameOrder(order)(other) ? { ...other, isShown: true } : other)),
  );
