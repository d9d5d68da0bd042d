import { useAuthContext } from '@/core/auth/AuthContext';
import { hasAccesses } from './accesses';
import { getAvailabilityStatus } from './getAvailabilityStatus';
import { useTicketingContext } from './TicketingContext';
import type { FareContract } from './types';

/** Whether one customer bought the ticket for another, as far as is known. */
export const isSentOrReceivedFareContract = ({ customerAccountId, purchasedBy }: FareContract) =>
  customerAccountId !== purchasedBy;

/** Tells whether the traveller gave a ticket away. */
export function useIsSentToOthers() {
  const { abtCustomerId } = useAuthContext();
  const { sentFareContracts } = useTicketingContext();
  return (fareContract: FareContract) =>
    abtCustomerId
      ? isSentOrReceivedFareContract(fareContract) && fareContract.customerAccountId !== abtCustomerId
      : // An app that opened without a network may not know its customer's account.
        sentFareContracts.some(({ id }) => id === fareContract.id);
}

const isOwnUpcoming = (fareContract: FareContract, now: number, accountId?: string) =>
  fareContract.customerAccountId === accountId &&
  getAvailabilityStatus(fareContract, now).status === 'upcoming';

/** Whether the traveller can start it before its time. */
export const isCanBeActivatedNowFareContract = (
  fareContract: FareContract,
  now: number,
  accountId?: string,
) => !hasAccesses(fareContract) && isOwnUpcoming(fareContract, now, accountId);

/** Whether the traveller can start a journey of their carnet. */
export const isCanBeConsumedNowFareContract = (fareContract: FareContract, now: number, accountId?: string) =>
  hasAccesses(fareContract) && isOwnUpcoming(fareContract, now, accountId);
