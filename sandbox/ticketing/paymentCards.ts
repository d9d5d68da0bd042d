/*
 * Keeps payment cards in memory and mirrors the stored ones as documents under their customer. A
 * card starts out as registered, which reserves its id, and shows up in the list and in the
 * documents only after it has been stored. Removing it takes away both.
 */
import type { RecurringPayment } from '../../src/domain/payment/types';
import { toUserId } from '../data/customers';
import type { DocumentStore } from '../firebase/firestore/documentStore';
import { PAYMENT_TYPES } from './records';

export type CardType = 'VISA' | 'MASTERCARD' | 'AMEX';

interface PaymentCard {
  id: number;
  accountId: string;
  type: CardType;
  maskedPan: string;
  expires: Date;
  /** The terminal is still open while it is not. */
  isStored: boolean;
}

const FIRST_ID = 5001;

/** The cards that customers have stored, or are about to. */
export class PaymentCards {
  readonly #byId = new Map<number, PaymentCard>();
  readonly #documents: DocumentStore;
  readonly #now: () => Date;
  #nextId = FIRST_ID;

  constructor(documents: DocumentStore, now: () => Date) {
    this.#documents = documents;
    this.#now = now;
  }

  /**
   * Ids go on from where they were, so a card registered afterwards never shares its id with an
   * earlier one.
   */
  clear() {
    this.#byId.clear();
  }

  list = (accountId: string): RecurringPayment[] =>
    [...this.#byId.values()]
      .filter((card) => card.accountId === accountId && card.isStored)
      .map(({ id, type, maskedPan, expires }) => ({
        id,
        payment_type: PAYMENT_TYPES[type],
        masked_pan: maskedPan,
        expires_at: expires.toISOString(),
      }));

  /**
   * Finds a card whoever owns it, stored or not; getOwn is the one that checks the account.
   */
  get = (id: number) => this.#byId.get(id);

  getOwn(accountId: string, id: number) {
    const card = this.#byId.get(id);
    return card?.accountId === accountId ? card : undefined;
  }

  register(accountId: string, type: CardType = 'VISA') {
    const id = this.#nextId++;
    // The month counts from zero, so id 5001 gives 5001 % 12 = 9, the first of October three years
    // ahead.
    const expires = new Date(Date.UTC(this.#now().getUTCFullYear() + 3, id % 12));
    // The number has four digits for any id, between 1000 and 9999: 5001 gives 1000 + 3111 = 4111.
    this.#byId.set(id, {
      id,
      accountId,
      type,
      maskedPan: String(1000 + ((id * 4111) % 9000)),
      expires,
      isStored: false,
    });
    return id;
  }

  store(id: number, type?: CardType) {
    const card = this.#byId.get(id);
    // Storing again changes nothing, not even the type, which lets a payment with a stored card
    // call this too.
    if (!card || card.isStored) return;
    this.#byId.set(id, { ...card, type: type ?? card.type, isStored: true });
    this.#documents.put(pathOf(card), { id });
  }

  remove(accountId: string, id: number) {
    const card = this.getOwn(accountId, id);
    // Somebody else's card gets the same answer as one that doesn't exist.
    if (!card) return false;
    this.#byId.delete(id);
    this.#documents.delete(pathOf(card));
    return true;
  }
}

const pathOf = ({ accountId, id }: PaymentCard) => `customers/${toUserId(accountId)}/recurringPayments/${id}`;
