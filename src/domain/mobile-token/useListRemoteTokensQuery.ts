import { useQuery } from '@tanstack/react-query';
import { shouldRetry } from '@/core/api/queryClient';
import { useAuthContext } from '@/core/auth/AuthContext';
import { logToBugsnag } from '@/core/error-reporting/errorReporting';
import { RemoteTokenStateError } from '@/platform/mobile-token/tokenErrors';
import { randomUuid } from '@/platform/randomUuid';
import { getRemoteTokensKey } from './queryKeys';
import { toRemoteToken } from './remoteTokens';
import { tokenService } from './tokenService';

/** The account's phones and travel cards. */
export function useListRemoteTokensQuery(enabled: boolean, tokenId?: string, secureContainer?: string) {
  const { userId } = useAuthContext();
  return useQuery({
    queryKey: getRemoteTokensKey(userId, tokenId, secureContainer),
    queryFn: () => {
      logToBugsnag(`Listing tokens for user ${userId}`);
      return tokenService.listTokens(secureContainer!, randomUuid());
    },
    select: (tokens) => tokens.map((token) => toRemoteToken(token, tokenId)),
    enabled,
    // A token that is turned down stays so until it is renewed.
    retry: (retryCount, failure) =>
      !(failure instanceof RemoteTokenStateError) && shouldRetry(retryCount, failure),
  });
}
