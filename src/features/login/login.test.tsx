import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { PhoneSignInError } from '@/core/auth/AuthContext';
import { authConfirmCode } from '@/core/auth/smsSignIn';
import { navigationRef } from '@/core/navigation/openRoute';
import { createTicket } from '@/domain/ticketing/testTicket';
import { signInWithCustomToken } from '@/platform/firebase/auth';
import { getOpenRoutes, operator, renderRoutes } from '@/testing/renderRoutes';
import { Root_LoginAvailableFareContractWarningScreen } from './Root_LoginAvailableFareContractWarningScreen';
import { Root_LoginConfirmCodeScreen } from './Root_LoginConfirmCodeScreen';
import { Root_LoginOptionsScreen } from './Root_LoginOptionsScreen';
import { Root_LoginPhoneInputScreen } from './Root_LoginPhoneInputScreen';
import { Root_PurchaseAsAnonymousConsequencesScreen } from './Root_PurchaseAsAnonymousConsequencesScreen';
import { firstScreens } from './testFirstScreens';

vi.mock('@/platform/firebase/auth', async (importActual) => ({
  ...(await importActual<object>()),
  signInWithCustomToken: vi.fn(async () => {}),
}));

const Nothing = () => null;
const screens = {
  Root_TabNavigatorStack: Nothing,
  Root_LoginAvailableFareContractWarningScreen: Nothing,
  Root_LoginOptionsScreen,
  Root_LoginPhoneInputScreen,
  Root_LoginConfirmCodeScreen,
  Root_PurchaseAsAnonymousConsequencesScreen,
};

const phoneInput = [{ name: 'Root_TabNavigatorStack' }, { name: 'Root_LoginPhoneInputScreen' }];
const confirmCode = [
  ...phoneInput,
  { name: 'Root_LoginConfirmCodeScreen', params: { phoneNumber: '+4790000001' } },
];

const getButton = (testId: string) => screen.getByTestId(testId);
const press = (testId: string) => fireEvent.click(getButton(testId));
const type = (testId: string, value: string) =>
  fireEvent.change(screen.getByTestId(testId), { target: { value } });

/** A request that the test answers when it likes. */
function createRequest<Answer>() {
  let answer = (_answer: Answer) => {};
  const request = vi.fn(() => new Promise<Answer>((resolve) => (answer = resolve)));
  return { request, answer: (value: Answer) => act(async () => answer(value)) };
}

beforeEach(() => localStorage.clear());

test.each(firstScreens)('a login begins at %s', async (route, traveller, isVippsEnabled) => {
  await renderRoutes(
    screens,
    [{ name: 'Root_PurchaseAsAnonymousConsequencesScreen', params: { showLoginButton: true } }],
    { ...traveller, remoteConfig: { enable_vipps_login: isVippsEnabled } },
  );
  press('logInButton');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['Root_PurchaseAsAnonymousConsequencesScreen', route]));
});

test.each([
  ['Vipps', true, ['Root_TabNavigatorStack', 'Root_LoginOptionsScreen', 'Root_LoginPhoneInputScreen']],
  ['a number alone', false, ['Root_TabNavigatorStack', 'Root_LoginPhoneInputScreen']],
])('a ticket that turns up during a login with %s is warned of once', async (_, isVippsEnabled, open) => {
  const { tellTickets } = await renderRoutes(
    { ...screens, Root_LoginAvailableFareContractWarningScreen },
    open.map((name) => ({ name })),
    { remoteConfig: { enable_vipps_login: isVippsEnabled } },
  );
  const warned = ['Root_TabNavigatorStack', 'Root_LoginAvailableFareContractWarningScreen'];
  tellTickets({ fareContracts: [createTicket()] });
  expect(getOpenRoutes()).toEqual(warned);
  fireEvent.click(await screen.findByText('Logg inn og slett'));
  await waitFor(() => expect(getOpenRoutes()).toEqual([...warned, open[1]]));
});

test('whoever has a ticket when the app asks for a login first is warned, and can log in all the same', async () => {
  await renderRoutes(
    { ...screens, Root_LoginAvailableFareContractWarningScreen },
    [{ name: 'Root_LoginOptionsScreen' }],
    { fareContracts: [createTicket()], remoteConfig: { enable_vipps_login: true } },
  );
  const warned = ['Root_LoginOptionsScreen', 'Root_LoginAvailableFareContractWarningScreen'];
  await waitFor(() => expect(getOpenRoutes()).toEqual(warned));
  fireEvent.click(await screen.findByText('Logg inn og slett'));
  fireEvent.click(screen.getAllByTestId('chooseLoginPhoneButton').at(-1)!);
  await screen.findByTestId('loginPhoneInput');
  expect(getOpenRoutes()).toEqual([...warned, 'Root_LoginOptionsScreen', 'Root_LoginPhoneInputScreen']);
});

