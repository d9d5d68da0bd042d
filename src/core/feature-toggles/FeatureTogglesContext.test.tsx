import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { defaultRemoteConfig } from '@/core/remote-config/remoteConfig';
import { useFeatureTogglesContextState } from './FeatureTogglesContext';

function renderToggles(readStored: (key: string) => string | undefined) {
  const store = {
    getMulti: vi.fn(async (keys: readonly string[]) =>
      keys.map((key): [string, string | undefined] => [key, readStored(key)]),
    ),
    set: vi.fn(async () => undefined),
  };
  const { result } = renderHook(() => useFeatureTogglesContextState(defaultRemoteConfig, store));
  return { store, result };
}

test('an override wins over remote config until it is cleared', async () => {
  const stored: Record<string, string> = {
    '@ORV_isServerTimeEnabled': 'false',
    '@ORV_isPosthogEnabled': 'null',
    '@ORV_isNynorskEnabled': 'False',
  };
  const { store, result } = renderToggles((key) => stored[key]);
  expect(result.current.isServerTimeEnabled).toBe(true);
  await act(async () => undefined);
  expect(result.current).toMatchObject({
    isServerTimeEnabled: false,
    isPosthogEnabled: false,
    isNynorskEnabled: true,
  });
  expect(result.current.debug.overrides.filter(({ value }) => value !== undefined)).toEqual([
    { name: 'isServerTimeEnabled', value: false },
  ]);

  act(() => result.current.debug.setOverride('isServerTimeEnabled', undefined));
  expect(result.current.isServerTimeEnabled).toBe(true);
  expect(store.set).toHaveBeenCalledExactlyOnceWith('@ORV_isServerTimeEnabled', 'null');
});

test('an override set before the stored ones are read stays', async () => {
  const { result } = renderToggles(() => 'true');
  act(() => result.current.debug.setOverride('isRefundsEnabled', false));
  await act(async () => undefined);
  expect(result.current).toMatchObject({ isRefundsEnabled: false, isBeaconsEnabled: true });
});
