import { act, renderHook } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { keyValueStore } from '@/platform/keyValueStore';
import { PreferencesContextProvider, usePreferencesContext } from './PreferencesContext';

const KEY = '@ORV_user_preferences';
const readStoredRecord = async () => JSON.parse((await keyValueStore.getItem(KEY)) ?? 'null');

async function renderPreferences(stored?: string) {
  if (stored) await keyValueStore.setItem(KEY, stored);
  const { result } = renderHook(usePreferencesContext, { wrapper: PreferencesContextProvider });
  await act(async () => undefined);
  return result;
}

beforeEach(async () => {
  vi.restoreAllMocks();
  await keyValueStore.removeItem(KEY);
});

test('overlapping changes keep each other, and fields that nobody knows', async () => {
  const result = await renderPreferences('{"language":"en","fromNewerVersion":1}');
  expect(result.current.preferences.language).toBe('en');
  await act(async () => {
    await Promise.all([
      result.current.setPreference({ startScreen: 'departures' }),
      result.current.setPreference({ useSystemLanguage: false, language: 'nn' }),
      result.current.resetPreference('startScreen'),
      result.current.setPreference({ journeyAidEnabled: true }),
    ]);
  });
  const expected = { language: 'nn', useSystemLanguage: false, journeyAidEnabled: true, fromNewerVersion: 1 };
  expect(await readStoredRecord()).toEqual(expected);
  expect(result.current.preferences).toMatchObject(expected);
  expect(result.current.preferences.startScreen).toBeUndefined();
});

test('a change while the store cannot be read wipes out nothing, holds, and is stored with the next', async () => {
  const result = await renderPreferences('{"language":"en"}');
  const getItem = vi.spyOn(keyValueStore, 'getItem').mockRejectedValue(new Error('locked'));
  const multiGet = vi.spyOn(keyValueStore, 'multiGet').mockRejectedValue(new Error('locked'));
  await act(() => result.current.setPreference({ startScreen: 'ticketing' }));
  getItem.mockRestore();
  multiGet.mockRestore();
  expect(await readStoredRecord()).toEqual({ language: 'en' });
  expect(result.current.preferences).toMatchObject({ language: 'en', startScreen: 'ticketing' });

  await act(() => result.current.setPreference({ hideProductDescriptions: true }));
  expect(await readStoredRecord()).toEqual({
    language: 'en',
    startScreen: 'ticketing',
    hideProductDescriptions: true,
  });
});

test('a stored text that is broken counts as no choices at all', async () => {
  const result = await renderPreferences('{"language":');
  await act(() => result.current.setPreference({ language: 'nn' }));
  expect(await readStoredRecord()).toEqual({ language: 'nn' });
});
