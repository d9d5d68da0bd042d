/*
 * Keeps sent receipts in memory, numbers each by how many came before it, and hands out the list
 * until it is cleared.
 */
import type { FareContract } from './records';

interface Receipt {
  reference: string;
  emailAddress: string;
  orderId: string;
  products: string[];
  totalAmount: string;
  totalTaxAmount: string;
}

const FIRST_NUMBER = 4001;

/** The receipts that went out by e-mail. */
export class Receipts {
  #sent: Receipt[] = [];

  list = () => this.#sent;

  clear() {
    this.#sent = [];
  }

  /** Returns the reference. */
  send({ orderId, travelRights, totalAmount, totalTaxAmount }: FareContract, emailAddress: string) {
    // The first is ORV-4001 and the second ORV-4002; after clear() the numbers start over.
    const reference = `ORV-${FIRST_NUMBER + this.#sent.length}`;
    const products = travelRights.map(({ fareProductRef }) => fareProductRef);
    this.#sent.push({ reference, emailAddress, orderId, products, totalAmount, totalTaxAmount });
    return reference;
  }
}
