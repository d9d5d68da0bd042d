import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { AuthStatus } from '@/core/auth/AuthContext';
import type { RemoteConfigContextState } from '@/core/remote-config/RemoteConfigContext';
import { errorReporter } from '@/platform/errorReporter';
// With it comes an operator who never answers.
import '@/testing/renderRoutes';
import { Surroundings } from '@/testing/Surroundings';
import { LoadingScreenBoundary } from './LoadingScreenBoundary';

const notify = vi.mocked(errorReporter.notify);
const retryAuth = vi.fn();
const resubscribeFirestoreConfig = vi.fn();

interface AppProps extends Partial<RemoteConfigContextState> {
  userId?: string;
  authStatus?: AuthStatus;
}

const App = ({ userId = 'kari', authStatus = 'fetching-id-token', ...remoteConfig }: AppProps) => (
  <Surroundings
    auth={{ userId, authStatus, retryAuth }}
    configuration={{ firestoreConfigStatus: 'success', resubscribeFirestoreConfig }}
    remoteConfig={{ enable_loading_error_screen: true, ...remoteConfig }}
  >
    <LoadingScreenBoundary>Journeys</LoadingScreenBoundary>
  </Surroundings>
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
  const { rerender } = render(<App />);
  await wait(3000);
  rerender(<App authStatus="authenticated" />);
  await wait(199);
  expect(getShown()).toBe('spinner');
  await wait(1);
  expect(getShown()).toBe('app');

  rerender(<App />);
  expect(getShown()).toBe('spinner');
  rerender(<App authStatus="authenticated" />);
  expect(getShown()).toBe('spinner');
});

test('after 10 seconds the traveller can try again, and gets another 10', async () => {
  render(<App />);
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
  const { rerender } = render(<App />);
  await wait(10_000);
  rerender(<App userId="ola" />);
  expect(getShown()).toBe('spinner');
  await wait(9999);
  expect(getShown()).toBe('spinner');
});

test.each([
  [
    'without an error screen the app opens unready after 10 seconds',
    { enable_loading_error_screen: false },
    10_000,
  ],
  ['without a loading screen it opens at once', { enable_loading_screen: false }, 0],
])('%s, and the delay is still reported', async (_, toggles, opensAfter) => {
  render(<App {...toggles} />);
  await wait(opensAfter);
  expect(getShown()).toBe('app');
  await wait(10_000 - opensAfter);
  expect(notify).toHaveBeenCalledOnce();
});

test('an app that has opened unready is not taken away when the settings arrive', async () => {
  const { rerender } = render(<App isLoaded={false} enable_loading_error_screen={false} />);
  await wait(10_000);
  expect(getShown()).toBe('app');
  rerender(<App />);
  expect(getShown()).toBe('app');
});
