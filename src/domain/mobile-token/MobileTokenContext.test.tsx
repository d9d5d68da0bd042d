import { act, renderHook, waitFor } from '@testing-library/react';
import { AxiosError, type AxiosResponse } from 'axios';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { restoreOperatorTime, setOperatorTime } from '@/core/api/operatorTime';
import type { AuthStatus } from '@/core/auth/AuthContext';
import { setCurrentIdToken, setCurrentUserId } from '@/core/auth/currentUser';
import type { RemoteConfig } from '@/core/remote-config/remoteConfig';
import { TRAVEL_TOKEN_KEY, storage } from '@/core/storage/storage';
import { TimeContextProvider } from '@/core/time/TimeContext';
import { errorReporter } from '@/platform/errorReporter';
import { keyValueStore } from '@/platform/keyValueStore';
// It comes late in the app. On a busy machine that takes longer than a hook may.
import '@/platform/mobile-token/createClient';
import { leaveAndReturn } from '@/testing/leaveAndReturn';
import { Surroundings } from '@/testing/Surroundings';
import { toAccountId } from '../../../sandbox/data/customers';
import { mobileTokenClient } from './mobileTokenClient';
import { MobileTokenContextProvider, useMobileTokenContext } from './MobileTokenContext';
import { createIdToken, createTestTokenService } from './testTokenService';
import { useGetSignedTokenQuery } from './useGetSignedTokenQuery';
import { useToggleTokenMutation } from './useToggleTokenMutation';

const KARI = toAccountId('kari');

const service = createTestTokenService();
const { tokens } = service;
const countRequests = (path: string) => service.requests.filter((request) => request === path).length;

beforeEach(async () => {
  tokens.reset();
  service.requests.length = 0;
  service.fault = service.noFault;
  await mobileTokenClient.clear();
  vi.clearAllMocks();
});

function signIn(userId: string) {
  setCurrentUserId(userId);
  setCurrentIdToken(createIdToken(userId));
}

function useEverything() {
  return {
    ...useMobileTokenContext(),
    code: useGetSignedTokenQuery().data,
    toggle: useToggleTokenMutation(),
  };
}

function openApp(remoteConfig?: Partial<RemoteConfig>, authStatus: AuthStatus = 'authenticated') {
  let userId = 'kari';
  signIn(userId);
  const statuses: string[] = [];
  const useStatuses = () => {
    const everything = useEverything();
    statuses.push(everything.mobileTokenStatus);
    return everything;
  };
  const { result, rerender, unmount } = renderHook(useStatuses, {
    wrapper: ({ children }) => (
      <Surroundings auth={{ userId, authStatus }} remoteConfig={remoteConfig}>
        <TimeContextProvider>
          <MobileTokenContextProvider>{children}</MobileTokenContextProvider>
        </TimeContextProvider>
      </Surroundings>
    ),
  });
  const waitForStatus = (status: string) =>
    waitFor(() => expect(result.current.mobileTokenStatus).toBe(status));
  const changeUser = (nextUserId: string) => {
    userId = nextUserId;
    signIn(userId);
    rerender();
  };
  return { app: result, statuses, waitForStatus, changeUser, unmount };
}

/** What an inspector's device says of the code on the phone. */
const inspect = (app: ReturnType<typeof openApp>['app']) =>
  waitFor(() => {
    const verdict = tokens.inspect(app.current.code ?? '');
    expect(verdict).toMatchObject({ isGood: true, accountId: KARI });
  });

const createHanging = () => {
  let goOn = () => {};
  const waiting = new Promise<void>((resolve) => (goOn = resolve));
  return { waiting, goOn };
};

