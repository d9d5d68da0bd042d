import { useAuthContext } from '@/core/auth/AuthContext';
import { isSentOrReceivedFareContract } from '@/domain/ticketing/ownership';
import type { FareContract } from '@/domain/ticketing/types';
import { useGetPhoneByAccountIdQuery } from '../card/useGetPhoneByAccountIdQuery';

/** Of whoever bought the ticket for the traveller. */
export function useBuyerPhoneNumber(fareContract: FareContract) {
  const { abtCustomerId } = useAuthContext();
  const { purchasedBy } = fareContract;
  const isReceived = isSentOrReceivedFareContract(fareContract) && purchasedBy !== abtCustomerId;
  return useGetPhoneByAccountIdQuery(isReceived ? purchasedBy : undefined).data;
}
