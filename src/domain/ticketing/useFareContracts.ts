import { useServerTimeReading } from '@/core/time/TimeContext';
import { getReservationStatus } from './fareContractInfo';
import { getAvailabilityStatus } from './getAvailabilityStatus';
import { useTicketingContext } from './TicketingContext';
import type { AvailabilityStatus, FareContract } from './types';

type Filter = Pick<AvailabilityStatus, 'availability'> & Partial<AvailabilityStatus>;

function matches(fareContract: FareContract, { availability, status }: Filter, now: number) {
  const found = getAvailabilityStatus(fareContract, now);
  return found.availability === availability && (!status || found.status === status);
}

/** The traveller's own tickets that can be used now or later, say. Draws again when one comes in or drops out. */
export function useFareContracts(filter: Filter) {
  const { fareContracts } = useTicketingContext();
  // One digit for each ticket: a text is easily compared each second.
  const found = useServerTimeReading((now) =>
    fareContracts.map((fareContract) => Number(matches(fareContract, filter, now))).join(''),
  );
  return { fareContracts: fareContracts.filter((_, index) => found[index] === '1') };
}

/** Whether the traveller would lose a ticket, or one that is being paid for. */
export function useHasReservationOrAvailableFareContract() {
  const { reservations } = useTicketingContext();
  const { fareContracts } = useFareContracts({ availability: 'available' });
  return (
    fareContracts.length > 0 ||
    reservations.some((reservation) => getReservationStatus(reservation) !== 'rejected')
  );
}
