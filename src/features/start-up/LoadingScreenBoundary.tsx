import { type PropsWithChildren, useState } from 'react';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useDelayGate } from '@/ui/components/useDelayGate';
import { LoadingErrorScreen } from './LoadingErrorScreen';
import { LoadingScreen } from './LoadingScreen';
import { useLoadingState } from './useLoadingState';
import { useNotifyBugsnagOnTimeoutStatus } from './useNotifyBugsnagOnTimeoutStatus';

const TIMEOUT_MS = 10_000;

/** Holds the app back until what every screen needs is there. */
export function LoadingScreenBoundary({ children }: PropsWithChildren) {
  const { isLoadingScreenEnabled } = useFeatureTogglesContext();
  const { loading_screen_delay_ms: delayMs } = useRemoteConfigContext();
  const { status, retry, paramsRef } = useLoadingState(TIMEOUT_MS);
  const hasDelayPassed = useDelayGate(delayMs, status === 'success');
  useNotifyBugsnagOnTimeoutStatus(status, paramsRef);

  if (!isLoadingScreenEnabled) return children;
  if (status === 'timeout') return <ErrorOrApp retry={retry}>{children}</ErrorOrApp>;
  return status === 'success' && hasDelayPassed ? children : <LoadingScreen />;
}

/**
 * Decides once. After a start without a network the operator's settings arrive when the traveller already uses the
 * app: an error must not take it away then.
 */
function ErrorOrApp({ retry, children }: PropsWithChildren<{ retry: () => void }>) {
  const { isLoadingErrorScreenEnabled } = useFeatureTogglesContext();
  const [isError] = useState(isLoadingErrorScreenEnabled);
  return isError ? <LoadingErrorScreen retry={retry} /> : children;
}
