import { Fragment, type PropsWithChildren, useState } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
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
  const { authenticationType } = useAuthContext();
  const { status, userId, isUsable, retry, paramsRef } = useLoadingState(TIMEOUT_MS);
  const hasDelayPassed = useDelayGate(delayMs, status === 'success');
  useNotifyBugsnagOnTimeoutStatus(status, paramsRef);

  // Once open, the app stays: a ticket may be on the screen. Only another user gets it anew, not the anonymous first one
  // of an app that has opened without any.
  const [opened, setOpened] = useState<{ userId?: string }>();
  const isFirstUser = !opened?.userId && authenticationType === 'anonymous';
  const isOpen = opened !== undefined && (!userId || userId === opened.userId || isFirstUser);
  const isError = status === 'timeout' && !isUsable && isLoadingErrorScreenEnabled;
  const opensNow = status === 'success' ? hasDelayPassed : status === 'timeout' && !isError;
  if (!isOpen && opensNow) setOpened({ userId });

  if (!isLoadingScreenEnabled) return children;
  if (isOpen) return <Fragment key={opened.userId}>{children}</Fragment>;
  return isError ? <LoadingErrorScreen retry={retry} /> : <LoadingScreen />;
}
