/*
 * Runs LoadingScreenBoundary on fake time and checks which of three things it shows: the app, the
 * spinner or the error screen. App turns its props into the contexts that the boundary reads, a
 * rerender changes them, and wait moves the clock. openJourneys counts how often the children are
 * mounted, which tells an app that was kept from one that was built anew. Waits such as 9999 and
 * then 1 check both sides of a time limit.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useEffect } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { AuthContextState } from '@/core/auth/AuthContext';
import type { FirestoreConfigStatus } from '@/core/configuration/FirestoreConfigurationContext';
import type { RemoteConfigContextState } from '@/core/remote-config/RemoteConfigContext';
import { errorReporter } from '@/platform/errorReporter';
import type { Token } from '@/platform/mobile-token/types';
// With it comes an operator who never answers.
import '@/testing/renderRoutes';
import { Surroundings } from '@/testing/Surroundings';
import { LoadingScreenBoundary } from './LoadingScreenBoundary';

const notify = vi.mocked(errorReporter.notify);
const retryAuth = vi.fn();
const resubscribeFirestoreConfig = vi.fn();
const openJourneys = vi.fn();

const nativeToken: Token = { tokenId: '1', validityStart: 0, validityEnd: 1, isAttested: false };
/**
 * The undefined userId is written out on purpose: spread over the defaults in App, it replaces
 * 'kari', which a missing key would not do.
 */
const nobody = { userId: undefined, authStatus: 'loading' } as const;

interface AppProps
  extends
    Partial<RemoteConfigContextState>,
    Pick<Partial<AuthContextState>, 'userId' | 'authStatus' | 'authenticationType'> {
  nativeToken?: Token;
  firestoreConfigStatus?: FirestoreConfigStatus;
}

/**
 * Without props a known user is there and the configuration has arrived, but the login is still
 * under way. Each test names just what differs from that.
 */
const App = ({ nativeToken: token, firestoreConfigStatus = 'success', ...props }: AppProps) => {
  // The props come after the defaults and so win over them. What is not about the login is left in
  // remoteConfig.
  const { userId, authStatus, authenticationType, ...remoteConfig } = {
    userId: 'kari',
    authStatus: 'fetching-id-token' as const,
    authenticationType: 'none' as const,
    ...props,
  };
  // remoteConfig is spread last so that a test can switch the error screen off.
  return (
    <Surroundings
      auth={{ userId, authStatus, authenticationType, retryAuth }}
      configuration={{ firestoreConfigStatus, resubscribeFirestoreConfig }}
      travelToken={{ nativeToken: token }}
      remoteConfig={{ enable_loading_error_screen: true, ...remoteConfig }}
    >
      <LoadingScreenBoundary>
        <Journeys />
      </LoadingScreenBoundary>
    </Surroundings>
  );
};

function Journeys() {
  // The empty list makes this run once per mount, not per render. void keeps the mock's result
  // from being taken for a cleanup function.
  useEffect(() => void openJourneys(), []);
  return 'Journeys';
}

/**
 * act applies the state changes that the timers cause before the next check, and the async form
 * lets promises settle in between.
 */
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

/**
 * The error screen is inferred: it is what remains when neither the app nor the spinner is found.
 */
const getShown = () => {
  if (screen.queryByText('Journeys')) return 'app';
  return screen.queryByTestId('loadingScreen') ? 'spinner' : 'error';
};

beforeEach(() => {
  // Must come before the render, or the boundary would set real timers that wait can't move.
  vi.useFakeTimers();
  // The mocks are shared by the whole file, so without this the call counts would include earlier
  // tests.
  vi.clearAllMocks();
});
afterEach(() => void vi.useRealTimers());

test('the app comes a moment after all is there, and anew only for another user', async () => {
  const { rerender } = render(<App />);
  // These 3 seconds show that the delay counts from the moment all is ready, not from the start:
  // 200 ms are still due afterwards.
  await wait(3000);
  rerender(<App authStatus="authenticated" />);
  await wait(199);
  expect(getShown()).toBe('spinner');
  await wait(1);
  expect(getShown()).toBe('app');

  // A login under way again, no user at all and a finished login: none of them may close an open
  // app or mount it anew.
  for (const change of [{}, nobody, { authStatus: 'authenticated' }] as const) {
    rerender(<App {...change} />);
    expect(getShown()).toBe('app');
  }
  expect(openJourneys).toHaveBeenCalledOnce();

  // Another user closes the app at once. It waits for the login and the 200 ms again, and the new
  // key then mounts the children a second time.
  rerender(<App userId="ola" />);
  expect(getShown()).toBe('spinner');
  rerender(<App userId="ola" authStatus="authenticated" />);
  await wait(200);
  expect(getShown()).toBe('app');
  expect(openJourneys).toHaveBeenCalledTimes(2);
});

