import { isRefusal } from '@/core/api/httpErrors';
import { getOperatorTime } from '@/core/api/operatorTime';
import { ONE_MINUTE_MS, ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { readReservations } from '@/domain/ticketing/customerDocuments';
import { getPaymentState } from '@/domain/ticketing/getPaymentState';
import { cancelPayment } from '@/domain/ticketing/ticketingApi';
import type { Reservation } from '@/domain/ticketing/types';
import { readDocumentsFromServer } from '@/platform/firebase/documents';
import { closeInAppBrowser } from '@/platform/inAppBrowser';
import {
  type OrderUnderWay,
  getEarliestCreation,
  getOrderId,
  isOfOrder,
  keepApart,
  readOrders,
  storeOrders,
} from './orderUnderWay';

interface SettledOrder {
  order: OrderUnderWay;
  /** An order stays open while it may yet be paid, as far as anybody can tell. */
  state: 'open' | 'paid' | 'over';
  /** Why it could not be cancelled. */
  failure?: unknown;
}

/** It may still be paid without the traveller: nobody has told what became of it, or it can't be cancelled. */
const isUncertain = (order: OrderUnderWay) => !getOrderId(order) || !!order.isStuck || !!order.isGivenUp;

/**
 * The bank may be at work on it. Later an order that nobody can tell of, or cancel, keeps nobody from buying: it is
 * watched, like one without an answer.
 */
const isFresh = ({ begunAt }: OrderUnderWay) => getOperatorTime() - begunAt < 5 * ONE_MINUTE_MS;

/**
 * Finds out what became of the traveller's orders, and cancels those that can still be paid. `onlyUncertain` leaves the
 * others alone, unless an uncertain one turns out to be paid: then nobody needs them.
 */
export async function settleOrders(userId: string, onlyUncertain = false) {
  const orders = await readOrders(userId);
  const uncertain = orders.filter(isUncertain);
  const certain = orders.filter((order) => !isUncertain(order));
  const isNeeded = (onlyUncertain ? uncertain : orders).length > 0;
  if (!isNeeded) return { openOrders: orders };
  // Noted before anything else: without a network nothing more comes of it for now.
  if (!onlyUncertain) await storeOrders(userId, orders.map(giveUp));

  const isInTheWay = (order: OrderUnderWay) => onlyUncertain || isFresh(order);
  const payments = await readPayments(userId, orders).catch((failure) => {
    if (orders.some(isInTheWay)) throw failure;
  });
  if (!payments) return { openOrders: orders.map(giveUp) };

  const first = await endOrders(userId, uncertain, payments);
  const isRestLeftAlone = onlyUncertain && !first.some(({ state }) => state === 'paid');
  const rest = isRestLeftAlone
    ? certain.map((order): SettledOrder => ({ order, state: 'open' }))
    : await endOrders(userId, certain, payments);
  const settled = [...first, ...rest];
  const toKeep = keepApart(settled.map(({ order }) => (onlyUncertain ? order : giveUp(order))));
  await storeOrders(
    userId,
    toKeep.filter((_, index) => settled[index]?.state !== 'over'),
  );

  const paidOrder = settled.find(({ state }) => state === 'paid')?.order;
  const failed = settled.find(({ order, failure }) => failure && isInTheWay(order));
  if (failed && (onlyUncertain || !paidOrder)) throw failed.failure;
  return {
    paidOrder,
    openOrders: toKeep.filter((_, index) => settled[index]?.state === 'open'),
    seenOrderIds: payments.map(({ orderId }) => orderId),
  };
}

async function endOrders(userId: string, orders: OrderUnderWay[], payments: Reservation[]) {
  const settled: SettledOrder[] = [];
  let unclaimed = payments;
  for (const order of orders) {
    const payment = unclaimed.find(isPaymentOf(order));
    unclaimed = unclaimed.filter((other) => other !== payment);
    settled.push(await endOrder(userId, payment ? { ...order, orderId: payment.orderId } : order, payment));
  }
  return settled;
}

const readPayments = async (userId: string, orders: OrderUnderWay[]) =>
  readReservations(
    await readDocumentsFromServer(`customers/${userId}/reservations`, {
      isAfter: { created: getEarliestCreation(orders) },
    }),
  );

const isPaymentOf = (order: OrderUnderWay) => (payment: Reservation) =>
  isOfOrder(order)(payment) && (!!getOrderId(order) || isTelling(order, payment));

/** One that came to nothing may be from before: then it says nothing of an order without an answer. */
function isTelling({ begunAt }: OrderUnderWay, payment: Reservation) {
  const state = getPaymentState(payment);
  return state === 'refused' ? payment.created.getTime() >= begunAt : state !== 'given up';
}

type Payment = Pick<Reservation, 'paymentId' | 'transactionId'>;

async function endOrder(userId: string, order: OrderUnderWay, payment?: Reservation): Promise<SettledOrder> {
  const state = payment ? getPaymentState(payment) : 'open';
  if (state !== 'open') return { order, state: state === 'paid' ? 'paid' : 'over' };
  // The server may not have written it down yet.
  const openPayment = payment ?? toPayment(order);
  if (!openPayment || order.isStuck) return { order, state };
  try {
    // The first time it is the page of this order that is open, if any.
    if (order.reservation?.url && !order.isGivenUp) closeInAppBrowser();
    const isCancelled = await cancel(openPayment);
    return isCancelled ? { order, state: 'over' } : await waitForPayment(userId, order);
  } catch (failure) {
    return { order: giveUp(order), state, failure };
  }
}

const giveUp = (order: OrderUnderWay): OrderUnderWay => ({ ...order, isGivenUp: true });

const toPayment = ({ reservation }: OrderUnderWay): Payment | undefined =>
  reservation && { paymentId: reservation.payment_id, transactionId: reservation.transaction_id };

async function cancel({ paymentId, transactionId }: Payment) {
  if (!paymentId || !transactionId) throw new Error('The operator has not told which payment is open');
  try {
    await cancelPayment(paymentId, transactionId);
    return true;
  } catch (failure) {
    if (isRefusal(failure)) return false;
    throw failure;
  }
}

const PATIENCE_SECONDS = 5;

/** What can't be cancelled has most likely been paid, and soon the record says so. */
async function waitForPayment(userId: string, order: OrderUnderWay): Promise<SettledOrder> {
  for (let second = 0; second <= PATIENCE_SECONDS; second++) {
    if (second > 0) await new Promise((resolve) => setTimeout(resolve, ONE_SECOND_MS));
    const payment = (await readPayments(userId, [order])).find(isOfOrder(order));
    if (payment && getPaymentState(payment) !== 'open') return endOrder(userId, order, payment);
  }
  return { order: { ...order, isStuck: true }, state: 'open' };
}
