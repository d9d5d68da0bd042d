import { useEffect, useState } from 'react';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import type { MobileTokenStatus } from './types';

/** Whether the token is loading, and has been for longer than a traveller can wait. A failure in between ends no wait. */
export function useTokenTimeout(status: MobileTokenStatus) {
  const { token_timeout_in_seconds: seconds } = useRemoteConfigContext();
  const [hasTimedOut, setHasTimedOut] = useState(false);
  const isLoading = status === 'loading';
  const isKnown = status === 'success-and-inspectable' || status === 'success-not-inspectable';
  if (isKnown && hasTimedOut) setHasTimedOut(false);

  useEffect(() => {
    if (!isLoading || hasTimedOut || seconds <= 0) return;
    const timer = setTimeout(() => {
      setHasTimedOut(true);
      notifyBugsnag(new Error(`Token loading timed out after ${seconds} seconds`), {
        errorGroupHash: 'TokenLoadingTimeoutError',
        metadata: { description: 'Native and remote tokens took too long to load.' },
      });
    }, seconds * ONE_SECOND_MS);
    return () => clearTimeout(timer);
  }, [isLoading, hasTimedOut, seconds]);

  return isLoading && hasTimedOut;
}