test('a phone gets a token, keeps it, and tells nobody its key', async () => {
  const first = openApp();
  expect(first.app.current.mobileTokenStatus).toBe('loading');
  await first.waitForStatus('success-and-inspectable');
  await inspect(first.app);
  first.unmount();

  const { waitForStatus } = openApp();
  await waitForStatus('success-and-inspectable');
  expect(countRequests('init')).toBe(1);

  const { key } = tokens.list(KARI)[0]!;
  expect(await storage.get(TRAVEL_TOKEN_KEY)).toContain(key);
  const told = [
    vi.mocked(errorReporter.leaveBreadcrumb).mock.calls,
    vi.mocked(errorReporter.notify).mock.calls,
  ];
  expect(told[0]!.length).toBeGreaterThan(0);
  expect(JSON.stringify(told)).not.toContain(key);
});

const failures = {
  'is turned down': async () =>
    Promise.reject(new AxiosError('', '', undefined, null, { status: 429 } as AxiosResponse)),
  'is done, but its answer lost': async (answer: () => Promise<AxiosResponse>) => {
    await answer();
    throw new AxiosError('Network Error', 'ERR_NETWORK');
  },
};

test.each(
  ['init', 'activate'].flatMap((path) =>
    Object.entries(failures).map(([happening, fail]) => ({ path, happening, fail })),
  ),
)('when $path $happening, tickets show their own code until the app comes back', async ({ path, fail }) => {
  service.fault = (asked, answer) => (asked === path ? fail(answer) : answer());
  const { app, waitForStatus } = openApp();
  await waitForStatus('fallback');
  service.fault = service.noFault;
  await leaveAndReturn();
  await waitForStatus('success-and-inspectable');
  await inspect(app);
  expect(tokens.list(KARI)).toHaveLength(1);
});

test('a service that does not answer costs a traveller some seconds, and no code', async () => {
  const { waiting, goOn } = createHanging();
  service.fault = async (_path, answer) => waiting.then(answer);
  const { app, waitForStatus } = openApp({ token_timeout_in_seconds: 0.1 });
  await waitForStatus('fallback');
  // A second load beside the first would get a second token.
  act(() => app.current.retry());
  goOn();
  await waitForStatus('success-and-inspectable');
  expect(tokens.list(KARI)).toHaveLength(1);
});

test.each([
  {
    happening: 'has run out',
    happen: () => tokens.change(tokens.list(KARI)[0]!, { validTo: 0 }),
    renewals: 1,
    status: 'success-and-inspectable',
  },
  {
    happening: 'is unknown to the service',
    happen: () => tokens.remove(KARI, tokens.list(KARI)[0]!.id),
    renewals: 1,
    status: 'success-and-inspectable',
  },
  {
    happening: 'was made for an older phone',
    happen: () => tokens.change(tokens.list(KARI)[0]!, { device: { osVersion: '0' } }),
    renewals: 1,
    status: 'success-and-inspectable',
  },
  {
    happening: 'is never told right by the service',
    happen() {
      service.fault = async (_path, answer) => {
        const { data, ...response } = await answer();
        const told = data.tokens?.map((token: object) => ({ ...token, osVersion: '0' }));
        return { ...response, data: { ...data, ...(told && { tokens: told }) } };
      };
    },
    renewals: 3,
    status: 'success-and-inspectable',
  },
  {
    happening: 'has lost inspection to a card',
    happen: () =>
      tokens.add({ accountId: KARI, name: '', travelCardId: '1', state: 'active', isInspectable: true }),
    renewals: 0,
    status: 'success-not-inspectable',
  },
])('a token that $happening is renewed $renewals times when the app comes back', async (example) => {
  const { app, waitForStatus } = openApp();
  await waitForStatus('success-and-inspectable');
  example.happen();
  await leaveAndReturn();
  await waitFor(() => expect(countRequests('renew')).toBe(example.renewals));
  await waitForStatus(example.status);
  if (app.current.isInspectable) await inspect(app);
  expect(countRequests('renew')).toBe(example.renewals);
});

