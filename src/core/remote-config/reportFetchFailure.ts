import { logToBugsnag, notifyBugsnag } from '@/core/error-reporting/errorReporting';

/** Firebase's own failures come often and say little: they leave a trace at most. */
export function reportFetchFailure(error: unknown) {
  const details = (error as { userInfo?: { code?: string; message?: string; fatal?: boolean } } | undefined)
    ?.userInfo;
  if (!details?.code || !details.message) notifyBugsnag(error);
  else if (details.code === 'failure' || details.fatal) logToBugsnag('Remote config fetch error', details);
}