test('whoever has a travel token on the phone does not wait for the login', async () => {
  const { rerender } = render(<App nativeToken={nativeToken} />);
  // Lets what is already due run first, so that the 200 ms are counted from there.
  await wait(0);
  await wait(200);
  expect(getShown()).toBe('app');
  // The login that finishes later must not mount the open app again, hence the single call below.
  rerender(<App nativeToken={nativeToken} authStatus="authenticated" />);
  await wait(200);
  expect(openJourneys).toHaveBeenCalledOnce();
});

test('after 10 seconds without a user the traveller can try again, and gets another 10', async () => {
  render(<App {...nobody} />);
  await wait(9999);
  expect(getShown()).toBe('spinner');
  await wait(1);
  expect(getShown()).toBe('error');
  // The report tells what was missing: here the login, while both configurations had arrived.
  expect(notify).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ message: 'Loading boundary timeout' }),
    {
      groupingHash: 'LoadingBoundaryTimeoutError',
      metadata: {
        metadata: {
          userId: undefined,
          isLoadingAppState: false,
          authStatus: 'loading',
          firestoreConfigStatus: 'success',
          remoteConfigIsLoaded: true,
        },
      },
    },
  );

  fireEvent.click(screen.getByTestId('retryAuthButton'));
  expect(retryAuth).toHaveBeenCalledOnce();
  // The configuration had already arrived, so the retry concerns the login alone.
  expect(resubscribeFirestoreConfig).not.toHaveBeenCalled();
  expect(getShown()).toBe('spinner');
  // The retry starts the time anew. When it runs out again, the error returns with a second
  // report.
  await wait(10_000);
  expect(getShown()).toBe('error');
  expect(notify).toHaveBeenCalledTimes(2);
});

test('another user gets the full time', async () => {
  const { rerender } = render(<App {...nobody} />);
  await wait(10_000);
  // The new user comes when the time has just run out. The spinner is still there 9999 ms later,
  // so the clock has started again.
  rerender(<App userId="ola" />);
  expect(getShown()).toBe('spinner');
  await wait(9999);
  expect(getShown()).toBe('spinner');
});

// The login is unfinished in all four cases. A known user gets into the app with one of the two
// configurations missing, but not with both.
test.each([
  { missing: 'the login', props: {}, shown: 'app' },
  { missing: 'the configuration', props: { firestoreConfigStatus: 'loading' }, shown: 'app' },
  { missing: 'the remote config', props: { isLoaded: false }, shown: 'app' },
  { missing: 'both', props: { firestoreConfigStatus: 'loading', isLoaded: false }, shown: 'error' },
] as const)('10 seconds without $missing lead a known user to the $shown', async ({ props, shown }) => {
  render(<App {...props} />);
  await wait(9999);
  expect(getShown()).toBe('spinner');
  await wait(1);
  expect(getShown()).toBe(shown);
});

test.each([
  [
    'without an error screen the app opens unready after 10 seconds',
    { enable_loading_error_screen: false },
    10_000,
  ],
  ['without a loading screen it opens at once', { enable_loading_screen: false }, 0],
])('%s, and the delay is still reported', async (_, toggles, opensAfter) => {
  render(<App {...nobody} {...toggles} />);
  await wait(opensAfter);
  expect(getShown()).toBe('app');
  // Brings both cases to 10 seconds in total, the time of the report: 10,000 + 0 in the first, 0 +
  // 10,000 in the second.
  await wait(10_000 - opensAfter);
  expect(notify).toHaveBeenCalledOnce();
});

test('an app that has opened unready is taken away by a login, not by the settings or its first user', async () => {
  // The app opens here without a user, so the boundary remembers none. That is what lets the
  // anonymous user below count as the first.
  const { rerender } = render(<App {...nobody} isLoaded={false} enable_loading_error_screen={false} />);
  await wait(10_000);
  expect(getShown()).toBe('app');
  rerender(<App {...nobody} />);
  expect(getShown()).toBe('app');
  // An anonymous user joins the app as it is. The children keep their key and are not mounted
  // again.
  rerender(<App authenticationType="anonymous" />);
  expect(getShown()).toBe('app');
  expect(openJourneys).toHaveBeenCalledOnce();
  // Without that nothing would close the login's screens.
  rerender(<App userId="ola" authenticationType="phone" />);
  expect(getShown()).toBe('spinner');
});
