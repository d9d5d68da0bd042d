import { useTimeContext } from '@/domain/mobile-token/TimeContext';
import { type AvailabilityStatus, getAvailabilityStatus } from './getAvailabilityStatus';
import { useTicketingContext } from './TicketingContext';

type Filter = Pick<AvailabilityStatus, 'availability'> & Partial<AvailabilityStatus>;

/** The traveller's tickets that can be used at a time, or those that no longer can. */
export function useFareContracts({ availability, status }: Filter, now: number) {
  const { fareContracts } = useTicketingContext();
  return {
    fareContracts: fareContracts.filter((fareContract) => {
      const found = getAvailabilityStatus(fareContract, now);
      return found.availability === availability && (!status || found.status === status);
    }),
  };
}

/** Whether the traveller would lose a ticket, or one that is being paid for. */
export function useHasReservationOrAvailableFareContract() {
  const { reservations } = useTicketingContext();
  const { serverNow } = useTimeContext();
  const { fareContracts } = useFareContracts({ availability: 'available' }, serverNow);
  return fareContracts.length > 0 || reservations.some(({ paymentStatus }) => paymentStatus !== 'REJECT');
}
