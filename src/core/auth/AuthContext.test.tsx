import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { FeatureTogglesContextProvider } from '@/core/feature-toggles/FeatureTogglesContext';
import { defaultRemoteConfig } from '@/core/remote-config/remoteConfig';
import { RemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { errorReporter } from '@/platform/errorReporter';
import type { AuthUser } from '@/platform/firebase/auth';
import * as authService from '@/platform/firebase/auth';
import { supportChat } from '@/platform/supportChat';
import { AuthContextProvider, useAuthContext } from './AuthContext';
import { getCurrentUserIdGlobal, getIdTokenGlobal } from './currentUser';

vi.mock('@/platform/errorReporter', () => ({
  errorReporter: { notify: vi.fn(), leaveBreadcrumb: vi.fn() },
}));

vi.mock('@/platform/supportChat', () => ({
  supportChat: { registerNextUser: vi.fn(async () => {}), updateAttributes: vi.fn(async () => {}) },
}));

/** Firebase, as the app sees it. */
let reportUser: (user: AuthUser | null) => void;
vi.mock('@/platform/firebase/auth', () => ({
  onAuthStateChanged: vi.fn((listener) => {
    reportUser = listener;
    return () => undefined;
  }),
  signInAnonymously: vi.fn(),
  signInFirstUser: vi.fn(async () => undefined),
  signInWithPhoneNumber: vi.fn(),
  setLanguageCode: vi.fn(async () => undefined),
}));

type Claims = { customer_number?: number };

/** Each token request gives the next claims, or fails; the last one repeats. */
function createUser(uid: string, answers: (Claims | Error)[], minutesLeft = 60) {
  const user = {
    uid,
    phoneNumber: null,
    isAnonymous: true,
    delete: vi.fn(),
    toJSON: () => ({ uid }),
    getIdTokenResult: vi.fn(async () => {
      const call = user.getIdTokenResult.mock.calls.length;
      const answer = answers[Math.min(call, answers.length) - 1]!;
      if (answer instanceof Error) throw answer;
      return {
        token: `${uid}-token-${call}`,
        expirationTime: new Date(Date.now() + minutesLeft * 60_000).toUTCString(),
        claims: { sub: uid, ...answer },
      };
    }),
  };
  return user;
}

function renderAuth() {
  const queryClient = new QueryClient();
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={queryClient}>
      <RemoteConfigContext
        value={{
          ...defaultRemoteConfig,
          feedback_questions: [],
          enable_intercom: true,
          isLoaded: true,
          refresh: async () => undefined,
        }}
      >
        <FeatureTogglesContextProvider>
          <AuthContextProvider>{children}</AuthContextProvider>
        </FeatureTogglesContextProvider>
      </RemoteConfigContext>
    </QueryClientProvider>
  );
  return { queryClient, ...renderHook(useAuthContext, { wrapper }) };
}

/** In steps, as React draws only between them. */
async function pass(milliseconds: number) {
  for (let left = milliseconds; left >= 0; left -= 1000) {
    await act(() => vi.advanceTimersByTimeAsync(Math.min(left, 1000)));
  }
}
const signIn = async (user: AuthUser | null) => {
  act(() => reportUser(user));
  await pass(0);
};

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
});
afterEach(() => void vi.useRealTimers());

test('signs in anonymously when nobody is there, and once more when the traveller does not want to wait', async () => {
  vi.mocked(authService.signInFirstUser).mockReturnValueOnce(new Promise(() => {}));
  const { result } = renderAuth();
  await signIn(null);
  await signIn(null);
  expect(authService.signInFirstUser).toHaveBeenCalledTimes(1);
  act(() => result.current.retryAuth());
  await signIn(null);
  expect(authService.signInFirstUser).toHaveBeenCalledTimes(2);

  await signIn(createUser('anna', [{ customer_number: 7 }]));
  expect(result.current).toMatchObject({
    authStatus: 'authenticated',
    userId: 'anna',
    customerNumber: 7,
    authenticationType: 'anonymous',
  });
  expect(getIdTokenGlobal()).toBe('anna-token-1');
});

