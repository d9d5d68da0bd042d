import { type CustomerDocuments, toNewestFirst } from './customerDocuments';
import { getAvailabilityStatus } from './getAvailabilityStatus';
import type { CustomerProfile, FareContract, Reservation } from './types';

export interface TicketingState {
  /** The traveller's own, the newest first. */
  fareContracts: FareContract[];
  /** Those that the traveller bought for others, the newest first. */
  sentFareContracts: FareContract[];
  /** Purchases of the last hour that are no tickets yet. */
  reservations: Reservation[];
  /** All whose payment failed. */
  rejectedReservations: Reservation[];
  customerProfile?: CustomerProfile;
}

/** A purchase shows as such until its ticket is here, whichever of the two arrives first. */
export function getTicketingState({ own, sent, ...documents }: CustomerDocuments): TicketingState {
  const orders = new Set([...(own?.orderIds ?? []), ...(sent?.orderIds ?? [])]);
  const withoutTicket = (reservations: Reservation[] = []) =>
    reservations.filter(({ orderId }) => !orders.has(orderId));
  return {
    fareContracts: own?.fareContracts ?? [],
    sentFareContracts: sent?.fareContracts ?? [],
    reservations: withoutTicket(documents.reservations),
    rejectedReservations: withoutTicket(documents.rejectedReservations),
    customerProfile: documents.customerProfile,
  };
}

/** Puts all that can be used now or later in the place of what was thought so. The answer has no other tickets. */
export function withAvailable(
  { own, ...documents }: CustomerDocuments,
  available: FareContract[],
  now: number,
) {
  const ids = new Set(available.map(({ id }) => id));
  const others = (own?.fareContracts ?? []).filter(
    (fareContract) =>
      !ids.has(fareContract.id) && getAvailabilityStatus(fareContract, now).availability !== 'available',
  );
  return {
    ...documents,
    own: {
      fareContracts: toNewestFirst([...available, ...others]),
      orderIds: [...(own?.orderIds ?? []), ...available.map(({ orderId }) => orderId)],
    },
  };
}
