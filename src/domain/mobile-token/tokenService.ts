import { type AxiosRequestConfig, isAxiosError } from 'axios';
import { client } from '@/core/api/client';
import { getHttpErrorType } from '@/core/api/httpErrors';
import { readAnswer } from '@/core/api/readAnswer';
import { getCurrentUserIdGlobal } from '@/core/auth/currentUser';
import { storage } from '@/core/storage/storage';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { deviceName, isEmulator } from '@/platform/deviceInfo';
import { ClientNetworkError, parseRemoteError } from '@/platform/mobile-token/tokenErrors';
import type { PendingTokenDetails, TokenIssuer } from '@/platform/mobile-token/types';
import { Activation, Initiation, Removal, TokenList, TokenToggleDetails } from './schemas';

/** Where a developer has the app look for the token service. */
export const DEBUG_ADDRESS_KEY = '@ORV_debug_token_server_ip_address';

interface TokenStatusReport {
  mobileTokenId?: string;
  mobileTokenStatus: 'attested' | 'non-attested' | 'error';
  /** Leads to the requests that failed. */
  mobileTokenErrorCorrelationId?: string;
}

interface TokenRequest {
  traceId?: string;
  /** Proves that the phone holds the token. */
  signedToken?: string;
  headers?: Record<string, string>;
  body?: object;
}

/** The operator's service for travel tokens. Each call rejects with what it means for the token, if anything. */
export const tokenService = {
  async initiateNewMobileToken(attestationPreference, traceId, { type, data }) {
    const answer = await post('/tokens/v4/init', {
      traceId,
      headers: { 'Orv-Is-Emulator': String(isEmulator) },
      body: { name: deviceName, attestationPreference, deviceInfo: data, deviceInfoType: type },
    });
    return readAnswer(Initiation, answer).pendingTokenDetails;
  },
  activateNewMobileToken: (pending, traceId) => finish('/tokens/v4/activate', pending, { traceId }),
  async initiateMobileTokenRenewal(_token, signedToken, traceId) {
    const answer = await post('/tokens/v4/renew', { traceId, signedToken });
    return readAnswer(Initiation, answer).pendingTokenDetails;
  },
  completeMobileTokenRenewal: (pending, signedToken, _attestation, traceId) =>
    finish('/tokens/v4/complete', pending, { signedToken, traceId }),

  /** Whether it was there to be removed. */
  async removeToken(tokenId: string, traceId: string) {
    const answer = await post('/tokens/v4/remove', { traceId, body: { tokenId } });
    return readAnswer(Removal, answer).removed;
  },
  async listTokens(signedToken: string, traceId: string) {
    return readAnswer(TokenList, await get('/tokens/v4/list', { traceId, signedToken })).tokens;
  },
  /** Moves inspection to that token. Gives all of the account's. */
  async toggle(tokenId: string, traceId: string, bypassRestrictions: boolean) {
    const body = { tokenId, bypassRestrictions };
    return readAnswer(TokenList, await post('/tokens/v4/toggle', { traceId, body })).tokens;
  },
  getTokenToggleDetails: async () =>
    readAnswer(TokenToggleDetails, await get('/tokens/v4/toggle/details', {})),
  async postTokenStatus(report: TokenStatusReport) {
    await client.post('/token/v1/status', report, await getOptions());
  },
} satisfies TokenIssuer & Record<string, unknown>;

/** The key of the new token stays on the phone. */
async function finish(path: string, { tokenId, deviceInfo }: PendingTokenDetails, request: TokenRequest) {
  const answer = await post(path, { ...request, body: { tokenId, deviceInfo } });
  return readAnswer(Activation, answer).activeTokenDetails;
}

const get = (url: string, request: TokenRequest) => send({ method: 'get', url }, request);
const post = (url: string, request: TokenRequest) => send({ method: 'post', url }, request);

async function send(
  config: AxiosRequestConfig,
  { traceId, signedToken, headers, body }: TokenRequest,
): Promise<unknown> {
  try {
    const { data } = await client.request({
      ...(await getOptions()),
      ...config,
      data: body,
      skipErrorLogging: (failure) => getTokenError(failure) !== undefined,
      headers: { ...headers, 'Orv-Correlation-Id': traceId, 'Orv-Signed-Token': signedToken },
    });
    return data;
  } catch (failure) {
    if (isAxiosError(failure) && getHttpErrorType(failure) === 'network-error') {
      throw new ClientNetworkError(failure.message);
    }
    throw getTokenError(failure) ?? failure;
  }
}

const getTokenError = (failure: unknown) =>
  isAxiosError(failure) ? parseRemoteError(failure.response?.data) : undefined;

const getOptions = async (): Promise<AxiosRequestConfig> => ({
  authWithIdToken: true,
  timeout: 15 * ONE_SECOND_MS,
  baseURL: await getBaseUrl(),
});

/** The operator's own address, unless a developer has set another. */
async function getBaseUrl() {
  const debugAddress = await storage.get(DEBUG_ADDRESS_KEY);
  if (!debugAddress) return undefined;
  client.defaults.headers.common['entur-customer-account-id'] =
    `ORV:CustomerAccount:${getCurrentUserIdGlobal()}`;
  return debugAddress;
}
