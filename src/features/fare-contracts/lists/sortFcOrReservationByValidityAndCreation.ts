import type { FareContract, Reservation } from '@/domain/ticketing/types';

export type TicketOrReservation = FareContract | Reservation;

export const isReservation = (entry: TicketOrReservation): entry is Reservation => !('id' in entry);

/** First what is being paid for, then what is valid, then the rest, and in each the newest first. */
export function sortFcOrReservationByValidityAndCreation(
  entries: TicketOrReservation[],
  isValid: (fareContract: FareContract) => boolean,
) {
  const groupOf = (entry: TicketOrReservation) => {
    if (isReservation(entry)) return 0;
    return isValid(entry) ? 1 : 2;
  };
  return [...entries].sort((a, b) => groupOf(a) - groupOf(b) || +b.created - +a.created);
}
