import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { navigationRef } from '@/core/navigation/openRoute';
import { openInAppBrowser } from '@/platform/inAppBrowser';
import { emitLink } from '@/platform/linkBus';
import { countRequests, operator, renderRoutes } from '@/testing/renderRoutes';
import { Root_LoginOptionsScreen } from '../Root_LoginOptionsScreen';

vi.mock('@/platform/inAppBrowser');

const ADDRESS_REQUEST = 'get /identity/v1/vipps/authorization-url?callbackUrl=orv://auth/vipps';
const TOKEN_REQUEST = 'post /identity/v1/vipps/user-custom-token?callbackUrl=orv://auth/vipps';
const answers: Record<string, () => unknown> = {};

const screens = { Root_TabNavigatorStack: () => null, Root_LoginOptionsScreen };

const open = () =>
  renderRoutes(screens, [{ name: 'Root_TabNavigatorStack' }, { name: 'Root_LoginOptionsScreen' }]);
const pressVipps = () => fireEvent.click(screen.getByRole('button', { name: 'Fortsett med Vipps' }));
const isBusy = () => screen.getByTestId('chooseLoginPhoneButton').getAttribute('aria-disabled') === 'true';
const answer = (query: string) => act(async () => emitLink(`orv://auth/vipps?${query}`));

beforeEach(() => {
  localStorage.clear();
  vi.clearAllMocks();
  answers[ADDRESS_REQUEST] = () => 'https://vipps.example/login?id=1';
  answers[TOKEN_REQUEST] = () => 'custom token';
  operator.mockImplementation(async (request) => answers[request]?.() ?? new Promise(() => {}));
});

test('a traveller logs in with Vipps, once', async () => {
  const { signInWithCustomToken } = await open();
  pressVipps();
  pressVipps();
  await waitFor(() => expect(openInAppBrowser).toHaveBeenCalled());
  expect(countRequests(ADDRESS_REQUEST)).toBe(1);
  const { vipps_state: state, vipps_nonce: nonce } = localStorage;
  expect(vi.mocked(openInAppBrowser).mock.calls).toEqual([
    [`https://vipps.example/login?id=1&state=${state}&nonce=${nonce}`, { dismissButton: 'cancel' }],
  ]);
  expect(isBusy()).toBe(false);

  emitLink(`orv://auth/vipps?code=a%2Bb&state=${state}`);
  await answer(`code=a%2Bb&state=${state}`);
  await waitFor(() => expect(localStorage.vipps_state).toBe(''));
  expect(countRequests(TOKEN_REQUEST)).toBe(1);
  expect(operator).toHaveBeenCalledWith(TOKEN_REQUEST, { state, nonce, authorizationCode: 'a+b' });
  expect(vi.mocked(signInWithCustomToken).mock.calls).toEqual([
    ['custom token', { signal: expect.any(AbortSignal) }],
  ]);
  expect(isBusy()).toBe(true);
});

test.each([
  ['a link that somebody else began', 'mine', 'code=1&state=theirs', /noe gikk galt/],
  ['a link without a state, when no login was begun', '', 'code=1', /noe gikk galt/],
  ['an old Vipps app', 'mine', 'error=outdated_app_version', /Oppdater Vipps-appen/],
  ['an error that the app does not know', 'mine', 'error=teapot', /noe gikk galt/],
])('%s logs nobody in', async (_, state, query, message) => {
  localStorage.vipps_state = state;
  localStorage.vipps_nonce = state;
  await open();
  await answer(query);
  await screen.findByText(message);
  expect(isBusy()).toBe(false);
  expect(countRequests(TOKEN_REQUEST)).toBe(0);

  await answer('error=access_denied');
  expect(screen.queryByText(message)).toBeNull();
  expect(isBusy()).toBe(false);
});

test('a failure of the operator can be tried again', async () => {
  answers[ADDRESS_REQUEST] = () => Promise.reject(new Error('No network'));
  await open();
  pressVipps();
  await screen.findByText(/noe gikk galt/);
  expect(isBusy()).toBe(false);
  expect(openInAppBrowser).not.toHaveBeenCalled();
});

test('whoever leaves is not logged in later', async () => {
  localStorage.vipps_state = 'mine';
  localStorage.vipps_nonce = 'mine';
  let issueToken = (_token: string) => {};
  answers[TOKEN_REQUEST] = () => new Promise((resolve) => (issueToken = resolve));
  const { signInWithCustomToken } = await open();
  await answer('code=1&state=mine');
  await waitFor(() => expect(countRequests(TOKEN_REQUEST)).toBe(1));
  act(() => navigationRef.goBack());
  await act(async () => issueToken('custom token'));
  expect(signInWithCustomToken).not.toHaveBeenCalled();
});
