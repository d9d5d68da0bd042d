/*
 * Builds the record of a bought ticket from a few facts about the purchase. One order id runs
 * through the contract id, the code and the id of each travel right, so that they can be traced to
 * the same order. There is one travel right per traveller. The caller's own parts are spread last
 * and win over the defaults.
 */
import { createHash, randomInt } from 'node:crypto';
import { VAT_PERCENT } from '../data/configuration/vatPercent';
import { toUserId } from '../data/customers';
import { OWN_AUTHORITY } from '../data/network/lines';
import { ContractState, type FareContract, RightStatus, type TravelRight } from './records';
import type { Reach } from './route';

interface Content {
  created: Date;
  /** The account that travels with it. */
  owner: string;
  /** The account that has paid: the owner's, unless given. */
  buyer?: string;
  orderId?: string;
  price: number;
  productId: string;
  /** The category of each traveller, if it matters. */
  travellers: (string | undefined)[];
  starts: Date;
  ends: Date;
  reach?: Reach;
  right?: Partial<TravelRight>;
  contract?: Partial<FareContract>;
}

/**
 * I, O, 0 and 1 are left out, which are easily mixed up. Eight draws from these 32 signs give 2^40
 * possible ids.
 */
const ORDER_SIGNS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';

export const createOrderId = () =>
  Array.from({ length: 8 }, () => ORDER_SIGNS[randomInt(ORDER_SIGNS.length)]).join('');

/** Names the ticket, and is as long as a real one with its signature. */
const createCode = (id: string) => `${id}#${createHash('sha512').update(id).digest('base64')}`;

export function createFareContract({
  created,
  owner,
  buyer = owner,
  orderId = createOrderId(),
  price,
  productId,
  travellers,
  starts,
  ends,
  reach = {},
  right,
  contract,
}: Content): FareContract {
  const id = `ORV:FareContract:${orderId}-${toUserId(owner)}`;
  // The price includes VAT, so the tax is what remains when the net price is taken away. At 25
  // percent, a price of 100 would hold 100 - 100 / 1.25 = 20.00.
  return {
    created,
    id,
    orderId,
    customerAccountId: owner,
    purchasedBy: buyer,
    paymentType: ['VISA'],
    qrCode: createCode(id),
    state: ContractState.activated,
    totalAmount: price.toFixed(2),
    totalTaxAmount: (price - price / (1 + VAT_PERCENT / 100)).toFixed(2),
    version: '1',
    travelRights: travellers.map((userProfileRef, i) => ({
      id: `ORV:CustomerPurchasePackage:${orderId}-${i + 1}`,
      customerAccountId: owner,
      status: RightStatus.activated,
      fareProductRef: productId,
      authorityRef: OWN_AUTHORITY.id,
      userProfileRef,
      tariffZoneRefs: reach.zones,
      startPointRef: reach.harbours?.from,
      endPointRef: reach.harbours?.to,
      direction: '0',
      startDateTime: starts,
      endDateTime: ends,
      ...right,
    })),
    ...contract,
  };
}
