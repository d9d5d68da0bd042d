/*
 * Takes a purchase from chosen offers to an issued ticket. A reservation becomes a payment that
 * waits with the status CREATE until an answer ends it, and a captured one issues its ticket after
 * a delay. Each change of status replaces the payment in the map and its reservation document
 * together, so the app can follow along. Offers, cards, tickets and customers are shared with the
 * rest of the sandbox.
 */
import type { Reservation as ReservationDocument } from '../../src/domain/ticketing/types';
import { toUserId } from '../data/customers';
import type { DocumentStore } from '../firebase/firestore/documentStore';
import type { Customer, Customers } from '../operator-api/customers';
import { createFareContract, createOrderId } from './createFareContract';
import type { Offer, Offers } from './offers';
import type { CardType, PaymentCards } from './paymentCards';
import { termsOf } from './priceList';
import { PAYMENT_TYPES } from './records';
import { refuse } from './refuse';
import type { Tickets } from './tickets';

type PaymentTypeName = keyof typeof PAYMENT_TYPES;

/** CREATE waits for the traveller, CAPTURE is paid, REJECT refused, CANCEL given up and CREDIT paid back. */
export type PaymentStatus = 'CREATE' | 'CAPTURE' | 'REJECT' | 'CANCEL' | 'CREDIT';

export interface Reservation {
  payment_redirect_url: string;
  offers: { count: number; offer_id: string }[];
  payment_type: number;
  store_payment?: boolean;
  recurring_payment_id?: number;
  sca_exemption?: boolean;
  /** Who gets the ticket: the buyer, unless given. */
  customer_account_id?: string;
  store_alias?: { alias: string; phone_number: string };
}

export interface Payment {
  orderId: string;
  paymentId: number;
  transactionId: number;
  status: PaymentStatus;
  amount: number;
  paymentType: PaymentTypeName;
  created: Date;
  /** Who pays. */
  accountId: string;
  /** Who gets the ticket. */
  receiver: string;
  lines: { offer: Offer; count: number }[];
  /** Where the traveller pays. There is no page when a stored card is charged at once. */
  url?: string;
  redirectUrl: string;
  /** The card that is used, or stored with the payment. */
  cardId?: number;
}

interface Rooms {
  now: () => Date;
  documents: DocumentStore;
  customers: Customers;
  tickets: Tickets;
  offers: Offers;
  cards: PaymentCards;
}

/** Up to this sum, in kroner, a stored card is charged without asking its owner. */
const CHARGED_AT_ONCE = 500;
const USUAL_TICKET_DELAY = 2000;
const FIRST_ID = 700_001;

/** Purchases from the reservation to the ticket. */
export class Payments {
  /** Milliseconds between a payment and its ticket. */
  ticketDelay = USUAL_TICKET_DELAY;

  readonly #payments = new Map<string, Payment>();
  readonly #rooms: Rooms;
  #nextId = FIRST_ID;

  constructor(rooms: Rooms) {
    this.#rooms = rooms;
  }

  /**
   * Timers that are running aren't stopped; they look their payment up again and find nothing.
   * Transaction ids go on counting, so a later payment doesn't get an earlier one's id.
   */
  clear() {
    this.ticketDelay = USUAL_TICKET_DELAY;
    this.#payments.clear();
  }