test.each([
  { days: 59, renewals: 0 },
  { days: 59.9, renewals: 1 },
])('after $days of 60 days a token is renewed $renewals times', async ({ days, renewals }) => {
  const first = openApp();
  await first.waitForStatus('success-and-inspectable');
  first.unmount();

  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + days * 86_400_000 });
  onTestFinished(() => void vi.useRealTimers());
  const { app, waitForStatus } = openApp();
  await waitForStatus('success-and-inspectable');
  await waitFor(() => expect(countRequests('renew')).toBe(renewals));
  await waitForStatus('success-and-inspectable');
  await inspect(app);
});

test('a phone that can not read what it has stored asks for no second token', async () => {
  vi.spyOn(keyValueStore, 'getItem').mockRejectedValue(new Error('Locked'));
  vi.spyOn(keyValueStore, 'multiGet').mockRejectedValue(new Error('Locked'));
  onTestFinished(() => void vi.restoreAllMocks());
  const { waitForStatus } = openApp();
  await waitForStatus('fallback');
  expect(countRequests('init')).toBe(0);
});

const noNetwork = async () => Promise.reject(new AxiosError('Network Error', 'ERR_NETWORK'));

test('without a network a new phone shows the tickets’ own code, and the signed one when it is back', async () => {
  service.fault = noNetwork;
  const { app, waitForStatus } = openApp();
  await waitForStatus('fallback');
  service.fault = service.noFault;
  await leaveAndReturn();
  await waitForStatus('success-and-inspectable');
  await inspect(app);
});

test.each([
  { line: 'without a network', fault: noNetwork, authStatus: 'authenticated' },
  { line: 'on a stalled line', fault: () => new Promise<never>(() => {}), authStatus: 'fetching-id-token' },
] as const)('$line a phone shows its code at once if it counted last time', async ({ fault, authStatus }) => {
  const first = openApp();
  await first.waitForStatus('success-and-inspectable');
  first.unmount();

  service.fault = fault;
  const { app, waitForStatus, unmount } = openApp({ token_timeout_in_seconds: 0.1 }, authStatus);
  await waitForStatus('success-and-inspectable');
  await inspect(app);
  // Longer than the app waits for a token.
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(app.current.mobileTokenStatus).toBe('success-and-inspectable');
  unmount();

  // Only the list takes the code away, and for the next start too.
  service.fault = service.noFault;
  tokens.add({ accountId: KARI, name: 'Tablet', state: 'active', isInspectable: true });
  const next = openApp();
  await next.waitForStatus('success-not-inspectable');
  next.unmount();
  service.fault = noNetwork;
  await openApp().waitForStatus('fallback');
});

test('without a network a token that has run out gives way to the tickets’ own code', async () => {
  const first = openApp();
  await first.waitForStatus('success-and-inspectable');

  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 61 * 86_400_000 });
  onTestFinished(() => void vi.useRealTimers());
  service.fault = noNetwork;
  await leaveAndReturn();
  await first.waitForStatus('fallback');
  first.unmount();
  await openApp().waitForStatus('fallback');
});

test.each([
  { happening: 'is done, but its answer lost', isDone: true, status: 'fallback' },
  { happening: 'fails, too', isDone: false, status: 'success-and-inspectable' },
])(
  'after a failed renewal tickets show their own code until no other follows, and on if the last $happening',
  async ({ isDone, status }) => {
    const noTimeout = { token_timeout_in_seconds: 0 };
    const first = openApp(noTimeout);
    await first.waitForStatus('success-and-inspectable');
    tokens.change(tokens.list(KARI)[0]!, { device: { osVersion: '0' } });
    service.fault = async (path, answer) => {
      if (path !== 'complete') return answer();
      // Meanwhile the list says that nothing was done the last time.
      await new Promise((resolve) => setTimeout(resolve, 100));
      if (isDone && countRequests('complete') === 3) {
        await answer();
        service.fault = noNetwork;
      }
      return noNetwork();
    };
    await leaveAndReturn();
    await waitFor(() => expect(countRequests('complete')).toBe(3));
    await waitFor(() => expect(service.requests.at(-1)).toBe('list'));
    await first.waitForStatus(status);
    const shown = first.statuses.slice(first.statuses.indexOf('fallback'));
    expect(new Set(shown)).toEqual(new Set(['fallback', status]));
    first.unmount();
    await openApp(noTimeout, 'fetching-id-token').waitForStatus('fallback');
  },
);

