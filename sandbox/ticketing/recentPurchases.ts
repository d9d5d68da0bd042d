/*
 * Turns an account's newest purchases into the records from which the app offers the same purchase
 * again. The tickets come from select newest first, so cutting the list afterwards drops the
 * oldest.
 */
import type { BackendRecentFareContract } from '../../src/domain/ticketing/offerTypes';
import { termsOf } from './priceList';
import type { FareContract, TravelRight } from './records';
import type { Tickets } from './tickets';

type RecentPurchase = Omit<BackendRecentFareContract, 'direction'> & Pick<TravelRight, 'direction'>;

const KEPT = 20;

/** What somebody has bought lately, for a repeated purchase. */
export const listRecentPurchases = (tickets: Tickets, accountId: string) =>
  tickets
    .select(({ purchasedBy, travelRights }) => {
      // The first travel right speaks for the whole ticket, so each ticket needs at least one.
      const isForSale = !!termsOf(travelRights[0]!.fareProductRef);
      return purchasedBy === accountId && isForSale;
    })
    .slice(0, KEPT)
    .map(toPurchase);

function toPurchase({ created, travelRights }: FareContract): RecentPurchase {
  const { fareProductRef, tariffZoneRefs = [], startPointRef, endPointRef, direction } = travelRights[0]!;
  const users: Record<string, string> = {};
  for (const { userProfileRef } of travelRights) {
    // The counts are kept as text: two adults and a child become '2' and '1' under their profiles.
    if (userProfileRef) users[userProfileRef] = String(Number(users[userProfileRef] ?? 0) + 1);
  }
  return {
    created_at: created.toISOString(),
    products: [fareProductRef],
    users,
    zones: tariffZoneRefs,
    point_to_point_validity:
      startPointRef && endPointRef ? { fromPlace: startPointRef, toPlace: endPointRef } : undefined,
    direction,
  };
}
