import { productIds, type ProductName } from '../data/configuration/productIds';
import { userProfiles } from '../data/configuration/userProfiles';
import { atOsloTime, toDate } from '../data/timetable/osloTime';
import type { Route } from './route';

interface Terms {
  /** For an adult, in kroner. */
  price: (route: Route) => number;
  /** When a ticket ends that starts at a time; there is none when it can't start then. */
  ends: (starts: Date, route: Route) => Date | undefined;
  /** How many journeys a punch card holds. */
  accesses?: number;
  /** Becomes cheaper the more of them somebody buys. */
  isDiscounted?: boolean;
  direction?: '1' | '2';
}

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

const after = (milliseconds: number) => (starts: Date) => new Date(starts.getTime() + milliseconds);

const periodTicket = (days: number, price: number): Terms => ({
  price: ({ zones }) => price * (1 + (zones - 1) / 4),
  ends: after(days * DAY),
});

const boatPrice = ({ kilometresByBoat }: Route) => 50 + 5 * kilometresByBoat;

/** The night buses go from midnight until six. */
function endOfNight(starts: Date) {
  const today = toDate(starts.getTime() / 1000);
  const end = atOsloTime(today, 6 * 3600) * 1000;
  return starts.getTime() < end ? new Date(end) : undefined;
}

const termsByName: Partial<Record<ProductName, Terms>> = {
  single: {
    price: ({ zones }) => 26 + 18 * zones,
    ends: (starts, { zones }) => new Date(starts.getTime() + (60 + 30 * zones) * MINUTE),
    isDiscounted: true,
  },
  hour24: { price: () => 140, ends: after(DAY) },
  night: { price: () => 90, ends: endOfNight },
  period7: periodTicket(7, 320),
  period30: periodTicket(30, 920),
  period180: periodTicket(180, 4600),
  youth: { price: () => 840, ends: after(30 * DAY) },
  carnet: { price: () => 396, ends: after(365 * DAY), accesses: 10 },
  boat: { price: boatPrice, ends: after(180 * MINUTE), direction: '2' },
  boatPeriod: { price: (route) => 20 * boatPrice(route), ends: after(30 * DAY), direction: '1' },
};

export const termsOf = (productId: string) =>
  Object.entries(termsByName).find(([name]) => productIds[name as ProductName] === productId)?.[1];

const REDUCED_SHARES: Record<string, number> = {
  [userProfiles.child.id]: 0.5,
  [userProfiles.youth.id]: 0.5,
  [userProfiles.student.id]: 0.6,
  [userProfiles.senior.id]: 0.5,
  [userProfiles.military.id]: 0.25,
};

/** For one traveller, in whole kroner. */
export const priceFor = (userProfileId: string, { price }: Terms, route: Route) =>
  Math.round(price(route) * (REDUCED_SHARES[userProfileId] ?? 1));

/** Percent off for who has bought as many tickets lately. */
export const DISCOUNT_STEPS = [0, 5, 10, 15, 20, 25, 30, 35, 40];
