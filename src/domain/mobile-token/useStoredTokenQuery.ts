import { useQuery } from '@tanstack/react-query';
import { mobileTokenClient } from './mobileTokenClient';
import { MOBILE_TOKEN_QUERY_KEY } from './queryKeys';

/** The token that an earlier run has left on this phone, else null. It needs neither a network nor a login. */
export const useStoredTokenQuery = (enabled: boolean, userId?: string) =>
  useQuery({
    queryKey: [MOBILE_TOKEN_QUERY_KEY, 'storedToken', userId],
    queryFn: async () => (await mobileTokenClient.get()) ?? null,
    enabled,
    staleTime: Infinity,
  });
