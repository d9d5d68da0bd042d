import { getCurrentUserIdGlobal } from '@/core/auth/currentUser';
import { logToBugsnag, notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { readStored } from '@/core/storage/readStored';
import { storage } from '@/core/storage/storage';
import { getMobileTokenErrorHandlingStrategy, getSdkErrorTokenIds } from './errorStrategy';
import { rememberLeftTokens } from './leftTokens';
import { mobileTokenClient, runInTokenQueue } from './mobileTokenClient';
import { removeLeftTokens, wipeToken } from './wipeToken';

const LAST_USER_KEY = '@ORV_last_mobile_token_user';

/** The user's token from this phone, or a new one. */
export const loadNativeToken = (userId: string, traceId: string) =>
  runInTokenQueue(async () => {
    if (userId !== getCurrentUserIdGlobal()) throw new Error('Somebody else uses the app by now');
    logToBugsnag(`Loading mobile token state for user ${userId}`);
    try {
      const token = await getToken(userId, traceId);
      // First, so that an app that ends meanwhile finds its new token again.
      await storage.set(LAST_USER_KEY, userId);
      return token ?? (await createToken(userId, traceId));
    } catch (error) {
      reportLoadError(error, traceId);
      throw error;
    }
  });

/** Nothing when the phone holds none that is the user's, and good. */
async function getToken(userId: string, traceId: string) {
  const { isRead, value: lastUserId } = await readStored(LAST_USER_KEY);
  // A second token beside one that is only out of reach would take inspection nowhere.
  if (!isRead) throw new Error('Whose the travel token is could not be read');
  if (lastUserId !== userId) {
    // What it still holds, with its key, is of whoever used the phone before: no log-out has removed it.
    if (lastUserId) await rememberLeftTokens(lastUserId, await mobileTokenClient.getTokenIds(lastUserId));
    await mobileTokenClient.clear();
    return undefined;
  }
  try {
    return await mobileTokenClient.get();
  } catch (error) {
    logToBugsnag(`Get token error ${error}`, { error });
    const strategy = getMobileTokenErrorHandlingStrategy(error);
    if (strategy === 'unspecified') {
      logToBugsnag('Get token error unspecified resolution', { error });
      reportLoadError(error, traceId);
      throw error;
    }
    logToBugsnag('Get token needs to reset token', { error });
    await wipeToken(getSdkErrorTokenIds(error), traceId);
    reportLoadError(error, traceId);
    return undefined;
  }
}

async function createToken(userId: string, traceId: string) {
  const forgetLeftTokens = await removeLeftTokens(userId, traceId);
  logToBugsnag('Creating new mobile token');
  try {
    const token = await mobileTokenClient.create(traceId);
    logToBugsnag(`Created new token ${token.tokenId}`);
    await forgetLeftTokens();
    return token;
  } catch (error) {
    logToBugsnag('Got error while creating new mobile token ', { error });
    reportLoadError(error, traceId);
    throw error;
  }
}

const reportLoadError = (error: unknown, traceId: string) =>
  notifyBugsnag(error, {
    tab: 'token',
    metadata: { traceId, description: 'Error loading mobile token state' },
  });
