import { renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { useDoOnceOnItemReceived } from './useDoOnceOnItemReceived';
import { useDoOnceWhen } from './useDoOnceWhen';

test.each([
  [false, 2],
  [true, 1],
])('a condition that turns true twice, only once: %s', (isOnlyOnce, times) => {
  const action = vi.fn();
  const { rerender } = renderHook((condition) => useDoOnceWhen(action, condition, isOnlyOnce), {
    initialProps: true,
  });
  rerender(false);
  rerender(true);
  rerender(true);
  expect(action).toHaveBeenCalledTimes(times);
});

test('only the first item is handed over', () => {
  const callback = vi.fn();
  const { rerender } = renderHook((item) => useDoOnceOnItemReceived(callback, item), {
    initialProps: undefined as string | undefined,
  });
  for (const item of ['scooter', 'another', undefined, 'scooter']) rerender(item);
  expect(callback.mock.calls).toEqual([['scooter']]);
});