/** Opens the app when the token is about to run out. */
async function openAppLater() {
  const first = openApp();
  await first.waitForStatus('success-and-inspectable');
  first.unmount();
  vi.setSystemTime(Date.now() + 59.9 * 86_400_000);
  return openApp();
}

test('a list that was asked for before a renewal does not say whether it was done', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  const { waiting, goOn } = createHanging();
  service.fault = async (path, answer) => {
    if (path === 'complete') await waitFor(() => expect(countRequests('list')).toBe(2));
    const response = await answer();
    if (path === 'list' && countRequests('list') > 1) await waiting;
    if (path !== 'complete') return response;
    service.fault = noNetwork;
    return noNetwork();
  };
  const { app, waitForStatus } = await openAppLater();
  await waitForStatus('fallback');
  setTimeout(goOn, 100);
  await act(() => vi.advanceTimersByTimeAsync(200));
  expect(app.current.mobileTokenStatus).toBe('fallback');
});

test('a renewal that is done only after the service has seemed to fail leaves no refused code', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  service.fault = (path, answer) => {
    if (path !== 'complete' || countRequests('complete') > 1) return answer();
    setTimeout(answer, 4000);
    return failures['is turned down']();
  };
  const { app, waitForStatus } = await openAppLater();
  await waitFor(() => expect(countRequests('complete')).toBe(1));
  await act(() => vi.advanceTimersByTimeAsync(5000));
  await waitForStatus('success-and-inspectable');
  await inspect(app);
});

test('a phone whose clock was wrong shows the tickets’ own code until the operator has told the time', async () => {
  const first = openApp();
  await first.waitForStatus('success-and-inspectable');
  first.unmount();

  await storage.set('@ORV_operator_clock', `-600000 ${Date.now() - 86_400_000}`);
  await restoreOperatorTime();
  const tellTime = () => setOperatorTime(new Date().toUTCString(), Date.now());
  onTestFinished(tellTime);
  const { waitForStatus } = openApp();
  await waitForStatus('fallback');
  tellTime();
  await waitForStatus('success-and-inspectable');
});

test('the tickets’ own code stays on the phone while one renewal after the other takes too long', async () => {
  const first = openApp();
  await first.waitForStatus('success-and-inspectable');
  tokens.change(tokens.list(KARI)[0]!, { validTo: 0 });
  service.fault = async (path, answer) => {
    await new Promise((resolve) => setTimeout(resolve, path === 'renew' ? 300 : 30));
    return path === 'renew' ? failures['is turned down']() : answer();
  };
  await leaveAndReturn();
  await first.waitForStatus('fallback');
  first.unmount();

  service.requests.length = 0;
  const { statuses, waitForStatus } = openApp({ token_timeout_in_seconds: 0.1 });
  await waitForStatus('fallback');
  await waitFor(() => expect(countRequests('renew')).toBe(3));
  expect(statuses.slice(statuses.indexOf('fallback'))).not.toContain('loading');
});

test('a code stays on the phone while the list can not be read', async () => {
  const { app, waitForStatus } = openApp();
  await waitForStatus('success-and-inspectable');
  const { waiting, goOn } = createHanging();
  service.fault = () => waiting.then(failures['is turned down']);
  await leaveAndReturn();
  expect(app.current.mobileTokenStatus).toBe('success-and-inspectable');
  goOn();
  await waitFor(() => expect(app.current.debug.remoteTokenError).toBeTruthy());
  expect(app.current.mobileTokenStatus).toBe('success-and-inspectable');
});

