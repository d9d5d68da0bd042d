import axios, {
  type AxiosError,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
  isAxiosError,
} from 'axios';
import { getCurrentUserIdGlobal, getIdTokenGlobal } from '@/core/auth/currentUser';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { androidApiLevel, appVersion, osName, osVersion } from '@/platform/deviceInfo';
import { randomUuid } from '@/platform/randomUuid';
import { settings } from '@/platform/settings';
import { withoutNulls } from '@/platform/withoutNulls';
import { getHttpErrorMetadata, getHttpErrorType } from './httpErrors';
import { setOperatorTime } from './operatorTime';
import {
  AppIdentifierHeaderName,
  AppVersionHeaderName,
  Authorization,
  DistributionChannelHeaderName,
  FirebaseAuthIdHeaderName,
  InstallIdHeaderName,
  PlatformHeaderName,
  PlatformVersionHeaderName,
  RequestIdHeaderName,
} from './requestHeaders';

declare module 'axios' {
  // The type parameters must be those of axios.
  // oxlint-disable-next-line no-unused-vars
  interface AxiosRequestConfig<D = any, P = any> {
    /** Sends the user's id token along. */
    authWithIdToken?: boolean;
    /** Says which failures the caller expects: they are not reported, and keep the status of the answer. */
    skipErrorLogging?: (failure: AxiosError) => boolean;
    /** Where the request was made. */
    madeAt?: Error;
    /** When it was made, in epoch milliseconds. */
    askedAt?: number;
  }
}

export const { CancelToken, isCancel } = axios;

let installId: string | undefined;

/** Every request from now on names this installation. */
export function setInstallId(newInstallId: string) {
  installId = newInstallId;
}

export function createClient(baseURL: string) {
  // iOS gives up by itself after a minute, Android never.
  const timeout = 60 * ONE_SECOND_MS;
  // To look for cookies, which the operator doesn't use, Android would load a whole browser before the first request.
  const newClient = axios.create({ baseURL, timeout, withCredentials: false });
  // Synchronous, so that the stack still leads to whoever makes the request.
  newClient.interceptors.request.use((request) => requestHandler(requestIdTokenHandler(request)), null, {
    synchronous: true,
  });
  newClient.interceptors.response.use(responseHandler, responseErrorHandler);
  return newClient;
}

/** Sends all requests to the operator. */
export const client = createClient(settings.operatorApiUrl);

function requestIdTokenHandler(request: InternalAxiosRequestConfig) {
  if (request.authWithIdToken) {
    const idToken = getIdTokenGlobal();
    request.headers.set(Authorization, idToken ? `Bearer ${idToken}` : null);
  }
  return request;
}

function requestHandler(request: InternalAxiosRequestConfig) {
  request.madeAt = new Error('Inner error');
  request.askedAt = Date.now();
  // A header without a value is left out.
  request.headers.set({
    [RequestIdHeaderName]: randomUuid(),
    [InstallIdHeaderName]: installId || null,
    [FirebaseAuthIdHeaderName]: getCurrentUserIdGlobal() || null,
    [DistributionChannelHeaderName]: 'App',
    [AppVersionHeaderName]: appVersion,
    [PlatformHeaderName]: osName,
    [PlatformVersionHeaderName]: osName === 'android' ? String(androidApiLevel) : osVersion,
    [AppIdentifierHeaderName]: 'no.kelvora.store',
  });
  return request;
}

/** The operator's services write null where a field has no value. An answer without content is null as a whole. */
function responseHandler(response: AxiosResponse) {
  // An answer from a cache may be old: the time now is the one that it tells, or any later one.
  setOperatorTime(response.headers.date, (isFresh(response) && response.config.askedAt) || 0);
  response.data = response.data === '' ? null : withoutNulls(response.data);
  return response;
}

/**
 * Whether the answer surely comes from the server, and not from a cache. Caches on the way add an `age` to it. Those of
 * the phone and the browser add nothing, but they keep only answers to `get`, and none that says `no-store`.
 */
const isFresh = ({ config, headers }: AxiosResponse) =>
  !Number(headers.age) && (config.method !== 'get' || /\bno-store\b/i.test(String(headers['cache-control'])));

function responseErrorHandler(failure: unknown) {
  if (!isAxiosError(failure)) {
    notifyBugsnag(failure);
    throw failure;
  }
  if (failure.config?.skipErrorLogging?.(failure)) throw failure;

  if (getHttpErrorType(failure) === 'default') {
    failure.stack = [failure.stack, failure.config?.madeAt?.stack].join('\n');
    notifyBugsnag(failure, { tab: 'api', metadata: getHttpErrorMetadata(failure) });
  }
  failure.status = getUpstreamErrorCode(failure.response?.data) ?? failure.status;
  throw failure;
}

/** The code of the service behind the operator's API that turned the request down. */
function getUpstreamErrorCode(answer: { upstreamError?: string } | undefined): number | undefined {
  if (!answer?.upstreamError) return undefined;
  try {
    const upstreamError = JSON.parse(answer.upstreamError);
    return 'errorCode' in upstreamError && 'shortNorwegian' in upstreamError
      ? upstreamError.errorCode
      : undefined;
  } catch {
    return undefined;
  }
}
