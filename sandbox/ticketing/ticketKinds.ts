/*
 * Describes sample tickets as data, with times in minutes relative to now, and builds a fare
 * contract from any of them. createTicketOfKind looks up the kind, lets the caller's times replace
 * its period, prices each traveller for the route and hands everything to createFareContract.
 * Nothing is stored here: the caller has to issue the ticket.
 */
import { productIds, type ProductName } from '../data/configuration/productIds';
import { userProfiles } from '../data/configuration/userProfiles';
import { createFareContract } from './createFareContract';
import { priceFor, termsOf } from './priceList';
import { ContractState, type FareContract, RightStatus, type TravelRight } from './records';
import { type Reach, toRoute } from './route';

const MINUTE = 60_000;
const HOURS = 60;
const DAYS = 24 * HOURS;

interface Kind {
  product: ProductName;
  /** In minutes from now. */
  period: [start: number, end: number];
  travellers?: (keyof typeof userProfiles)[];
  reach?: Reach;
  right?: Partial<TravelRight>;
  contract?: Partial<FareContract>;
  /** Whether somebody else travels with it, or has paid for it. */
  otherParty?: 'owner' | 'buyer';
  /** The periods in which a punch card was used, in minutes from now. */
  usedAccesses?: [start: number, end: number][];
}

/**
 * toRoute counts from the first zone to the last, so a list with one zone uses it as both ends.
 */
const twoZones: Reach = { zones: ['ORV:TariffZone:1', 'ORV:TariffZone:2'] };
const oneZone: Reach = { zones: ['ORV:TariffZone:1'] };
const storhamnToFagernes: Reach = { harbours: { from: 'NSR:StopPlace:74007', to: 'NSR:StopPlace:40114' } };
const tverrvikToBreidal: Reach = { harbours: { from: 'NSR:StopPlace:74006', to: 'NSR:StopPlace:74009' } };

/**
 * Began ten minutes ago and lasts two hours in all: 110 - (-10) = 120 minutes.
 */
const single: Kind = { product: 'single', period: [-10, 110], reach: twoZones };
/**
 * Two of ten accesses are used, and both ended days ago, so the card has journeys left but is not
 * in use.
 */
const carnet: Kind = {
  product: 'carnet',
  period: [-30 * DAYS, 335 * DAYS],
  reach: oneZone,
  right: { maximumNumberOfAccesses: 10 },
  usedAccesses: [
    [-9 * DAYS, -9 * DAYS + 90],
    [-3 * DAYS, -3 * DAYS + 90],
  ],
};

/** What the control door gives, and what the people of the sandbox hold. */
export const ticketKinds = {
  single,
  family: { ...single, travellers: ['adult', 'adult', 'child', 'child'] },
  upcoming: { ...single, period: [3 * HOURS, 5 * HOURS] },
  expired: { ...single, period: [-2 * DAYS, -2 * DAYS + 120] },
  refunded: {
    ...single,
    right: { status: RightStatus.refunded },
    contract: { state: ContractState.refunded },
  },
  cancelled: {
    ...single,
    right: { status: RightStatus.cancelled },
    contract: { state: ContractState.cancelled },
  },
  sent: { ...single, otherParty: 'owner' },
  received: { ...single, otherParty: 'buyer' },
  'without-code': { ...single, contract: { qrCode: undefined } },
  hour24: { product: 'hour24', period: [-4 * HOURS, 20 * HOURS] },
  period: { product: 'period30', period: [-5 * DAYS, 25 * DAYS], reach: twoZones },
  youth: { product: 'youth', period: [-20 * DAYS, 10 * DAYS], travellers: ['youth'] },
  carnet,
  'carnet-in-use': { ...carnet, usedAccesses: [[-20, 70]] },
  'carnet-used-up': {
    ...carnet,
    usedAccesses: Array.from({ length: 10 }, (_, i) => [(i - 20) * DAYS, (i - 20) * DAYS + 90]),
  },
  boat: {
    product: 'boat',
    period: [-30, 150],
    reach: storhamnToFagernes,
    right: { direction: '2' },
  },
  'boat-period': {
    product: 'boatPeriod',
    period: [-2 * DAYS, 28 * DAYS],
    reach: tverrvikToBreidal,
    right: { direction: '1' },
  },
  school: {
    product: 'school',
    period: [-60 * DAYS, 120 * DAYS],
    travellers: ['child'],
    right: { schoolName: 'Storhamn ungdomsskole', travelerName: 'Nora Lunde' },
    contract: { paymentType: [] },
  },
} satisfies Record<string, Kind>;

/**
 * The table is checked with satisfies rather than annotated, which keeps its keys: this is a union
 * of the names, not just string.
 */
export type TicketKind = keyof typeof ticketKinds;

interface Wish {
  kind: TicketKind;
  /** The account that gets the ticket in its app. */
  holder: string;
  /** The account that it was sent to or comes from. */
  other: string;
  now: Date;
  startsInMinutes?: number;
  endsInMinutes?: number;
}

export function createTicketOfKind({ kind, holder, other, now, startsInMinutes, endsInMinutes }: Wish) {
  // Reading the entry as a Kind makes the optional fields available whichever kind it is. Without
  // its own values a ticket is for one adult and has no limits to its reach.
  const {
    product,
    period,
    travellers = ['adult'],
    reach = {},
    otherParty,
    ...details
  }: Kind = ticketKinds[kind];
  const { usedAccesses, right, contract } = details;
  const at = (minutes: number) => new Date(now.getTime() + minutes * MINUTE);
  const starts = startsInMinutes ?? period[0];
  // Without an end of its own the ticket keeps the length of its kind: 'single' with
  // startsInMinutes 600 ends at 600 + 110 + 10 = 720.
  const ends = endsInMinutes ?? starts + period[1] - period[0];
  const productId = productIds[product];
  const terms = termsOf(productId);
  // There must be at least one traveller, because the reduce that adds up the prices has no
  // starting value and throws on an empty list.
  const categories = travellers.map((traveller) => userProfiles[traveller].id);
  // A product without terms in the price list costs nothing.
  const prices = categories.map((id) => (terms ? priceFor(id, terms, toRoute(reach)) : 0));
  // The purchase comes a minute before the start, or a minute ago when the start is still ahead: a
  // start at -10 gives -11, a start at 180 gives -1. The number of used accesses follows from
  // their list, so the two can't disagree.
  return createFareContract({
    created: at(Math.min(starts, 0) - 1),
    owner: otherParty === 'owner' ? other : holder,
    buyer: otherParty === 'buyer' ? other : holder,
    price: prices.reduce((sum, price) => sum + price),
    productId,
    travellers: categories,
    starts: at(starts),
    ends: at(ends),
    reach,
    right: {
      ...right,
      ...(usedAccesses && {
        numberOfUsedAccesses: usedAccesses.length,
        usedAccesses: usedAccesses.map(([from, until]) => ({
          startDateTime: at(from),
          endDateTime: at(until),
        })),
      }),
    },
    contract,
  });
}
