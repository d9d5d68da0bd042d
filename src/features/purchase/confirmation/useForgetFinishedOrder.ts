import { useEffect } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import { forgetFinishedOrder } from './reserveInTurn';

/** Whoever uses the phone next finds nothing of what was paid, and how. */
export function useForgetFinishedOrder() {
  const { userId } = useAuthContext();
  const { fareContracts, sentFareContracts, isLoadingFareContracts } = useTicketingContext();

  useEffect(() => {
    if (userId && !isLoadingFareContracts) {
      void forgetFinishedOrder(userId, { fareContracts, sentFareContracts });
    }
  }, [userId, isLoadingFareContracts, fareContracts, sentFareContracts]);
}
