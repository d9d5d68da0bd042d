import { beforeEach, expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import { errorReporter } from '@/platform/errorReporter';
import { signInWithCustomToken } from '@/platform/firebase/auth';
import { legacyAuthConfirmCode } from './legacySmsSignIn';
import { authConfirmCode, authSignInWithPhoneNumber, endCodeCheck } from './smsSignIn';

vi.mock('@/platform/errorReporter', () => ({
  errorReporter: { notify: vi.fn(), leaveBreadcrumb: vi.fn() },
}));
vi.mock('@/platform/firebase/auth', () => ({
  signInWithCustomToken: vi.fn(async () => undefined),
  takePlaceForSignIn: () => 7,
}));

const PHONE_NUMBER = '+4799999999';
const CODE = '123456';

const fetch = vi.fn<typeof globalThis.fetch>();
client.defaults.baseURL = 'https://operator.example';
client.defaults.adapter = 'fetch';
client.defaults.env = { fetch };

const answer = (status: number, body: string) =>
  fetch.mockImplementation(async () => new Response(body, { status }));
const reject = (errorCode: string) => JSON.stringify({ error_code: errorCode });

/** All that leaves the phone, whatever hangs on the errors. */
const listReports = () =>
  JSON.stringify(
    [vi.mocked(errorReporter.notify).mock.calls, vi.mocked(errorReporter.leaveBreadcrumb).mock.calls],
    (_key, value) =>
      value instanceof Error
        ? Object.fromEntries(
            Object.getOwnPropertyNames(value).map((name) => [name, Reflect.get(value, name)]),
          )
        : value,
  );

beforeEach(() => void vi.clearAllMocks());

test('a code that was sent is remembered by its phone number', async () => {
  answer(200, '');
  const dispatch = vi.fn();
  expect(await authSignInWithPhoneNumber(PHONE_NUMBER, 'nn', dispatch)).toBeUndefined();
  expect(dispatch).toHaveBeenCalledExactlyOnceWith({ type: 'SIGN_IN_INITIATED', phoneNumber: PHONE_NUMBER });
  const request = fetch.mock.calls[0]![0] as Request;
  expect(await request.json()).toEqual({ phoneNumber: PHONE_NUMBER, language: 'nn' });
});

test.each([
  { status: 400, body: reject('BAD_REQUEST'), error: 'invalid_phone' },
  { status: 429, body: '', error: 'too_many_attempts' },
  { status: 400, body: '', error: 'unknown_error' },
  { status: 500, body: '', error: 'unknown_error' },
])('a phone number turned down with $status $body is answered $error', async ({ status, body, error }) => {
  answer(status, body);
  expect(await authSignInWithPhoneNumber(PHONE_NUMBER, 'nb', vi.fn())).toBe(error);
});

test('the right code signs in with the token of the answer', async () => {
  answer(200, 'custom.token.text');
  expect(await authConfirmCode(CODE, PHONE_NUMBER)).toBeUndefined();
  expect(signInWithCustomToken).toHaveBeenCalledExactlyOnceWith(
    'custom.token.text',
    7,
    expect.any(AbortSignal),
  );
});

test.each([
  { status: 400, body: reject('INVALID_CODE'), error: 'invalid_code' },
  { status: 400, body: reject('NOT_FOUND'), error: 'session_expired' },
  { status: 429, body: '', error: 'too_many_attempts' },
  { status: 500, body: reject('INVALID_CODE'), error: 'unknown_error' },
])(
  'a code turned down with $status $body is answered $error, and never reported',
  async ({ status, body, error }) => {
    answer(status, body);
    expect(await authConfirmCode(CODE, PHONE_NUMBER)).toBe(error);
    expect(errorReporter.notify).toHaveBeenCalled();
    expect(listReports()).not.toContain(CODE);
    expect(listReports()).not.toContain(PHONE_NUMBER);
  },
);

test('whoever leaves while the code is checked is not logged in later', async () => {
  let goOn = () => {};
  fetch.mockImplementation(async () => {
    await new Promise<void>((resolve) => (goOn = resolve));
    return new Response('custom.token.text');
  });
  const result = authConfirmCode(CODE, PHONE_NUMBER);
  await expect.poll(() => fetch).toHaveBeenCalled();
  endCodeCheck();
  goOn();
  await result;
  expect(signInWithCustomToken).not.toHaveBeenCalled();
  expect(errorReporter.notify).not.toHaveBeenCalled();
});

test('whoever leaves while Firebase’s own code waits for its check is not reported', async () => {
  const confirm = async () => {
    endCodeCheck();
    throw new Error('The traveller has left meanwhile');
  };
  await legacyAuthConfirmCode({ confirm }, CODE);
  expect(errorReporter.notify).not.toHaveBeenCalled();
});
