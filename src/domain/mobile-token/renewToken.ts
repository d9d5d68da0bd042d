import type { QueryClient } from '@tanstack/react-query';
import { getCurrentUserIdGlobal } from '@/core/auth/currentUser';
import { logToBugsnag, notifyBugsnag } from '@/core/error-reporting/errorReporting';
import type { Token } from '@/platform/mobile-token/types';
import { getMobileTokenErrorHandlingStrategy } from './errorStrategy';
import { mobileTokenClient, runInTokenQueue } from './mobileTokenClient';
import { MOBILE_TOKEN_QUERY_KEY, getNativeTokenKey } from './queryKeys';
import { readTokensAgain } from './readTokensAgain';
import { replaceInspectedToken } from './useIsInspected';
import { wipeToken } from './wipeToken';

interface TokenInUse {
  queryClient: QueryClient;
  userId?: string;
  token: Token;
  traceId: string;
}

interface RenewalOptions {
  /** Asked when the renewal's turn has come. */
  isDue?: () => Promise<boolean>;
  errorGroupHash: string;
}

/** Puts a new token in the place of this one. When it can't be renewed for good, all starts anew without it. */
export async function renewToken(inUse: TokenInUse, { isDue, errorGroupHash }: RenewalOptions) {
  const { queryClient, token, traceId } = inUse;
  const { tokenId } = token;

  const isWiped = await runInTokenQueue(async () => {
    if (!(await isStillInUse(inUse)) || (isDue && !(await isDue()))) return false;
    logToBugsnag(`Try renewing token ${tokenId}`);
    try {
      const renewed = await mobileTokenClient.renew(token, traceId);
      logToBugsnag(`Succesfully renewed token ${renewed.tokenId}`);
      replace(inUse, renewed);
      return false;
    } catch (error) {
      logToBugsnag(`Error renewing token ${tokenId} with trace ID ${traceId}`);
      if (getMobileTokenErrorHandlingStrategy(error) === 'reset') {
        await wipeToken([tokenId], traceId);
        return true;
      }
      const description = `Got an error while renewing token ${tokenId}`;
      notifyBugsnag(error, { errorGroupHash, metadata: { description } });
      await showHeldToken(inUse);
      void readTokensAgain(queryClient);
      return false;
    }
  });
  if (isWiped) resetTokenQueries(queryClient);
}

/** Removes a token that is of no use any more, and starts anew. */
export async function replaceToken(inUse: TokenInUse) {
  const { queryClient, token, traceId } = inUse;
  const isWiped = await runInTokenQueue(async () => {
    if (!(await isStillInUse(inUse))) return false;
    await wipeToken([token.tokenId], traceId);
    return true;
  });
  if (isWiped) resetTokenQueries(queryClient);
}

export const resetTokenQueries = (queryClient: QueryClient) =>
  void queryClient.resetQueries({ queryKey: [MOBILE_TOKEN_QUERY_KEY] });

/** Those before it in the queue may have renewed or removed the token, and another user may have come. */
async function isStillInUse(inUse: TokenInUse) {
  const { queryClient, userId, token } = inUse;
  if (userId !== getCurrentUserIdGlobal()) return false;
  if (queryClient.getQueryData<Token>(getNativeTokenKey(userId))?.tokenId !== token.tokenId) return false;
  const held = await mobileTokenClient.get();
  if (!held || held.tokenId === token.tokenId) return true;
  // Another window has renewed it.
  replace(inUse, held);
  return false;
}

/** With the doubt about it. */
const showHeldToken = async ({ queryClient, userId }: TokenInUse) =>
  void queryClient.setQueryData(getNativeTokenKey(userId), await mobileTokenClient.get());

function replace({ queryClient, userId, token }: TokenInUse, renewed: Token) {
  replaceInspectedToken(queryClient, token, renewed);
  queryClient.setQueryData(getNativeTokenKey(userId), renewed);
}
