import { type RefObject, useEffect } from 'react';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import type { LoadingBoundaryStatus, LoadingParams } from './useLoadingState';

/** Reports what was missing each time that the app took too long to start. */
export function useNotifyBugsnagOnTimeoutStatus(
  status: LoadingBoundaryStatus,
  paramsRef: RefObject<LoadingParams>,
) {
  useEffect(() => {
    if (status !== 'timeout') return;
    notifyBugsnag('Loading boundary timeout', {
      errorGroupHash: 'LoadingBoundaryTimeoutError',
      metadata: { ...paramsRef.current },
    });
  }, [status, paramsRef]);
}
