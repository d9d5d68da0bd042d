import { isRefusal } from '@/core/api/httpErrors';
import { runInQueue } from '@/core/storage/runInQueue';
import { readReservations } from '@/domain/ticketing/customerDocuments';
import type { OfferReservation } from '@/domain/ticketing/offerTypes';
import { cancelPayment } from '@/domain/ticketing/ticketingApi';
import type { Reservation } from '@/domain/ticketing/types';
import { readDocumentsFromServer } from '@/platform/firebase/documents';
import { closeInAppBrowser } from '@/platform/inAppBrowser';
import { runInOneWindow } from '@/platform/runInOneWindow';
import {
  type OrderUnderWay,
  type Purchases,
  forgetOrder,
  getEarliestCreation,
  isFinished,
  isOfOrder,
  readOrder,
  storeOrder,
} from './orderUnderWay';

/** No reservation overtakes the end of the one before it, not even one in another window. */
const runInTurn = <Result>(task: () => Promise<Result>) =>
  runInQueue(QUEUE, () => runInOneWindow(QUEUE, task));

const QUEUE = 'order under way';

/**
 * Reserves once the order before can no longer be paid. Resolves to nothing when that one has been paid: its ticket
 * is the one that the traveller was about to buy. Fails when nobody can tell.
 */
export const reserveInTurn = (
  userId: string,
  order: OrderUnderWay,
  reserve: () => Promise<OfferReservation>,
): Promise<OfferReservation | undefined> =>
  runInTurn(async () => {
    const earlierOrder = await readOrder(userId);
    if (earlierOrder && (await isPaidOrElseCancel(userId, earlierOrder))) return undefined;
    await storeOrder(userId, order);
    const reservation = await reserve();
    await storeOrder(userId, { ...order, reservation });
    return reservation;
  });

/**
 * Gives up the order that the traveller leaves, also one whose reservation is yet to be answered. Resolves to the order
 * when it is too late for that: it has been paid.
 */
export const cancelOrder = (userId: string): Promise<OrderUnderWay | undefined> =>
  runInTurn(async () => {
    const order = await readOrder(userId);
    if (!order || (await isPaidOrElseCancel(userId, order))) return order;
    await forgetOrder(userId);
    return undefined;
  });

/** For an order whose ticket the traveller knows of. */
export const forgetOrderInTurn = (userId: string) => runInTurn(() => forgetOrder(userId));

/** The phone keeps nothing of an order that is over. */
export const forgetFinishedOrder = (userId: string, tickets: Omit<Purchases, 'reservations'>) =>
  runInTurn(async () => {
    const order = await readOrder(userId, Infinity);
    if (order && isFinished(order, tickets)) await forgetOrder(userId);
  });

/** Remembers that the traveller sees among the tickets what becomes of the order. */
export const noteOrderIsShown = (userId: string) =>
  runInTurn(async () => {
    const order = await readOrder(userId);
    if (order) await storeOrder(userId, { ...order, isShown: true });
  });

type Payment = Pick<Reservation, 'paymentId' | 'transactionId'>;

async function isPaidOrElseCancel(userId: string, order: OrderUnderWay) {
  const documents = await readDocumentsFromServer(`customers/${userId}/reservations`, {
    isAfter: { created: getEarliestCreation(order) },
  });
  const payments = readReservations(documents).filter(isOfOrder(order));
  if (payments.some(({ paymentStatus }) => paymentStatus === 'CAPTURE')) return true;
  const openPayment =
    payments.length > 0
      ? payments.find(({ paymentStatus = '' }) => !OVER.includes(paymentStatus))
      : // The server may not have written it down yet.
        toPayment(order);
  return !!openPayment && isCancelRefused(openPayment);
}

const OVER = ['REJECT', 'CANCEL', 'CREDIT'];

const toPayment = ({ reservation }: OrderUnderWay): Payment | undefined =>
  reservation && { paymentId: reservation.payment_id, transactionId: reservation.transaction_id };

/** What has been paid can't be cancelled. */
async function isCancelRefused({ paymentId, transactionId }: Payment) {
  if (!paymentId || !transactionId) throw new Error('The operator has not told which payment is open');
  closeInAppBrowser();
  try {
    await cancelPayment(paymentId, transactionId);
    return false;
  } catch (failure) {
    if (isRefusal(failure)) return true;
    throw failure;
  }
}
