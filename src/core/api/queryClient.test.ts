import { AxiosError, type AxiosResponse } from 'axios';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { queryClient } from './queryClient';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.each([
  { status: 429, attempts: 1 },
  { status: 500, attempts: 4 },
  { status: undefined, attempts: 4 },
])('a query answered $status each time is tried $attempts times', async ({ status, attempts }) => {
  const response = status ? ({ status } as AxiosResponse) : undefined;
  const queryFn = vi.fn(() => Promise.reject(new AxiosError('', undefined, undefined, null, response)));
  const query = queryClient.fetchQuery({ queryKey: [status], queryFn });
  const outcome = expect(query).rejects.toThrow(AxiosError);
  await vi.advanceTimersByTimeAsync(60_000);
  await outcome;
  expect(queryFn).toHaveBeenCalledTimes(attempts);
});