test('a list that was asked for before a move does not undo it', async () => {
  const { app, waitForStatus } = openApp();
  await waitForStatus('success-and-inspectable');
  const { id } = tokens.add({ accountId: KARI, name: 'Tablet', state: 'active' });
  const { waiting, goOn } = createHanging();
  service.fault = async (path, answer) => {
    const response = await answer();
    if (path === 'list') await waiting;
    return response;
  };
  await leaveAndReturn();
  act(() => app.current.toggle.mutate({ tokenId: id, bypassRestrictions: false }));
  await waitForStatus('success-not-inspectable');
  goOn();
  // Time for what must not happen.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(app.current.mobileTokenStatus).toBe('success-not-inspectable');
  expect(app.current.tokens.find(({ isInspectable }) => isInspectable)?.name).toBe('Tablet');
});

test.each([
  { when: 'for a while' },
  { when: 'since it has renewed one, and lost the answer', isRenewed: true },
])(
  'a service that has known no token $when costs a phone its token, but not inspection',
  async ({ isRenewed }) => {
    const { app, waitForStatus } = openApp();
    await waitForStatus('success-and-inspectable');
    const response = { status: 400, data: { tokenError: 'not-found' } } as AxiosResponse;
    const knowNone = async () => Promise.reject(new AxiosError('', '', undefined, null, response));
    service.fault = knowNone;
    if (isRenewed) {
      tokens.change(tokens.list(KARI)[0]!, { device: { osVersion: '0' } });
      service.fault = async (path, answer) => {
        if (path !== 'complete') return answer();
        service.fault = knowNone;
        return failures['is done, but its answer lost'](answer);
      };
    }
    await leaveAndReturn();
    await waitFor(() => expect(countRequests('init')).toBe(2));
    await waitForStatus('fallback');

    service.fault = service.noFault;
    await leaveAndReturn();
    await waitForStatus('success-and-inspectable');
    await inspect(app);
    expect(tokens.list(KARI)).toHaveLength(1);
  },
);

test('a move that is done only after the service has seemed to fail shows by itself', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  const { app, waitForStatus } = openApp();
  await waitForStatus('success-and-inspectable');
  const { id } = tokens.add({ accountId: KARI, name: 'Tablet', state: 'active' });
  service.fault = (path, answer) => {
    if (path !== 'toggle') return answer();
    setTimeout(answer, 4000);
    return failures['is turned down']();
  };
  act(() => app.current.toggle.mutate({ tokenId: id, bypassRestrictions: false }));
  await waitFor(() => expect(app.current.toggle.isError).toBe(true));
  await act(() => vi.advanceTimersByTimeAsync(5000));
  await waitForStatus('success-not-inspectable');
});

test('a log-out also removes the token that is just being made, and gives one back when it fails', async () => {
  const { waiting, goOn } = createHanging();
  service.fault = async (_path, answer) => waiting.then(answer);
  const { app, waitForStatus } = openApp();
  let isCleared: Promise<void> | undefined;
  act(() => void (isCleared = app.current.clearTokenAtLogout()));
  goOn();
  await act(() => isCleared);
  expect(countRequests('activate')).toBe(1);
  expect(tokens.list(KARI)).toHaveLength(0);
  expect(await storage.get(TRAVEL_TOKEN_KEY)).toBe(undefined);

  act(() => app.current.retry());
  await waitForStatus('success-and-inspectable');
});

test('the next user gets a token of their own, whatever still loads for the last one', async () => {
  const { waiting, goOn } = createHanging();
  service.fault = async (path, answer) => (path === 'activate' ? waiting.then(answer) : answer());
  const { app, waitForStatus, changeUser } = openApp();
  await waitFor(() => expect(countRequests('activate')).toBe(1));
  changeUser('ola');
  goOn();
  await waitForStatus('success-and-inspectable');
  expect(tokens.list(toAccountId('ola')).map(({ id }) => id)).toEqual([app.current.nativeToken?.tokenId]);
});

