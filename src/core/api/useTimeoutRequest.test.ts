import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createTimeoutRequest } from './useTimeoutRequest';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('ends a request after 15 seconds, counted from its latest start', () => {
  const timeoutRequest = createTimeoutRequest();
  timeoutRequest.start();
  vi.advanceTimersByTime(10_000);
  timeoutRequest.start();
  vi.advanceTimersByTime(14_999);
  expect(timeoutRequest.signal.aborted).toBe(false);
  vi.advanceTimersByTime(1);
  expect(timeoutRequest).toMatchObject({ didTimeout: true, signal: { aborted: true } });
});

test('an abort is no time-out, and an answered request never times out', () => {
  const aborted = createTimeoutRequest();
  aborted.start();
  aborted.abort();
  expect(aborted).toMatchObject({ didTimeout: false, signal: { aborted: true } });

  const answered = createTimeoutRequest();
  answered.start();
  answered.clear();
  vi.advanceTimersByTime(60_000);
  expect(answered.signal.aborted).toBe(false);
});
