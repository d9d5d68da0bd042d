import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider, initialWindowMetrics } from 'react-native-safe-area-context';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AuthContext, type AuthContextState } from '@/core/auth/AuthContext';
import {
  FirestoreConfigurationContext,
  type FirestoreConfigurationContextState,
} from '@/core/configuration/FirestoreConfigurationContext';
import { FeatureTogglesContext, type FeatureToggles } from '@/core/feature-toggles/FeatureTogglesContext';
import { RemoteConfigContext, type RemoteConfigContextState } from '@/core/remote-config/RemoteConfigContext';
import { errorReporter } from '@/platform/errorReporter';
import { LoadingScreenBoundary } from './LoadingScreenBoundary';

// The onboarding reads ten other holders.
vi.mock('./useIsLoadingAppState', () => ({ useIsLoadingAppState: () => false }));

const notify = vi.spyOn(errorReporter, 'notify').mockReturnValue(undefined);
vi.spyOn(errorReporter, 'leaveBreadcrumb').mockReturnValue(undefined);
const retryAuth = vi.fn();
const resubscribeFirestoreConfig = vi.fn();

const ready = {
  userId: 'kari',
  authStatus: 'authenticated',
  firestoreConfigStatus: 'success',
  isLoaded: true,
  isLoadingScreenEnabled: true,
  isLoadingErrorScreenEnabled: true,
};
const waiting = { ...ready, authStatus: 'fetching-id-token' };

const App = (state: typeof ready) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <FeatureTogglesContext value={state as object as FeatureToggles}>
      <RemoteConfigContext
        value={{ ...state, loading_screen_delay_ms: 200 } as object as RemoteConfigContextState}
      >
        <AuthContext value={{ ...state, retryAuth } as object as AuthContextState}>
          <FirestoreConfigurationContext
            value={{ ...state, resubscribeFirestoreConfig } as object as FirestoreConfigurationContextState}
          >
            <LoadingScreenBoundary>Journeys</LoadingScreenBoundary>
          </FirestoreConfigurationContext>
        </AuthContext>
      </RemoteConfigContext>
    </FeatureTogglesContext>
  </SafeAreaProvider>
);

const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

const getShown = () => {
  if (screen.queryByText('Journeys')) return 'app';
  return screen.queryByTestId('loadingScreen') ? 'spinner' : 'error';
};

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
});
afterEach(() => void vi.useRealTimers());

test('the app comes a moment after all is there, and goes when something is missing again', async () => {
  const { rerender } = render(<App {...waiting} />);
  await wait(3000);
  rerender(<App {...ready} />);
  await wait(199);
  expect(getShown()).toBe('spinner');
  await wait(1);
  expect(getShown()).toBe('app');

  rerender(<App {...waiting} />);
  expect(getShown()).toBe('spinner');
  rerender(<App {...ready} />);
  expect(getShown()).toBe('spinner');
});

test('after 10 seconds the traveller can try again, and gets another 10', async () => {
  render(<App {...waiting} />);
  await wait(9999);
  expect(getShown()).toBe('spinner');
  await wait(1);
  expect(getShown()).toBe('error');
  expect(notify).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ message: 'Loading boundary timeout' }),
    {
      groupingHash: 'LoadingBoundaryTimeoutError',
      metadata: {
        metadata: {
          userId: 'kari',
          isLoadingAppState: false,
          authStatus: 'fetching-id-token',
          firestoreConfigStatus: 'success',
          remoteConfigIsLoaded: true,
        },
      },
    },
  );

  fireEvent.click(screen.getByTestId('retryAuthButton'));
  expect(retryAuth).toHaveBeenCalledOnce();
  expect(resubscribeFirestoreConfig).not.toHaveBeenCalled();
  expect(getShown()).toBe('spinner');
  await wait(10_000);
  expect(getShown()).toBe('error');
  expect(notify).toHaveBeenCalledTimes(2);
});

test('another user gets the full time', async () => {
  const { rerender } = render(<App {...waiting} />);
  await wait(10_000);
  rerender(<App {...waiting} userId="ola" />);
  expect(getShown()).toBe('spinner');
  await wait(9999);
  expect(getShown()).toBe('spinner');
});

test.each([
  [
    'without an error screen the app opens unready after 10 seconds',
    { isLoadingErrorScreenEnabled: false },
    10_000,
  ],
  ['without a loading screen it opens at once', { isLoadingScreenEnabled: false }, 0],
])('%s, and the delay is still reported', async (_, toggles, opensAfter) => {
  render(<App {...waiting} {...toggles} />);
  await wait(opensAfter);
  expect(getShown()).toBe('app');
  await wait(10_000 - opensAfter);
  expect(notify).toHaveBeenCalledOnce();
});

test('an app that has opened unready is not taken away when the settings arrive', async () => {
  const offline = { ...waiting, isLoaded: false, isLoadingErrorScreenEnabled: false };
  const { rerender } = render(<App {...offline} />);
  await wait(10_000);
  expect(getShown()).toBe('app');
  rerender(<App {...waiting} />);
  expect(getShown()).toBe('app');
});
