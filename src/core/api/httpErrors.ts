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

/** Who asks, how late and how often: such answers say nothing of what was asked for. */
const UNHEARD = [401, 408, 429];

/** Whether a service has answered, and said no. Else it may have done what was asked. */
export function isRefusal(failure: unknown) {
  const status = isAxiosError(failure) ? failure.response?.status : undefined;
  return !!status && status >= 400 && status < 500 && !UNHEARD.includes(status);
}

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
