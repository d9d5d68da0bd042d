import { useEffect, useState } from 'react';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';

/** Whether the token has been loading for longer than a traveller can wait. */
export function useTokenTimeout(isLoading: boolean) {
  const { token_timeout_in_seconds: seconds } = useRemoteConfigContext();
  const [hasTimedOut, setHasTimedOut] = useState(false);

  useEffect(() => {
    if (!isLoading || seconds <= 0) return;
    const timer = setTimeout(() => {
      setHasTimedOut(true);
      notifyBugsnag(new Error(`Token loading timed out after ${seconds} seconds`), {
        errorGroupHash: 'TokenLoadingTimeoutError',
        metadata: { description: 'Native and remote tokens took too long to load.' },
      });
    }, seconds * ONE_SECOND_MS);
    return () => {
      clearTimeout(timer);
      setHasTimedOut(false);
    };
  }, [isLoading, seconds]);

  return hasTimedOut;
}