test('asks again, with force, until the token carries the customer number', async () => {
  const { result } = renderAuth();
  const user = createUser('anna', [new Error('no network'), {}, { customer_number: 7 }]);
  await signIn(user);
  expect(result.current.authStatus).toBe('fetching-id-token');
  await pass(2000 + 3999);
  expect(result.current.authStatus).toBe('fetching-id-token');
  await pass(1);
  expect(result.current).toMatchObject({ authStatus: 'authenticated', customerNumber: 7 });
  expect(user.getIdTokenResult.mock.calls).toEqual([[false], [false], [true]]);
});

test('gives up after three retries, and starts anew when asked to', async () => {
  const { result } = renderAuth();
  const user = createUser('anna', [{}, {}, {}, {}, { customer_number: 7 }]);
  await signIn(user);
  await pass(2000 + 4000 + 6000);
  expect(result.current.authStatus).toBe('fetch-id-token-timeout');
  expect(errorReporter.notify).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ message: 'No id token with custom claims received after 3 retries' }),
    expect.objectContaining({ groupingHash: 'AuthError' }),
  );

  act(() => result.current.retryAuth());
  expect(result.current.authStatus).toBe('loading');
  await signIn(user);
  expect(result.current.authStatus).toBe('authenticated');
});

test('after a start without a network it asks until there is one', async () => {
  const { result } = renderAuth();
  const noNetwork = new Error('no network');
  const user = createUser('anna', [...Array(6).fill(noNetwork), {}, { customer_number: 7 }]);
  await signIn(user);
  await pass(12_000);
  expect(result.current).toMatchObject({ authStatus: 'fetch-id-token-timeout', userId: 'anna' });
  await pass(3 * 5000);
  expect(result.current.authStatus).toBe('fetch-id-token-timeout');
  await pass(5000);
  expect(result.current).toMatchObject({ authStatus: 'authenticated', customerNumber: 7 });
  expect(errorReporter.notify).toHaveBeenCalledOnce();
});

test('a token that arrives after a change of user is dropped, with all that was fetched', async () => {
  const { result, queryClient } = renderAuth();
  const slowUser = createUser('anna', [{ customer_number: 7 }]);
  const getIdTokenResult = slowUser.getIdTokenResult.getMockImplementation()!;
  slowUser.getIdTokenResult.mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 500));
    return getIdTokenResult();
  });
  await signIn(slowUser);
  queryClient.setQueryData(['getProfile'], { firstName: 'Anna' });

  await signIn(createUser('bo', [{}, { customer_number: 8 }]));
  expect(queryClient.getQueryData(['getProfile'])).toBeUndefined();
  expect(getCurrentUserIdGlobal()).toBe('bo');
  expect(getIdTokenGlobal()).toBeUndefined();

  await pass(500);
  expect(result.current.authStatus).toBe('fetching-id-token');
  await pass(1500);
  expect(result.current).toMatchObject({ authStatus: 'authenticated', userId: 'bo', customerNumber: 8 });
  expect(getIdTokenGlobal()).toBe('bo-token-2');
});

test('open screens keep what they have asked for when the first user comes, and when the same one is asked for again', async () => {
  const { result, queryClient } = renderAuth();
  queryClient.setQueryData(['nearestStops'], ['Torget']);
  const user = createUser('anna', [{ customer_number: 7 }]);
  user.getIdTokenResult.mockReturnValueOnce(new Promise(() => undefined));
  await signIn(user);
  act(() => result.current.retryAuth());
  await signIn(user);
  expect(result.current.authStatus).toBe('authenticated');
  expect(queryClient.getQueryData(['nearestStops'])).toEqual(['Torget']);
});

