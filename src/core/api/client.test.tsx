import { AxiosError } from 'axios';
import { beforeEach, expect, test, vi } from 'vitest';
import { setCurrentIdToken, setCurrentUserId } from '@/core/auth/currentUser';
import { appVersion } from '@/platform/appVersion';
import { errorReporter } from '@/platform/errorReporter';
import { CancelToken, createClient, setInstallId } from './client';
import { getHttpErrorType } from './httpErrors';
import { getOperatorTime } from './operatorTime';

vi.mock('@/platform/errorReporter', () => ({
  errorReporter: { notify: vi.fn(), leaveBreadcrumb: vi.fn() },
}));

const fetch = vi.fn<typeof globalThis.fetch>();
const client = createClient('https://operator.example/api/');
client.defaults.adapter = 'fetch';
client.defaults.env = { fetch };

const sentHeaders = (call = 0) => (fetch.mock.calls[call]![0] as Request).headers;

beforeEach(() => {
  vi.clearAllMocks();
  fetch.mockImplementation(async () => new Response('{}'));
});

test('names the installation, the user and the request, each as soon as it is known', async () => {
  await client.get('/profile/v1', { authWithIdToken: true });
  expect(sentHeaders().get('Orv-App-Version')).toBe(appVersion);
  for (const header of ['Orv-Install-Id', 'Orv-Firebase-Auth-Id', 'Authorization']) {
    expect(sentHeaders().has(header)).toBe(false);
  }

  setInstallId('install-1');
  setCurrentUserId('user-1');
  setCurrentIdToken('token-1');
  await client.get('bff/v2/trips', { headers: { 'Orv-Request-Id': 'mine', 'Accept-Language': 'nb' } });
  expect(sentHeaders(1).get('Orv-Install-Id')).toBe('install-1');
  expect(sentHeaders(1).get('Orv-Firebase-Auth-Id')).toBe('user-1');
  expect(sentHeaders(1).get('Accept-Language')).toBe('nb');
  expect(sentHeaders(1).has('Authorization')).toBe(false);
  expect(sentHeaders(1).get('Orv-Request-Id')).toMatch(/^[0-9a-f-]{36}$/);
  expect(sentHeaders(1).get('Orv-Request-Id')).not.toBe(sentHeaders(0).get('Orv-Request-Id'));

  await client.get('/profile/v1', { authWithIdToken: true });
  expect(sentHeaders(2).get('Authorization')).toBe('Bearer token-1');

  setCurrentUserId('user-2');
  await client.get('/profile/v1', { authWithIdToken: true });
  expect(sentHeaders(3).has('Authorization')).toBe(false);
});

const upstreamError = (error: unknown) => JSON.stringify({ upstreamError: JSON.stringify(error) });

const emailIsTaken = upstreamError({ errorCode: 602, shortNorwegian: 'Opptatt' });

test.each([
  { answer: '{"error_code":"BAD_REQUEST"}', status: 400, isReported: true },
  { answer: '', status: 400, isReported: true },
  { answer: emailIsTaken, status: 602, isReported: true },
  { answer: emailIsTaken, isExpected: true, status: 400, isReported: false },
  { answer: upstreamError({ errorCode: 602 }), status: 400, isReported: true },
  { answer: upstreamError('602'), status: 400, isReported: true },
  { answer: '{"upstreamError":"no JSON"}', status: 400, isReported: true },
  { answer: undefined, status: undefined, isReported: false },
])(
  'a request turned down with $answer fails with the status $status (reported: $isReported)',
  async ({ answer, status, isReported, isExpected = false }) => {
    fetch.mockImplementation(async () => {
      if (answer === undefined) throw new TypeError('Failed to fetch');
      return new Response(answer, { status: 400 });
    });

    const failure = await client
      .get('/profile/v1', { skipErrorLogging: () => isExpected })
      .catch((error) => error);
    expect(failure).toBeInstanceOf(AxiosError);
    expect(failure.status).toBe(status);
    expect(getHttpErrorType(failure)).toBe(answer === undefined ? 'network-error' : 'default');

    expect(errorReporter.notify).toHaveBeenCalledTimes(isReported ? 1 : 0);
    if (isReported) {
      expect(errorReporter.notify).toHaveBeenCalledWith(
        expect.objectContaining({ stack: expect.stringContaining('client.test') }),
        expect.objectContaining({
          metadata: expect.objectContaining({
            api: expect.objectContaining({
              requestId: sentHeaders().get('Orv-Request-Id'),
              requestUrl: '/profile/v1',
              responseData: answer || '"No response data"',
            }),
          }),
        }),
      );
    }
  },
);

test.each([
  ['{"via":null,"calls":[null,{"notices":null}]}', { calls: [null, {}] }],
  ['null', null],
  ['', null],
])('the answer %j holds no fields without a value', async (answer, expected) => {
  fetch.mockImplementation(async () => new Response(answer));
  expect((await client.get('/trips')).data).toEqual(expected);
});

test('a cancelled request is not reported, and counts as timed out only when its time ran out', async () => {
  const source = CancelToken.source();
  source.cancel();
  const failure = await client.get('/places', { cancelToken: source.token }).catch((error) => error);
  expect(getHttpErrorType(failure)).toBe('cancel');
  expect(getHttpErrorType(failure, true)).toBe('timeout');
  expect(errorReporter.notify).not.toHaveBeenCalled();
});

test.each<{ method: string; headers: Record<string, string>; setsBack: boolean }>([
  { method: 'post', headers: {}, setsBack: true },
  { method: 'post', headers: { age: '2400' }, setsBack: false },
  { method: 'get', headers: { 'cache-control': 'private, no-store' }, setsBack: true },
  { method: 'get', headers: { 'cache-control': 'no-store', age: '2400' }, setsBack: false },
  { method: 'get', headers: { 'cache-control': 'max-age=3600' }, setsBack: false },
  { method: 'get', headers: {}, setsBack: false },
])(
  'an answer to $method with $headers, 40 minutes old, sets the clock back: $setsBack',
  async ({ method, headers, setsBack }) => {
    const answer = (time: number, more?: Record<string, string>) =>
      fetch.mockImplementation(
        async () => new Response('{}', { headers: { date: new Date(time).toUTCString(), ...more } }),
      );
    answer(Date.now());
    await client.post('/search');
    answer(Date.now() - 2_400_000, headers);
    await client.request({ method, url: '/list' });
    const minutesBack = Math.round((Date.now() - getOperatorTime()) / 60_000);
    expect(minutesBack).toBe(setsBack ? 40 : 0);
  },
);
