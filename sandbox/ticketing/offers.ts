/*
 * Answers what tickets cost and remembers each answer, so that a purchase can refer to it by id. A
 * search first settles where and when somebody travels, then makes one offer for every pair of a
 * product and a user profile that fits. Prices and end times come from the price list, and the
 * discount from the tickets that the account has bought before. Offers grow too old to be bought,
 * but stay in the map until it is cleared.
 */
import { randomUUID } from 'node:crypto';
import { HTTPException } from 'hono/http-exception';
import type {
  Offer as OfferAnswer,
  OfferSearchKind,
  OfferSearchRequest,
} from '../../src/domain/ticketing/offerTypes';
import { freeConnections } from '../data/configuration/configuration';
import { preassignedFareProducts } from '../data/configuration/fareProducts';
import { fareProductTypes } from '../data/configuration/fareProductTypes';
import { userProfiles } from '../data/configuration/userProfiles';
import { tariffZones } from '../data/network/tariffZones';
import { getHarbourConnections } from '../data/queries/stopPlaces';
import { DISCOUNT_STEPS, priceFor, termsOf } from './priceList';
import { refuse } from './refuse';
import { type Reach, type Route, toRoute } from './route';
import type { Tickets } from './tickets';

type UserProfile = (typeof userProfiles)[keyof typeof userProfiles];

export interface Offer {
  id: string;
  accountId: string;
  found: Date;
  productId: string;
  userProfile: UserProfile;
  price: number;
  /** Now, unless given. */
  starts?: Date;
  reach: Reach;
  route: Route;
}

const VALID_MINUTES = 35;
const DISCOUNT_DAYS = 30;

/** The app tells this answer from all failures. */
const refuseSale = (): never => {
  throw new HTTPException(400, { res: new Response('NotAvailable', { status: 400 }) });
};

/** What tickets cost, for the one who has asked. */
export class Offers {
  readonly #byId = new Map<string, Offer>();
  readonly #tickets: Tickets;
  readonly #now: () => Date;

  constructor(tickets: Tickets, now: () => Date) {
    this.#tickets = tickets;
    this.#now = now;
  }

  clear() {
    this.#byId.clear();
  }

  /** Finds an offer that still holds. */
  get(id: string) {
    const offer = this.#byId.get(id);
    // The age is checked on reading, and the limit itself still counts: an offer found at 12:00
    // can be had until 12:35:00.
    const oldest = this.#now().getTime() - VALID_MINUTES * 60_000;
    return offer && offer.found.getTime() >= oldest ? offer : undefined;
  }

  search(
    accountId: string,
    kind: OfferSearchKind,
    { travellers, products, travel_date, ...places }: OfferSearchRequest,
  ): OfferAnswer[] {
    const reach = readReach(kind, places);
    const starts = travel_date ? new Date(travel_date) : undefined;
    if (starts && Number.isNaN(starts.getTime())) refuse('No such date');
    // Written as a negation so that a missing count or NaN is refused too, not just zero and less.
    if (travellers.length === 0 || travellers.some(({ count }) => !(count > 0))) refuse('Nobody travels');
    const wish = { accountId, reach, route: toRoute(reach), starts };
    return products.flatMap((productId) => {
      const product = preassignedFareProducts.find(({ id }) => id === productId);
      if (!product) return refuse('No such product');
      if (getSearchKind(product.type) !== kind) refuse(`Not a product for ${kind}`);
      // The order follows the configured profiles, not the request, and a type that is asked for
      // twice gives one offer. The count plays no part here, since an offer is the price for one
      // traveller.
      const allowed = Object.values(userProfiles).filter(
        ({ id, userTypeString }) =>
          product.limitations.userProfileRefs.includes(id) &&
          travellers.some(({ user_type }) => user_type === userTypeString),
      );
      return allowed.map((userProfile) => this.#make({ ...wish, productId, userProfile }));
    });
  }

  #make(wish: Omit<Offer, 'id' | 'found' | 'price'>): OfferAnswer {
    const { accountId, productId, userProfile, route, starts } = wish;
    const terms = termsOf(productId) ?? refuseSale();
    // One reading of the clock serves both as the age of the offer and as the start when no date
    // is given.
    const found = this.#now();
    const validFrom = starts ?? found;
    const validTo = terms.ends(validFrom, route) ?? refuseSale();
    const step = terms.isDiscounted ? this.#getDiscountStep(accountId) : 0;
    const ordinaryPrice = priceFor(userProfile.id, terms, route);
    // Dividing by 100 after rounding leaves whole øre: an ordinary price of 80 at step 1 gives
    // round(80 * 95) / 100 = 76.
    const price = Math.round(ordinaryPrice * (100 - DISCOUNT_STEPS[step]!)) / 100;
    const id = randomUUID();
    // The start stays undefined when no date was given, so that the ticket can begin when it is
    // issued rather than when it was searched for.
    this.#byId.set(id, { ...wish, id, found, price });
    return {
      offer_id: id,
      traveller_id: userProfile.userTypeString,
      fare_product: productId,
      prices: [{ currency: 'NOK', amount_float: price, original_amount_float: ordinaryPrice }],
      valid_from: validFrom.toISOString(),
      valid_to: validTo.toISOString(),
      flex_discount_ladder: terms.isDiscounted
        ? { current: step, steps: DISCOUNT_STEPS.map((discount) => ({ discount })) }
        : undefined,
    };
  }

  #getDiscountStep(accountId: string) {
    const since = this.#now().getTime() - DISCOUNT_DAYS * 24 * 3_600_000;
    // Counts contracts, not travellers, so one purchase for two people is one step. It goes by who
    // has paid, which lets a gift count for its buyer. The first travel right stands for the whole
    // contract.
    const bought = this.#tickets.select(
      ({ purchasedBy, created, travelRights }) =>
        purchasedBy === accountId &&
        created.getTime() > since &&
        !!termsOf(travelRights[0]!.fareProductRef)?.isDiscounted,
    );
    // There are nine steps, so anybody with eight purchases or more stays at index 8, which is 40
    // percent.
    return Math.min(bought.length, DISCOUNT_STEPS.length - 1);
  }
}

const getSearchKind = (productType: string) =>
  fareProductTypes.fareProductTypeConfigs.find(({ type }) => type === productType)?.configuration
    .offerEndpoint;

function readReach(
  kind: OfferSearchKind,
  { zones = [], from = '', to = '' }: Partial<OfferSearchRequest>,
): Reach {
  if (kind === 'authority') return {};
  if (kind === 'zones') {
    // One unknown zone is enough to refuse them all, and so is an empty list, for which every()
    // alone would be true.
    const areKnown = zones.every((id) => tariffZones.some((zone) => zone.id === id));
    return zones.length > 0 && areKnown ? { zones } : refuse('No such zones');
  }
  // Direction matters: a crossing is free only the way it is listed. Free and unserved crossings
  // both get the answer that the app knows as not for sale.
  const isFree = freeConnections.some((connection) => connection.from === from && connection.to === to);
  const isServed = getHarbourConnections(from).some(({ id }) => id === to);
  return isServed && !isFree ? { harbours: { from, to } } : refuseSale();
}
