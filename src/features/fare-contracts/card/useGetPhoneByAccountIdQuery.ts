import { useQuery } from '@tanstack/react-query';
import { ONE_HOUR_MS } from '@/core/utils/timeConstants';
import { getPhoneNumberFromId } from '@/domain/profile/profileApi';

/** A customer's phone number. Asks nothing without an account. */
export const useGetPhoneByAccountIdQuery = (accountId?: string) =>
  useQuery({
    queryKey: ['getPhoneByAccountId', accountId],
    queryFn: async () => (await getPhoneNumberFromId(accountId!)) ?? null,
    enabled: !!accountId,
    staleTime: ONE_HOUR_MS,
    gcTime: ONE_HOUR_MS,
  });
