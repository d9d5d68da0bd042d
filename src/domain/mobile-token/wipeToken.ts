import { getCurrentUserIdGlobal } from '@/core/auth/currentUser';
import { logToBugsnag } from '@/core/error-reporting/errorReporting';
import { RemoteTokenStateError } from '@/platform/mobile-token/tokenErrors';
import { leftTokens, rememberLeftTokens } from './leftTokens';
import { mobileTokenClient } from './mobileTokenClient';
import { tokenService } from './tokenService';

/**
 * Removes these tokens and all that the phone holds from the account, and then from the phone. Also one whose answer
 * was lost: it may count in inspection by now, and would keep it from the phone's next token.
 */
export async function wipeToken(tokenIds: string[], traceId: string) {
  for (const tokenId of new Set([...tokenIds, ...(await mobileTokenClient.getTokenIds())])) {
    logToBugsnag(`Wiping token with id ${tokenId}`);
    await removeToken(tokenId, traceId);
  }
  await mobileTokenClient.clear();
}

/** From the account. */
async function removeToken(tokenId: string, traceId: string) {
  try {
    await tokenService.removeToken(tokenId, traceId);
  } catch (error) {
    if (!(error instanceof RemoteTokenStateError)) {
      logToBugsnag(`Other error found during wipe token, ${error}`, { error });
      throw error;
    }
    // What the service no longer knows is gone already, unless it is the service that is ill.
    const userId = getCurrentUserIdGlobal();
    if (userId) await rememberLeftTokens(userId, [tokenId]);
  }
}

/** Resolves to what forgets them: only a service that makes a new token knows which ones are gone. */
export async function removeLeftTokens(userId: string, traceId: string) {
  const removedIds: string[] = [];
  for (const { tokenId, ...owner } of await leftTokens.read()) {
    if (owner.userId !== userId) continue;
    await removeToken(tokenId, traceId).then(
      () => removedIds.push(tokenId),
      // It holds nobody up.
      () => undefined,
    );
  }
  return () => leftTokens.change((left) => left.filter(({ tokenId }) => !removedIds.includes(tokenId)));
}
