import { type AxiosRequestConfig, isAxiosError } from 'axios';
import { client } from '@/core/api/client';
import { getHttpErrorType } from '@/core/api/httpErrors';
import { getCurrentUserIdGlobal } from '@/core/auth/currentUser';
import { storage } from '@/core/storage/storage';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { deviceName, isEmulator } from '@/platform/deviceInfo';
import { ClientNetworkError, parseRemoteError } from '@/platform/mobile-token/tokenErrors';
import type { ActiveTokenDetails, PendingTokenDetails, TokenIssuer } from '@/platform/mobile-token/types';
import type { ListedToken, TokenToggleDetails } from './types';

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
    const answer = await post<{ pendingTokenDetails: PendingTokenDetails }>('/tokens/v4/init', {
      traceId,
      headers: { 'Orv-Is-Emulator': String(isEmulator) },
      body: { name: deviceName, attestationPreference, deviceInfo: data, deviceInfoType: type },
    });
    return answer.pendingTokenDetails;
  },
  activateNewMobileToken: (pending, traceId) => finish('/tokens/v4/activate', pending, { traceId }),
  async initiateMobileTokenRenewal(_token, signedToken, traceId) {
    const answer = await post<{ pendingTokenDetails: PendingTokenDetails }>('/tokens/v4/renew', {
      traceId,
      signedToken,
    });
    return answer.pendingTokenDetails;
  },
  completeMobileTokenRenewal: (pending, signedToken, _attestation, traceId) =>
    finish('/tokens/v4/complete', pending, { signedToken, traceId }),

  /** Whether it was there to be removed. */
  async removeToken(tokenId: string, traceId: string) {
    const answer = await post<{ removed: boolean }>('/tokens/v4/remove', { traceId, body: { tokenId } });
    return answer.removed;
  },
  async listTokens(signedToken: string, traceId: string) {
    const answer = await get<{ tokens?: ListedToken[] }>('/tokens/v4/list', { traceId, signedToken });
    return answer.tokens ?? [];
  },
  /** Moves inspection to that token. Gives all of the account's. */
  async toggle(tokenId: string, traceId: string, bypassRestrictions: boolean) {
    const body = { tokenId, bypassRestrictions };
    const answer = await post<{ tokens?: ListedToken[] }>('/tokens/v4/toggle', { traceId, body });
    return answer.tokens ?? [];
  },
  getTokenToggleDetails: () => get<TokenToggleDetails>('/tokens/v4/toggle/details', {}),
  async postTokenStatus(report: TokenStatusReport) {
    await client.post('/token/v1/status', report, await getOptions());
  },
} satisfies TokenIssuer & Record<string, unknown>;

/** The key of the new token stays on the phone. */
async function finish(path: string, { tokenId, deviceInfo }: PendingTokenDetails, request: TokenRequest) {
  const answer = await post<{ activeTokenDetails: ActiveTokenDetails }>(path, {
    ...request,
    body: { tokenId, deviceInfo },
  });
  return answer.activeTokenDetails;
}

const get = <Answer>(url: string, request: TokenRequest) => send<Answer>({ method: 'get', url }, request);
const post = <Answer>(url: string, request: TokenRequest) => send<Answer>({ method: 'post', url }, request);

async function send<Answer>(
  config: AxiosRequestConfig,
  { traceId, signedToken, headers, body }: TokenRequest,
) {
  try {
    const { data } = await client.request<Answer>({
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
