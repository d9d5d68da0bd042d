import { useMutation, useQueryClient } from '@tanstack/react-query';
import { logToBugsnag } from '@/core/error-reporting/errorReporting';
import { ONE_HOUR_MS } from '@/core/utils/timeConstants';
import type { Token } from '@/platform/mobile-token/types';
import { mobileTokenClient } from './mobileTokenClient';
import { renewToken } from './renewToken';

export const RENEWAL_CHECK_PERIOD_MS = 6 * ONE_HOUR_MS;

/** Renews a token that would run out before the next check. */
export function usePreemptiveRenewTokenMutation(userId?: string) {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: async ({ token, traceId }: { token?: Token; traceId: string }) => {
      if (!token) return;
      const { tokenId, validityEnd } = token;
      logToBugsnag(`Checking if token (id: ${tokenId}, validityEnd: ${validityEnd}) should be renewed`);
      const isDue = () => mobileTokenClient.shouldRenew(token, RENEWAL_CHECK_PERIOD_MS);
      await renewToken(
        { queryClient, userId, token, traceId },
        { isDue, errorGroupHash: 'GetSignedTokenError' },
      );
    },
  });
}
