import { getOperatorTime } from '@/core/api/operatorTime';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { readStored } from '@/core/storage/readStored';
import { storage } from '@/core/storage/storage';
import { ONE_HOUR_MS, ONE_MINUTE_MS } from '@/core/utils/timeConstants';
import type { SavedPaymentMethod } from '@/domain/payment/types';
import { hasShmoBookingId } from '@/domain/ticketing/fareContractInfo';
import { getPaymentState } from '@/domain/ticketing/getPaymentState';
import { type OfferReservation, OfferReservationType } from '@/domain/ticketing/offerTypes';
import type { TicketingState } from '@/domain/ticketing/ticketingState';
import type { FareContract, Reservation } from '@/domain/ticketing/types';

/**
 * A purchase that was begun. The phone keeps it until it is over, so that after whatever has happened to the app nobody
 * pays twice. After an hour it can no longer be paid.
 */
export interface OrderUnderWay {
  /** In the operator's time. It tells the order from others. */
  begunAt: number;
  /** Whom the ticket is for. */
  accountId?: string;
  paymentMethod: SavedPaymentMethod;
  /** Orders of other purchases. What is none of them is this one, when the answer to its reservation gets lost. */
  earlierOrderIds: string[];
  /** The answer. */
  reservation?: OfferReservation;
  /** The order, as it turned up without an answer. */
  orderId?: string;
  /** The service refuses to cancel it, though nobody has paid. */
  isStuck?: boolean;
  /** It was to be cancelled, and nobody knows whether the service has heard of it. */
  isGivenUp?: boolean;
  /** The traveller has been led to the tickets, where it shows what becomes of it. */
  isShown?: boolean;
}

const keyOf = (userId: string) => `@ORV_order_under_way_${userId}`;

/** The last one was begun last. */
export const readOrders = async (userId: string) => (await readStoredOrders(userId)).filter(canBePaid);

const canBePaid = ({ begunAt }: OrderUnderWay) => getOperatorTime() - begunAt < ONE_HOUR_MS;

async function readStoredOrders(userId: string): Promise<OrderUnderWay[]> {
  const { value = '[]' } = await readStored(keyOf(userId));
  try {
    // One alone may stand without a list.
    const orders: OrderUnderWay[] = [JSON.parse(value)].flat();
    return orders.map((order) => ({
      ...order,
      reservation: OfferReservationType.safeParse(order.reservation).data,
    }));
  } catch (error) {
    notifyBugsnag(error);
    return [];
  }
}

export const storeOrders = (userId: string, orders: OrderUnderWay[]) =>
  orders.length > 0
    ? storage.set(keyOf(userId), JSON.stringify(keepApart(orders)))
    : storage.remove(keyOf(userId));

/** Until the operator has told the time, the phone's clock may be hours off. */
const isLongOver = ({ begunAt }: OrderUnderWay) => getOperatorTime() - begunAt > 24 * ONE_HOUR_MS;

/** Once an order is a ticket that the traveller knows of, or its hour has long passed, nobody needs it. */
export async function forgetOldOrders(userId: string, ticketOrderIds: ReadonlySet<unknown>) {
  const orders = await readStoredOrders(userId);
  const isOver = (order: OrderUnderWay) =>
    isLongOver(order) || (isKnownToTraveller(order) && isTicket(order, ticketOrderIds));
  if (orders.some(isOver)) {
    await storeOrders(
      userId,
      orders.filter((order) => !isOver(order)),
    );
  }
}

/** None is taken for another. */
export function keepApart(orders: OrderUnderWay[]): OrderUnderWay[] {
  const ids = orders.flatMap((order) => getOrderId(order) ?? []);
  return orders.map((order) => ({
    ...order,
    earlierOrderIds: [...new Set([...order.earlierOrderIds, ...ids])],
  }));
}

/** Nothing as long as the service has told nothing of the order. */
export const getOrderId = ({ reservation, orderId }: OrderUnderWay) => reservation?.order_id ?? orderId;

function isTicket(order: OrderUnderWay, ticketOrderIds: ReadonlySet<unknown>) {
  const id = getOrderId(order);
  return !!id && ticketOrderIds.has(id);
}

export const isSameOrder = (order: OrderUnderWay) => (other: OrderUnderWay) =>
  other.begunAt === order.begunAt;

/**
 * Whoever pays on a page knows of it, unless they have given it up meanwhile. A stored card may be charged after the
 * traveller has seen a failure, or left.
 */
export const isKnownToTraveller = ({ isShown, isStuck, isGivenUp, reservation }: OrderUnderWay) =>
  isShown || (!!reservation?.url && !isStuck && !isGivenUp);

/** All of the orders were made after this moment, whatever the clocks say. */
export const getEarliestCreation = (orders: OrderUnderWay[]) =>
  new Date(Math.min(...orders.map(({ begunAt }) => begunAt)) - 5 * ONE_MINUTE_MS);

type OrderRecord = Pick<Reservation, 'orderId' | 'customerAccountId' | 'created'>;

/** Tells the order's own reservation and ticket from others. */
export const isOfOrder = (order: OrderUnderWay) => {
  const { accountId, earlierOrderIds } = order;
  const ownId = getOrderId(order);
  return ({ orderId, customerAccountId, created }: OrderRecord) =>
    ownId
      ? orderId === ownId
      : (!accountId || !customerAccountId || customerAccountId === accountId) &&
        !earlierOrderIds.includes(orderId) &&
        created > getEarliestCreation([order]);
};

const isBoughtByOwner = ({ purchasedBy, customerAccountId: owner }: FareContract) =>
  (purchasedBy ?? owner) === owner;

export type Purchases = Pick<
  TicketingState,
  'fareContracts' | 'sentFareContracts' | 'ticketOrderIds' | 'reservations'
>;

/** An order is "listed" when the app has heard of it, whatever its state. */
export type OrderStatus = 'paid' | 'listed' | 'unseen';

/** What the traveller's tickets and purchases tell of an order. */
export function getOrderStatus(
  order: OrderUnderWay,
  { fareContracts, sentFareContracts, ticketOrderIds, reservations }: Purchases,
): OrderStatus {
  const bought = [
    ...sentFareContracts,
    // Somebody may give them a ticket meanwhile, and a scooter ride ends as one.
    ...fareContracts.filter((ticket) => isBoughtByOwner(ticket) && !hasShmoBookingId(ticket)),
  ];
  const reservation = reservations.find(isOfOrder(order));
  const isPaid =
    isTicket(order, ticketOrderIds) ||
    bought.some(isOfOrder(order)) ||
    (reservation && getPaymentState(reservation) === 'paid');
  if (isPaid) return 'paid';
  return reservation ? 'listed' : 'unseen';
}
