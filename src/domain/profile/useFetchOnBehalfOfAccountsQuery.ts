import { useQuery } from '@tanstack/react-query';
import { useAuthContext } from '@/core/auth/AuthContext';
import { HALF_DAY_MS } from '@/core/utils/timeConstants';
import { type OnBehalfOfAccount, fetchOnBehalfOfAccounts } from '@/domain/profile/profileApi';
import type { TicketRecipient } from '@/domain/ticketing/types';

export const FETCH_ON_BEHALF_OF_ACCOUNTS_QUERY_KEY = 'FETCH_ON_BEHALF_OF_ACCOUNTS';

/** Whom the traveller has bought tickets for, and saved. */
export function useFetchOnBehalfOfAccountsQuery({ enabled }: { enabled: boolean }) {
  const { userId } = useAuthContext();
  return useQuery({
    queryKey: [FETCH_ON_BEHALF_OF_ACCOUNTS_QUERY_KEY, userId],
    queryFn: fetchOnBehalfOfAccounts,
    enabled,
    retry: false,
    staleTime: HALF_DAY_MS,
    gcTime: HALF_DAY_MS,
    select: toRecipients,
  });
}

const toRecipients = (accounts: OnBehalfOfAccount[]): TicketRecipient[] =>
  accounts.map(({ sentToAccountId, sentToAlias, sentToPhoneNumber }) => ({
    accountId: sentToAccountId,
    name: sentToAlias,
    phoneNumber: sentToPhoneNumber,
  }));
