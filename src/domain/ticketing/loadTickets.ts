import type { CustomerDocuments } from './customerDocuments';
import { getAvailabilityStatus } from './getAvailabilityStatus';
import { type Tickets, toNewestFirst } from './readTickets';
import { getFareContracts } from './ticketingApi';
import type { FareContract } from './types';

/**
 * Asks for the tickets that can be used. When one that is known to be usable is missing there, those that are over tell
 * what has become of it: it may have been refunded.
 */
export async function loadTickets(known: FareContract[] = [], now: number): Promise<Tickets> {
  const available = await getFareContracts('available');
  const ids = toIds(available);
  if (known.every((fareContract) => ids.has(fareContract.id) || !isAvailable(fareContract, now))) {
    return available;
  }
  const historical = await getFareContracts('historical');
  return {
    fareContracts: [...available.fareContracts, ...historical.fareContracts],
    orderIds: [...available.orderIds, ...historical.orderIds],
    isPartial: available.isPartial || historical.isPartial,
  };
}

/** Puts what was loaded in the place of what was known. A ticket that could be used and isn't there is gone. */
export function withLoaded({ own, ...documents }: CustomerDocuments, loaded: Tickets, now: number) {
  const ids = toIds(loaded);
  const others = (own?.fareContracts ?? []).filter(
    (fareContract) => !ids.has(fareContract.id) && (loaded.isPartial || !isAvailable(fareContract, now)),
  );
  return {
    ...documents,
    own: {
      fareContracts: toNewestFirst([...loaded.fareContracts, ...others]),
      orderIds: [...(own?.orderIds ?? []), ...loaded.orderIds],
    },
  };
}

const toIds = ({ fareContracts }: Tickets) => new Set(fareContracts.map(({ id }) => id));

const isAvailable = (fareContract: FareContract, now: number) =>
  getAvailabilityStatus(fareContract, now).availability === 'available';
