import { logToBugsnag } from '@/core/error-reporting/errorReporting';
import { RemoteTokenStateError } from '@/platform/mobile-token/tokenErrors';
import { mobileTokenClient } from './mobileTokenClient';
import { tokenService } from './tokenService';

/** Removes these tokens from the account, and then the phone's own from the phone. */
export async function wipeToken(tokenIds: string[], traceId: string) {
  for (const tokenId of tokenIds) {
    logToBugsnag(`Wiping token with id ${tokenId}`);
    await removeToken(tokenId, traceId);
  }
  await mobileTokenClient.clear();
}

/** From the account. */
export async function removeToken(tokenId: string, traceId: string) {
  try {
    await tokenService.removeToken(tokenId, traceId);
  } catch (error) {
    // What the service no longer knows is gone already.
    if (error instanceof RemoteTokenStateError) return;
    logToBugsnag(`Other error found during wipe token, ${error}`, { error });
    throw error;
  }
}