test('the same user reported again changes nothing', async () => {
  const { queryClient } = renderAuth();
  await signIn(createUser('anna', [{ customer_number: 7 }]));
  queryClient.setQueryData(['getProfile'], { firstName: 'Anna' });
  const sameUser = createUser('anna', [{ customer_number: 7 }]);
  await signIn(sameUser);
  expect(sameUser.getIdTokenResult).not.toHaveBeenCalled();
  expect(queryClient.getQueryData(['getProfile'])).toEqual({ firstName: 'Anna' });
});

test('renews the token in the last five minutes', async () => {
  renderAuth();
  const user = createUser('anna', [{ customer_number: 7 }]);
  await signIn(user);
  await act(() => vi.advanceTimersByTimeAsync(54 * 60_000));
  expect(user.getIdTokenResult).toHaveBeenCalledTimes(1);
  await pass(90_000);
  expect(user.getIdTokenResult.mock.calls).toEqual([[false], [true]]);
  expect(getIdTokenGlobal()).toBe('anna-token-2');
});

test('a phone that has slept for hours renews the token as soon as the app is back, and not before', async () => {
  renderAuth();
  const user = createUser('anna', [{ customer_number: 7 }]);
  await signIn(user);
  const turn = (visibility: 'hidden' | 'visible') => {
    Object.defineProperty(document, 'visibilityState', { value: visibility, configurable: true });
    return act(async () => void document.dispatchEvent(new Event('visibilitychange')));
  };
  await turn('hidden');
  await pass(3 * 60 * 60_000);
  expect(getIdTokenGlobal()).toBe('anna-token-1');
  await turn('visible');
  expect(getIdTokenGlobal()).toBe('anna-token-2');
});

test('with a clock that is fast, tokens that look expired are not renewed without a pause', async () => {
  renderAuth();
  const user = createUser('anna', [{ customer_number: 7 }], -5);
  await signIn(user);
  await pass(60_000);
  expect(user.getIdTokenResult.mock.calls.length).toBeLessThanOrEqual(4);
});

test('a code is checked for the number that was asked for last, whichever answer comes first', async () => {
  const { result } = renderAuth();
  const confirmations = { slow: { confirm: vi.fn() }, quick: { confirm: vi.fn() } };
  vi.mocked(authService.signInWithPhoneNumber)
    .mockImplementationOnce(async () => {
      await new Promise((resolve) => setTimeout(resolve, 2000));
      return confirmations.slow;
    })
    .mockResolvedValueOnce(confirmations.quick);
  act(() => {
    void result.current.signInWithPhoneNumber('+4790000001');
    void result.current.signInWithPhoneNumber('+4790000002');
  });
  await pass(3000);
  await act(() => result.current.confirmCode('123456'));
  expect(confirmations.quick.confirm).toHaveBeenCalledWith('123456');
  expect(confirmations.slow.confirm).not.toHaveBeenCalled();
});

test('a chat stays with whoever logs in, and ends when they log out', async () => {
  renderAuth();
  await signIn(createUser('nobody', [{ customer_number: 7 }]));
  await signIn({ ...createUser('anna', [{ customer_number: 8 }]), isAnonymous: false });
  expect(supportChat.registerNextUser).not.toHaveBeenCalled();
  await signIn(createUser('nobody else', [{ customer_number: 9 }]));
  expect(supportChat.registerNextUser).toHaveBeenCalledOnce();
});

test('a renewed token that arrives after a change of user is dropped', async () => {
  renderAuth();
  const user = createUser('anna', [{ customer_number: 7 }]);
  await signIn(user);
  const getIdTokenResult = user.getIdTokenResult.getMockImplementation()!;
  user.getIdTokenResult.mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 40_000));
    return getIdTokenResult();
  });
  await act(() => vi.advanceTimersByTimeAsync(54 * 60_000));
  await pass(90_000);
  await signIn(createUser('bo', [{ customer_number: 8 }]));
  await pass(40_000);
  expect(getIdTokenGlobal()).toBe('bo-token-1');
});
