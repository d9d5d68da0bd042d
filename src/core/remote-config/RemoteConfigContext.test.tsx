import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { errorReporter } from '@/platform/errorReporter';
import * as service from '@/platform/firebase/remoteConfig';
import { RemoteConfigContextProvider, useRemoteConfigContext } from './RemoteConfigContext';

vi.mock('@/platform/errorReporter', () => ({
  errorReporter: { notify: vi.fn(), leaveBreadcrumb: vi.fn() },
}));

let interval = 0;
let values: Record<string, string> = {};
vi.mock('@/platform/firebase/remoteConfig', () => ({
  hasFetchedValues: vi.fn(async () => false),
  getMinimumFetchInterval: vi.fn(async () => interval),
  setMinimumFetchInterval: vi.fn(async (newInterval: number) => {
    interval = newInterval;
  }),
  setDefaults: vi.fn(async () => undefined),
  fetchAndActivate: vi.fn(async () => undefined),
  getAllValues: vi.fn(async () =>
    Object.fromEntries(
      Object.entries(values).map(([key, text]) => [
        key,
        { asBoolean: () => text === 'true', asNumber: () => Number(text), asString: () => text },
      ]),
    ),
  ),
}));

/** In steps, as React draws only between them. */
async function pass(milliseconds: number) {
  for (let left = milliseconds; left >= 0; left -= 1000) {
    await act(() => vi.advanceTimersByTimeAsync(Math.min(left, 1000)));
  }
}
const renderConfig = () =>
  renderHook(useRemoteConfigContext, { wrapper: RemoteConfigContextProvider }).result;

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
  values = {};
});
afterEach(() => void vi.useRealTimers());

test('the operator’s values replace the built-in ones, each with its own type', async () => {
  values = {
    enable_nynorsk: 'false',
    vehicles_poll_interval: '5000',
    minimum_app_version: '1.60',
    feedback_questions: '[{"id":1}]',
  };
  const result = renderConfig();
  expect(result.current).toMatchObject({ isLoaded: false, enable_nynorsk: true, enable_ticketing: true });
  await pass(0);
  expect(result.current).toMatchObject({
    isLoaded: true,
    enable_nynorsk: false,
    vehicles_poll_interval: 5000,
    minimum_app_version: '1.60',
    feedback_questions: [{ id: 1 }],
    // Firebase knows nothing of them.
    enable_ticketing: false,
    enable_refunds: true,
  });
});

test('tries again after a growing pause until it succeeds', async () => {
  vi.mocked(service.fetchAndActivate).mockRejectedValue(new Error('no network'));
  const result = renderConfig();
  await pass(0);
  const countAfter = async (seconds: number) => {
    await pass(seconds * 1000);
    return vi.mocked(service.fetchAndActivate).mock.calls.length;
  };
  expect(await countAfter(1)).toBe(2);
  expect(await countAfter(2 + 4 + 8 + 16)).toBe(6);
  expect(await countAfter(29)).toBe(6);
  expect(await countAfter(1)).toBe(7);
  expect(await countAfter(30)).toBe(8);
  expect(result.current.isLoaded).toBe(false);

  vi.mocked(service.fetchAndActivate).mockResolvedValue(undefined);
  expect(await countAfter(30)).toBe(9);
  expect(result.current.isLoaded).toBe(true);
  expect(await countAfter(90)).toBe(9);
});

test('what an earlier run has fetched holds until the operator answers', async () => {
  values = { enable_beacons: 'true' };
  vi.mocked(service.hasFetchedValues).mockResolvedValueOnce(true);
  let answer = () => {};
  vi.mocked(service.fetchAndActivate).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const result = renderConfig();
  await pass(0);
  expect(result.current).toMatchObject({ isLoaded: true, enable_beacons: true });

  values = { enable_beacons: 'false' };
  answer();
  await pass(0);
  expect(result.current).toMatchObject({ isLoaded: true, enable_beacons: false });
});

test('refreshing asks at once, and twice at the same time is once', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  const result = renderConfig();
  await pass(0);
  const usualInterval = interval;
  values = { enable_beacons: 'true' };
  vi.mocked(service.fetchAndActivate).mockImplementationOnce(async () => expect(interval).toBe(0));
  await act(() => Promise.all([result.current.refresh(), result.current.refresh()]));
  expect(service.fetchAndActivate).toHaveBeenCalledTimes(2);
  expect(interval).toBe(usualInterval);
  expect(interval).toBe(6 * 60 * 60 * 1000);
  expect(result.current.enable_beacons).toBe(true);
});

test.each([
  { failure: new Error('no network'), reports: 1, traces: 0 },
  { failure: { userInfo: { code: 'failure', message: 'x' } }, reports: 0, traces: 1 },
  { failure: { userInfo: { code: 'throttled', message: 'x', fatal: true } }, reports: 0, traces: 1 },
  { failure: { userInfo: { code: 'throttled', message: 'x' } }, reports: 0, traces: 0 },
])('$failure leaves $reports reports and $traces traces', async ({ failure, reports, traces }) => {
  vi.mocked(service.fetchAndActivate).mockRejectedValueOnce(failure);
  renderConfig();
  await pass(0);
  expect(errorReporter.notify).toHaveBeenCalledTimes(reports);
  expect(errorReporter.leaveBreadcrumb).toHaveBeenCalledTimes(traces);
});