test('whoever accepts the limitations enters the app, and is not asked again', async () => {
  await renderRoutes(screens, [{ name: 'Root_LoginOptionsScreen' }]);
  press('useAppAnonymouslyButton');
  await screen.findByTestId('acceptLimitationsButton');
  expect(screen.queryByTestId('logInButton')).toBeNull();

  press('acceptLimitationsButton');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['Root_TabNavigatorStack']));
  await waitFor(() => expect(localStorage.getItem('@ORV_onboarded')).toBe('true'));
});

test('a traveller logs in with a code, and two presses send one', async () => {
  const sending = createRequest<PhoneSignInError | undefined>();
  const confirming = createRequest<PhoneSignInError | undefined>();
  await renderRoutes(screens, phoneInput, {
    auth: { signInWithPhoneNumber: sending.request, confirmCode: confirming.request },
  });
  type('loginPhoneInput', '900 00 0');
  press('sendCodeButton');
  type('loginPhoneInput', '900 00 001');
  const sendButton = getButton('sendCodeButton');
  fireEvent.click(sendButton);
  fireEvent.click(sendButton);
  expect(sending.request.mock.calls).toEqual([['+4790000001']]);
  await sending.answer(undefined);

  type('loginConfirmCodeInput', '123456');
  press('submitButton');
  await confirming.answer(undefined);
  expect(confirming.request).toHaveBeenCalledWith('123456');
  // Nothing more to press: the new user takes the app away from here.
  expect(screen.queryByTestId('submitButton')).toBeNull();
});

test('Enter sends the number, and then the code', async () => {
  const signInWithPhoneNumber = vi.fn(async () => undefined);
  const confirmCode = vi.fn(async () => undefined);
  await renderRoutes(screens, phoneInput, { auth: { signInWithPhoneNumber, confirmCode } });
  const enter = (field: string, text: string) => {
    type(field, text);
    fireEvent.keyDown(screen.getByTestId(field), { key: 'Enter' });
  };
  enter('loginPhoneInput', '900 00 001');
  await screen.findByTestId('loginConfirmCodeInput');
  enter('loginConfirmCodeInput', '123456');
  expect(signInWithPhoneNumber).toHaveBeenCalledExactlyOnceWith('+4790000001');
  expect(confirmCode).toHaveBeenCalledExactlyOnceWith('123456');
});

test('whoever goes back before the code is sent is not led on to it', async () => {
  const { request, answer } = createRequest<PhoneSignInError | undefined>();
  await renderRoutes(screens, phoneInput, { auth: { signInWithPhoneNumber: request } });
  type('loginPhoneInput', '90000001');
  press('sendCodeButton');
  act(() => navigationRef.goBack());
  await answer(undefined);
  expect(getOpenRoutes()).toEqual(['Root_TabNavigatorStack']);
});

test.each([
  ['goes back', 0],
  ['waits', 1],
])('whoever %s while the code is checked is logged in %i times', async (action, times) => {
  vi.mocked(signInWithCustomToken).mockClear();
  const { request, answer } = createRequest<unknown>();
  operator.mockImplementation(request);
  await renderRoutes(screens, confirmCode, {
    auth: { confirmCode: (code) => authConfirmCode(code, '+4790000001') },
  });
  type('loginConfirmCodeInput', '123456');
  press('submitButton');
  if (action === 'goes back') act(() => navigationRef.goBack());
  await answer('custom.token.text');
  expect(signInWithCustomToken).toHaveBeenCalledTimes(times);
});

test('a new code empties the field and takes the error away', async () => {
  const { signInWithPhoneNumber } = await renderRoutes(screens, confirmCode, {
    auth: { confirmCode: async () => 'invalid_code' },
  });
  type('loginConfirmCodeInput', '111111');
  press('submitButton');
  await screen.findByText(/Engangskoden er ugyldig/);
  press('resendCodeButton');
  await screen.findByTestId('submitButton');
  expect(signInWithPhoneNumber).toHaveBeenCalledWith('+4790000001', true);
  expect(screen.getByTestId('loginConfirmCodeInput')).toHaveProperty('value', '');
  expect(screen.queryByText(/Engangskoden er ugyldig/)).toBeNull();
});

test('too many attempts hold the next ones back for ten seconds', async () => {
  const { confirmCode: confirm, signInWithPhoneNumber } = await renderRoutes(screens, confirmCode, {
    auth: { confirmCode: vi.fn(async () => 'too_many_attempts' as const) },
  });
  vi.useFakeTimers();
  const wait = (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds));
  type('loginConfirmCodeInput', '111111');
  press('submitButton');
  await wait(9_900);
  press('submitButton');
  press('resendCodeButton');
  await wait(0);
  expect(confirm).toHaveBeenCalledTimes(1);
  expect(signInWithPhoneNumber).not.toHaveBeenCalled();
  await wait(200);
  press('submitButton');
  await wait(0);
  expect(confirm).toHaveBeenCalledTimes(2);
  vi.useRealTimers();
});
