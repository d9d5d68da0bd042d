import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { OnScreen } from '@/testing/renderScreen';
import { usePollableResource } from './usePollableResource';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
const after = <Value,>(ms: number, value: Value) =>
  new Promise<Value>((resolve) => setTimeout(resolve, ms, value));

test('keeps the last value through a failure, and clears the error with the next success', async () => {
  const fetch = vi.fn().mockResolvedValueOnce('A').mockRejectedValueOnce('offline').mockResolvedValue('B');
  const { result } = renderHook(
    () => usePollableResource(fetch, { initialValue: '', pollingTimeInSeconds: 20 }),
    { wrapper: OnScreen },
  );
  await pass(0);
  expect(result.current).toMatchObject(['A', {}, false, undefined]);
  await pass(20_000);
  expect(result.current).toMatchObject(['A', {}, false, 'offline']);
  await pass(20_000);
  expect(result.current).toMatchObject(['B', {}, false, undefined]);
});

test('drops what an earlier fetch brings late, and shows only long waits', async () => {
  const { result, rerender } = renderHook(({ fetch }) => usePollableResource(fetch, { initialValue: '' }), {
    wrapper: OnScreen,
    initialProps: { fetch: () => after(3000, 'old') },
  });
  await pass(300);
  expect(result.current[2]).toBe(false);
  await pass(200);
  expect(result.current[2]).toBe(true);

  rerender({ fetch: () => after(1000, 'new') });
  await pass(1000);
  expect(result.current).toMatchObject(['new', {}, false, undefined]);
  await pass(3000);
  expect(result.current[0]).toBe('new');
});

test('an answer that a newer one has overtaken changes nothing', async () => {
  const fetch = vi
    .fn()
    .mockImplementationOnce(() => after(25_000, 'old'))
    .mockResolvedValue('new');
  const { result } = renderHook(
    () => usePollableResource(fetch, { initialValue: '', pollingTimeInSeconds: 20 }),
    { wrapper: OnScreen },
  );
  await pass(20_000);
  expect(result.current[0]).toBe('new');
  await pass(5_000);
  expect(result.current).toMatchObject(['new', {}, false, undefined]);
});
