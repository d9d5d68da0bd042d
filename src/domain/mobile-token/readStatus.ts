import type { UseQueryResult } from '@tanstack/react-query';
import { ClientNetworkError, RemoteTokenStateError } from '@/platform/mobile-token/tokenErrors';
import type { ReadStatus } from './getMobileTokenStatus';

type Query = Pick<UseQueryResult, 'data' | 'error' | 'errorUpdateCount' | 'failureReason'>;

/** What the query said last goes on while it asks again. Only a refusal takes back what was known. */
export function getReadStatus({ data, error, errorUpdateCount, failureReason }: Query): ReadStatus {
  if (error instanceof RemoteTokenStateError) return 'error';
  if (data !== undefined) return 'success';
  // Without a network nobody waits for the last try.
  return errorUpdateCount > 0 || failureReason instanceof ClientNetworkError ? 'error' : 'loading';
}
