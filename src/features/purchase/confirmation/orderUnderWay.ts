import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { readStored } from '@/core/storage/readStored';
import { storage } from '@/core/storage/storage';
import { ONE_HOUR_MS, ONE_MINUTE_MS } from '@/core/utils/timeConstants';
import { getServerNow } from '@/domain/mobile-token/serverTime';
import type { SavedPaymentMethod } from '@/domain/payment/types';
import type { OfferReservation } from '@/domain/ticketing/offerTypes';
import { isSentOrReceivedFareContract } from '@/domain/ticketing/ownership';
import type { FareContract, Reservation } from '@/domain/ticketing/types';

/**
 * The purchase that was begun last. The phone keeps it, so that after whatever has happened to the app nobody pays
 * twice. After an hour it can no longer be paid.
 */
export interface OrderUnderWay {
  /** In the operator's time. */
  begunAt: number;
  /** Whom the ticket is for. */
  accountId?: string;
  paymentMethod: SavedPaymentMethod;
  /** The order is known by these when the answer to its reservation gets lost. */
  earlierOrderIds: string[];
  /** The answer. */
  reservation?: OfferReservation;
  /** The traveller has been led to the tickets, where it shows what becomes of it. */
  isShown?: boolean;
}

const keyOf = (userId: string) => `@ORV_order_under_way_${userId}`;

export async function readOrder(
  userId: string,
  lifetimeMs = ONE_HOUR_MS,
): Promise<OrderUnderWay | undefined> {
  const { value = 'null' } = await readStored(keyOf(userId));
  try {
    const order: OrderUnderWay | null = JSON.parse(value);
    return order && getServerNow() - order.begunAt < lifetimeMs ? order : undefined;
  } catch (error) {
    notifyBugsnag(error);
    return undefined;
  }
}

export const storeOrder = (userId: string, order: OrderUnderWay) =>
  storage.set(keyOf(userId), JSON.stringify(order));

export const forgetOrder = (userId: string) => storage.remove(keyOf(userId));

/** Whoever pays on a page knows of it. A stored card may be charged after the traveller has seen a failure, or left. */
export const isKnownToTraveller = ({ isShown, reservation }: OrderUnderWay) => isShown || !!reservation?.url;

/** The order was made after this moment, whatever the clocks say. */
export const getEarliestCreation = ({ begunAt }: OrderUnderWay) => new Date(begunAt - 5 * ONE_MINUTE_MS);

type OrderRecord = Pick<Reservation, 'orderId' | 'customerAccountId' | 'created'>;

/** Tells the order's own reservation and ticket from others. */
export const isOfOrder = (order: OrderUnderWay) => {
  const { reservation, accountId, earlierOrderIds } = order;
  return ({ orderId, customerAccountId, created }: OrderRecord) =>
    reservation
      ? orderId === reservation.order_id
      : (!accountId || customerAccountId === accountId) &&
        !earlierOrderIds.includes(orderId) &&
        created > getEarliestCreation(order);
};

export interface Purchases {
  fareContracts: FareContract[];
  sentFareContracts: FareContract[];
  reservations: Reservation[];
}

/** An order is "listed" when the app has heard of it, whatever its state. */
export type OrderStatus = 'paid' | 'listed' | 'unseen';

/** What the traveller's tickets and purchases tell of an order. */
export function getOrderStatus(
  order: OrderUnderWay,
  { fareContracts, sentFareContracts, reservations }: Purchases,
): OrderStatus {
  const bought = [
    ...sentFareContracts,
    // Somebody may give them a ticket meanwhile.
    ...fareContracts.filter((fareContract) => !isSentOrReceivedFareContract(fareContract)),
  ];
  const reservation = reservations.find(isOfOrder(order));
  if (reservation?.paymentStatus === 'CAPTURE' || bought.some(isOfOrder(order))) return 'paid';
  return reservation ? 'listed' : 'unseen';
}

/** Until the operator has told the time, the phone's clock may be hours off. */
const LONG_OVER_MS = 24 * ONE_HOUR_MS;

/** Whether the traveller has been led to the order's ticket, or nobody has been able to pay it for long. */
export const isFinished = (order: OrderUnderWay, tickets: Omit<Purchases, 'reservations'>) =>
  getServerNow() - order.begunAt > LONG_OVER_MS ||
  (!!order.isShown && getOrderStatus(order, { ...tickets, reservations: [] }) === 'paid');
