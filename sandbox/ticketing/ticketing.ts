/*
 * Builds the parts of the ticket sale and ties them together: offers and payments get the same
 * tickets, and payments also the offers and cards. Nothing is sold here.
 */
import type { DocumentStore } from '../firebase/firestore/documentStore';
import type { Customers } from '../operator-api/customers';
import { Offers } from './offers';
import { PaymentCards } from './paymentCards';
import { Payments } from './payments';
import { Receipts } from './receipts';
import { Tickets } from './tickets';

interface Rooms {
  now: () => Date;
  documents: DocumentStore;
  customers: Customers;
}

/** The sale of tickets, and what becomes of them. */
export function createTicketing(rooms: Rooms) {
  const { now, documents } = rooms;
  const tickets = new Tickets(documents, now);
  const offers = new Offers(tickets, now);
  const cards = new PaymentCards(documents, now);
  const payments = new Payments({ ...rooms, tickets, offers, cards });
  const receipts = new Receipts();
  // The parts are emptied, not replaced, because offers and payments were handed these very
  // objects and the routes use them too.
  const reset = () => [tickets, offers, cards, payments, receipts].forEach((part) => part.clear());
  return { tickets, offers, cards, payments, receipts, reset };
}

export type Ticketing = ReturnType<typeof createTicketing>;
