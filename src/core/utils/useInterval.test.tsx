import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { useInterval } from './useInterval';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
const takeThreeSeconds = () => new Promise((resolve) => setTimeout(resolve, 3_000));

test('waits for a run to end, and calls the latest callback', async () => {
  const first = vi.fn(takeThreeSeconds);
  const latest = vi.fn();
  const { rerender } = renderHook(({ callback }) => useInterval(callback, [], 1_000), {
    initialProps: { callback: first },
  });
  await wait(4_500);
  expect(first).toHaveBeenCalledOnce();
  rerender({ callback: latest });
  await wait(500);
  expect(first).toHaveBeenCalledOnce();
  expect(latest).toHaveBeenCalledOnce();
});

test('starts anew with a dependency, and ends with its owner even during a run', async () => {
  const callback = vi.fn(takeThreeSeconds);
  const { rerender, unmount } = renderHook(
    ({ stop, isDisabled }) => useInterval(callback, [stop], 1_000, isDisabled, true),
    { initialProps: { stop: 'A', isDisabled: true } },
  );
  await wait(5_000);
  expect(callback).not.toHaveBeenCalled();
  rerender({ stop: 'A', isDisabled: false });
  expect(callback).toHaveBeenCalledTimes(1);
  rerender({ stop: 'B', isDisabled: false });
  expect(callback).toHaveBeenCalledTimes(2);
  unmount();
  await wait(10_000);
  expect(callback).toHaveBeenCalledTimes(2);
});

test('never runs more often than ten times a second', async () => {
  const callback = vi.fn();
  renderHook(() => useInterval(callback, [], 0));
  await wait(1_000);
  expect(callback).toHaveBeenCalledTimes(10);
});
