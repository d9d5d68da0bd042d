import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { usePersistedBoolState } from './usePersistedBoolState';

async function renderSwitch(stored: string | undefined, initialValue: boolean) {
  const store = { get: vi.fn(async () => stored), set: vi.fn(async () => undefined) };
  const { result } = renderHook(() => usePersistedBoolState(store, 'key', initialValue));
  return { store, result };
}

test.each([
  { stored: undefined, initialValue: true, value: true },
  { stored: 'false', initialValue: true, value: false },
  { stored: 'true', initialValue: false, value: true },
])('stored $stored over $initialValue gives $value', async ({ stored, initialValue, value }) => {
  const { result } = await renderSwitch(stored, initialValue);
  await act(async () => undefined);
  expect(result.current[0]).toBe(value);
});

test('a choice made before the stored one is read wins', async () => {
  const { store, result } = await renderSwitch('false', false);
  act(() => result.current[1](true));
  await act(async () => undefined);
  expect(result.current[0]).toBe(true);
  expect(store.set).toHaveBeenCalledExactlyOnceWith('key', 'true');
});