test('a renewal whose answers are lost costs no code, nor does one that is under way', async () => {
  const { app, waitForStatus } = openApp();
  await waitForStatus('success-and-inspectable');
  tokens.change(tokens.list(KARI)[0]!, { device: { osVersion: '0' } });
  const { waiting, goOn } = createHanging();
  service.fault = async (path, answer) => {
    if (path === 'renew') await waiting;
    return path === 'complete' ? failures['is done, but its answer lost'](answer) : answer();
  };
  await leaveAndReturn();
  await waitFor(() => expect(countRequests('renew')).toBe(1));
  expect(app.current.mobileTokenStatus).toBe('success-and-inspectable');
  await inspect(app);

  await act(async () => goOn());
  await waitForStatus('fallback');
  service.fault = service.noFault;
  await leaveAndReturn();
  await waitForStatus('success-and-inspectable');
  await inspect(app);
  expect(tokens.list(KARI)).toHaveLength(1);
});

test('a renewed token counts as the old one did, before the list says so', async () => {
  const { app, waitForStatus } = openApp();
  await waitForStatus('success-and-inspectable');
  const { id } = tokens.list(KARI)[0]!;
  tokens.change(tokens.list(KARI)[0]!, { device: { osVersion: '0' } });
  service.fault = (path, answer) => (path === 'list' && !tokens.find(id) ? new Promise(() => {}) : answer());
  await leaveAndReturn();
  await waitFor(() => expect(app.current.nativeToken?.tokenId).not.toBe(id));
  expect(app.current.mobileTokenStatus).toBe('success-and-inspectable');
  await inspect(app);
});

test.each([
  { when: 'when the app comes back', startAnew: leaveAndReturn },
  {
    when: 'at “Try again”',
    startAnew: ({ current }: ReturnType<typeof openApp>['app']) => act(async () => current.retry()),
  },
])('after a failure that took all three renewals they begin anew $when', async ({ startAnew }) => {
  const { app, waitForStatus } = openApp();
  await waitForStatus('success-and-inspectable');
  tokens.change(tokens.list(KARI)[0]!, { validTo: 0 });
  service.fault = (path, answer) => (path === 'renew' ? failures['is turned down']() : answer());
  await leaveAndReturn();
  await waitFor(() => expect(countRequests('renew')).toBe(3));
  await waitForStatus('fallback');

  service.fault = service.noFault;
  await startAnew(app);
  await waitForStatus('success-and-inspectable');
  await inspect(app);
});

test.each([
  {
    leftBy: 'a log-out',
    async leave({ current }: ReturnType<typeof openApp>['app']) {
      service.fault = (path, answer) => (path === 'remove' ? failures['is turned down']() : answer());
      await act(() => expect(current.clearTokenAtLogout()).rejects.toThrow());
      service.fault = service.noFault;
    },
  },
  { leftBy: 'a login that has ended by itself', leave: async () => undefined },
])('what $leftBy could not remove goes before the next login gets a token', async ({ leave }) => {
  const { app, waitForStatus, changeUser } = openApp();
  await waitForStatus('success-and-inspectable');
  const { id } = tokens.list(KARI)[0]!;
  await leave(app);
  changeUser('nobody');
  await waitForStatus('success-and-inspectable');

  changeUser('kari');
  await waitFor(() => expect(tokens.list(KARI).map((token) => token.id)).not.toContain(id));
  await waitForStatus('success-and-inspectable');
  await inspect(app);
  expect(tokens.list(KARI)).toHaveLength(1);
});

test('a code that stays on the screen is signed anew every ten seconds', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  const { app, waitForStatus } = openApp();
  await waitForStatus('success-and-inspectable');
  await inspect(app);
  const { code } = app.current;
  await act(() => vi.advanceTimersByTimeAsync(10_000));
  await waitFor(() => expect(app.current.code).not.toBe(code));
});
