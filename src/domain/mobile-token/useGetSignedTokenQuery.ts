import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useAuthContext } from '@/core/auth/AuthContext';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useAppStateStatus } from '@/core/utils/useAppStateStatus';
import { useDoOnceWhen } from '@/core/utils/useDoOnceWhen';
import type { Token } from '@/platform/mobile-token/types';
import { randomUuid } from '@/platform/randomUuid';
import { getMobileTokenErrorHandlingStrategy } from './errorStrategy';
import { mobileTokenClient } from './mobileTokenClient';
import { useMobileTokenContext } from './MobileTokenContext';
import { MOBILE_TOKEN_QUERY_KEY } from './queryKeys';
import { replaceToken } from './renewToken';

/** The code that an inspector reads, signed anew every ten seconds; null while the phone has no token. */
export function useGetSignedTokenQuery() {
  const { userId } = useAuthContext();
  const { nativeToken } = useMobileTokenContext();
  const queryClient = useQueryClient();

  const signToken = async (token: Token) => {
    try {
      return await mobileTokenClient.encode(token);
    } catch (error) {
      const metadata = { tokenId: token.tokenId, description: 'Error encoding signed token' };
      notifyBugsnag(error, { errorGroupHash: 'GetSignedTokenError', metadata });
      if (getMobileTokenErrorHandlingStrategy(error) === 'reset') {
        await replaceToken({ queryClient, userId, token, traceId: randomUuid() });
      }
      throw error;
    }
  };
  const query = useQuery({
    queryKey: [MOBILE_TOKEN_QUERY_KEY, 'getSignedToken', nativeToken],
    queryFn: () => (nativeToken ? signToken(nativeToken) : null),
    refetchInterval: 10 * ONE_SECOND_MS,
    gcTime: 0,
  });

  // A code that was left behind is too old for an inspector. Android's timers stand still while the phone sleeps.
  useDoOnceWhen(() => void query.refetch(), useAppStateStatus() === 'active');
  return query;
}