  list = () => [...this.#payments.values()];

  find = (transactionId: number) => this.list().find((payment) => payment.transactionId === transactionId);

  reserve(customer: Customer, request: Reservation, sandboxUrl: string) {
    const { customers, cards } = this.#rooms;
    // The offers, the receiver, the payment type and the card are checked before anything is
    // registered or kept, so a refused request leaves no trace.
    const lines = this.#readLines(customer, request);
    const receiverId = request.customer_account_id ?? customer.accountId;
    const receiver = customers.find(({ accountId }) => accountId === receiverId);
    if (!receiver) return refuse('No such customer');

    const paymentType = toPaymentTypeName(request.payment_type);
    const storedCard = request.recurring_payment_id;
    if (storedCard !== undefined && !cards.getOwn(customer.accountId, storedCard)) refuse('No such card');
    // A card is kept only for a customer with a phone number, and not for VIPPS. It is registered
    // here but stored only when the payment is captured.
    const isCardKept = !!request.store_payment && !!customer.phoneNumber && paymentType !== 'VIPPS';
    const cardId =
      storedCard ?? (isCardKept ? cards.register(customer.accountId, paymentType as CardType) : undefined);

    // Adds up whole øre to avoid the small errors of decimal fractions: two at 20.90 and one at
    // 41.80 make 2 * 2090 + 4180 = 8360, which is 83.60 kroner.
    const cents = lines.reduce((sum, { offer, count }) => sum + Math.round(offer.price * 100) * count, 0);
    const amount = cents / 100;
    // Takes a card stored earlier, not one that is being stored now, and exactly 500 still passes.
    const isChargedAtOnce = storedCard !== undefined && !!request.sca_exemption && amount <= CHARGED_AT_ONCE;
    const transactionId = this.#nextId++;
    const payment: Payment = {
      orderId: createOrderId(),
      paymentId: transactionId + 100_000,
      transactionId,
      status: 'CREATE',
      amount,
      paymentType,
      created: this.#rooms.now(),
      accountId: customer.accountId,
      receiver: receiver.accountId,
      lines,
      url: isChargedAtOnce ? undefined : `${sandboxUrl}/payment/${transactionId}`,
      redirectUrl: request.payment_redirect_url,
      cardId,
    };
    // Must come before the answer below, which finds the payment in the map.
    this.#keep(payment);
    if (request.store_alias) rememberRecipient(customer, receiver.accountId, request.store_alias);
    // The answer puts a changed copy into the map, so the object returned here keeps the status
    // CREATE.
    if (isChargedAtOnce) this.answer(payment.orderId, 'CAPTURE');
    return payment;
  }

  /** Ends a payment that waits. Returns false when it has ended otherwise. */
  answer(orderId: string, status: PaymentStatus): boolean {
    const payment = this.#payments.get(orderId);
    // Repeating the answer that ended a payment counts as success without doing it again, so no
    // second ticket is issued. An unknown order gives false.
    if (payment?.status !== 'CREATE') return payment?.status === status;
    this.#keep({ ...payment, status });
    if (status === 'CAPTURE') {
      if (payment.cardId !== undefined) this.#rooms.cards.store(payment.cardId);
      // The delay is read at the moment of payment, so changing it later doesn't move a ticket
      // under way. unref lets the process end without waiting for the timer.
      setTimeout(() => this.#issueTicket(orderId), this.ticketDelay).unref();
    }
    return true;
  }

  payBack(orderId: string) {
    const payment = this.#payments.get(orderId);
    // A payment that is paid back before its ticket has come gets none, since issuing requires the
    // status CAPTURE.
    if (payment) this.#keep({ ...payment, status: 'CREDIT' });
  }

  #readLines({ accountId }: Customer, { offers }: Reservation) {
    const lines = offers.map(({ offer_id, count }) => {
      const offer = this.#rooms.offers.get(offer_id);
      // An offer that is unknown, too old or made for another account is refused in the same way.
      if (offer?.accountId !== accountId) return refuse('No such offer');
      return count > 0 ? { offer, count } : refuse('Nobody travels');
    });
    return lines.length > 0 ? lines : refuse('Nothing to buy');
  }

  /**
   * The one place that writes a payment. The document lies under the one who pays, and names the
   * receiver as its customer. Setting an order that is already there keeps its place in the list.
   */
  #keep(payment: Payment) {
    const { orderId, paymentId, transactionId, status, paymentType, url, receiver, created } = payment;
    this.#payments.set(orderId, payment);
    this.#rooms.documents.put(`customers/${toUserId(payment.accountId)}/reservations/${orderId}`, {
      orderId,
      paymentId,
      transactionId,
      paymentType: PAYMENT_TYPES[paymentType],
      paymentStatus: status,
      url,
      customerAccountId: receiver,
      created,
    } satisfies ReservationDocument);
  }

  #issueTicket(orderId: string) {
    const payment = this.#payments.get(orderId);
    if (payment?.status !== 'CAPTURE') return; // The sandbox has been reset meanwhile.
    // The first line decides product, start, end and zones for the whole ticket; the other lines
    // add only their travellers and their share of the amount.
    const { offer } = payment.lines[0]!;
    const { accesses, direction, ends } = termsOf(offer.productId)!;
    const now = this.#rooms.now();
    const starts = offer.starts ?? now;
    // A line with a count of 2 gives its user profile twice, hence two travel rights. Terms
    // without a direction leave the default of 0. If the ticket can't start any more, as a night
    // ticket issued after six, it ends when it starts.
    this.#rooms.tickets.issue(
      createFareContract({
        created: now,
        owner: payment.receiver,
        buyer: payment.accountId,
        orderId,
        price: payment.amount,
        productId: offer.productId,
        travellers: payment.lines.flatMap((line) =>
          Array<string>(line.count).fill(line.offer.userProfile.id),
        ),
        starts,
        ends: ends(starts, offer.route) ?? starts,
        reach: offer.reach,
        right: {
          ...(direction && { direction }),
          ...(accesses && { maximumNumberOfAccesses: accesses, numberOfUsedAccesses: 0, usedAccesses: [] }),
        },
        contract: { paymentType: [payment.paymentType] },
      }),
    );
  }
}

const toPaymentTypeName = (number: number) =>
  (Object.keys(PAYMENT_TYPES) as PaymentTypeName[]).find((name) => PAYMENT_TYPES[name] === number) ??
  refuse('No such payment type');

function rememberRecipient(
  customer: Customer,
  accountId: string,
  { alias, phone_number }: NonNullable<Reservation['store_alias']>,
) {
  // An earlier entry for the same account is dropped and the new one added last, so each receiver
  // appears once, with the latest alias and number.
  customer.recipients = [
    ...customer.recipients.filter(({ sentToAccountId }) => sentToAccountId !== accountId),
    { sentToAccountId: accountId, sentToAlias: alias, sentToPhoneNumber: phone_number },
  ];
}
