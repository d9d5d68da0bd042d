import { isAxiosError, isCancel } from 'axios';
import { FirebaseAuthIdHeaderName, RequestIdHeaderName } from './requestHeaders';

export type HttpErrorType = 'cancel' | 'timeout' | 'default' | 'network-error' | 'unknown';

/** `cancelIsTimeout`: the request was aborted because its time ran out, see `useTimeoutRequest`. */
export function getHttpErrorType(failure: unknown, cancelIsTimeout = false): HttpErrorType {
  if (isCancel(failure)) return cancelIsTimeout ? 'timeout' : 'cancel';
  if (!isAxiosError(failure)) return 'unknown';
  if (failure.response && failure.code !== 'ERR_NETWORK') return 'default';
  return failure.code === 'ECONNABORTED' ? 'timeout' : 'network-error';
}

const getStatus = (failure: unknown) => (isAxiosError(failure) ? failure.response?.status : undefined) ?? 0;

/** Whether a service has answered with one of these statuses. */
export const hasStatus = (failure: unknown, ...statuses: number[]) => statuses.includes(getStatus(failure));

/** Whether a service has refused the request, and has certainly changed nothing. After a time-out nobody knows. */
export function isTurnedDown(failure: unknown) {
  const status = getStatus(failure);
  return status >= 400 && status < 500 && status !== 408;
}

/** Whether it refuses what was asked for, and not only asks for a login (401) or for patience (429). */
export const isRefusal = (failure: unknown) => isTurnedDown(failure) && !hasStatus(failure, 401, 429);

export type HttpErrorMetadata = {
  requestId?: string;
  firebaseAuthId?: string;
  requestCode?: string;
  requestBaseUrl?: string;
  requestUrl?: string;
  requestMessage?: string;
  responseStatus?: number;
  responseStatusText?: string;
  /** JSON text, also when there was no answer. */
  responseData: string;
};

/** The facts of a failed request that may be reported: never what it sent. */
export function getHttpErrorMetadata(failure: unknown): HttpErrorMetadata {
  const { config, response, code, message } = isAxiosError(failure) ? failure : {};
  return {
    requestId: config?.headers?.[RequestIdHeaderName] ?? undefined,
    firebaseAuthId: config?.headers?.[FirebaseAuthIdHeaderName] ?? undefined,
    requestCode: code,
    requestBaseUrl: config?.baseURL,
    requestUrl: config?.url,
    requestMessage: message,
    responseStatus: response?.status,
    responseStatusText: response?.statusText,
    responseData: JSON.stringify(response?.data || 'No response data'),
  };
}
