import type { CustomerDocuments } from './customerDocuments';
import type { CustomerProfile, FareContract, Reservation } from './types';

export interface TicketingState {
  /** The traveller's own, the newest first. */
  fareContracts: FareContract[];
  /** Those that the traveller bought for others, the newest first. */
  sentFareContracts: FareContract[];
  /** The orders of all tickets, also of those that the app can't read. */
  ticketOrderIds: ReadonlySet<unknown>;
  /** Purchases of the last hour that are no tickets yet. */
  reservations: Reservation[];
  /** All whose payment failed. */
  rejectedReservations: Reservation[];
  customerProfile?: CustomerProfile;
}

/** A purchase shows as such until its ticket is here, whichever of the two arrives first. */
export function getTicketingState({ own, sent, ...documents }: CustomerDocuments): TicketingState {
  const ticketOrderIds = new Set([...(own?.orderIds ?? []), ...(sent?.orderIds ?? [])]);
  const withoutTicket = (reservations: Reservation[] = []) =>
    reservations.filter(({ orderId }) => !ticketOrderIds.has(orderId));
  return {
    fareContracts: own?.fareContracts ?? [],
    sentFareContracts: sent?.fareContracts ?? [],
    ticketOrderIds,
    reservations: withoutTicket(documents.reservations),
    rejectedReservations: withoutTicket(documents.rejectedReservations),
    customerProfile: documents.customerProfile,
  };
}
