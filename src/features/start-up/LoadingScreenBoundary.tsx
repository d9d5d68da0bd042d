import type { PropsWithChildren } from 'react';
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
  const { isLoadingScreenEnabled, isLoadingErrorScreenEnabled } = useFeatureTogglesContext();
  const { loading_screen_delay_ms: delayMs } = useRemoteConfigContext();
  const { status, retry, paramsRef } = useLoadingState(TIMEOUT_MS);
  const hasDelayPassed = useDelayGate(delayMs, status === 'success');
  useNotifyBugsnagOnTimeoutStatus(status, paramsRef);

  if (!isLoadingScreenEnabled) return children;
  if (status === 'timeout') {
    return isLoadingErrorScreenEnabled ? <LoadingErrorScreen retry={retry} /> : children;
  }
  return status === 'success' && hasDelayPassed ? children : <LoadingScreen />;
}
