/*
 * Tests the filters context together with what it leaves in `localStorage`, and then the plain
 * functions that derive a selection. The context tests fill the storage first, render the
 * provider, and compare the hook's value with the stored JSON. Spies on `keyValueStore` record the
 * order of calls or make single calls fail.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { TravelSearchFilters } from '@/core/configuration/types';
import { keyValueStore } from '@/platform/keyValueStore';
import { FiltersContextProvider, useFiltersContext } from '../FiltersContext';
import { areAnyFiltersApplied, areDefaultFiltersSelected, getInitialSelection } from './filtersSelection';

const KEY = '@ORV_user_travel_search_filters_v2';
/**
 * Under this key the tests store a bare list of modes, under the other one a whole selection.
 */
const FIRST_KEY = '@ORV_user_travel_search_filters';

/**
 * `selectedAsDefault` is true whatever `selected` is, so `createOption('bus', false)` is an option
 * that differs from its default.
 */
const createOption = (id: string, selected = true) => ({
  id,
  icon: { transportMode: 'bus' as const },
  text: [{ lang: 'nob', value: id }] as [{ lang: string; value: string }],
  modes: [],
  selectedAsDefault: true,
  selected,
});
/**
 * Differs from `kept` in id and in `selected`, so a result shows which of the two keys it came
 * from.
 */
const oldModes = [createOption('bus', false)];
const kept = { transportModes: [createOption('rail')], travelSearchPreferences: [] };

beforeEach(() => {
  vi.restoreAllMocks();
  localStorage.clear();
});

/**
 * Waits until the provider has loaded. The test about a choice made during loading renders the
 * hook itself, because it must not wait here.
 */
async function open() {
  const { result } = renderHook(useFiltersContext, { wrapper: FiltersContextProvider });
  await waitFor(() => expect(result.current.filters).toBeDefined());
  return result;
}

/**
 * A missing key reads as null, because the fallback is the JSON text for null.
 */
const read = (key: string) => JSON.parse(localStorage.getItem(key) ?? 'null');

test('takes over the modes that an older app stored, and only then forgets them', async () => {
  localStorage.setItem(KEY, JSON.stringify(kept));
  localStorage.setItem(FIRST_KEY, JSON.stringify(oldModes));
  const order: string[] = [];
  // The originals are taken before the spies replace them. Calling `keyValueStore.setItem` inside
  // its own mock would end in endless recursion.
  const { setItem, removeItem } = keyValueStore;
  vi.spyOn(keyValueStore, 'setItem').mockImplementation((key, value) => {
    order.push('store');
    return setItem.call(keyValueStore, key, value);
  });
  vi.spyOn(keyValueStore, 'removeItem').mockImplementation((key) => {
    order.push('remove');
    return removeItem.call(keyValueStore, key);
  });

  const state = await open();
  // The modes come from the older key, and everything else from the newer one.
  expect(state.current.filters).toEqual({ ...kept, transportModes: oldModes });
  expect(read(KEY)).toEqual(state.current.filters);
  await waitFor(() => expect(read(FIRST_KEY)).toBeNull());
  expect(order).toEqual(['store', 'remove']);
});

test.each(['getItem', 'setItem'] as const)('loses no filters when %s of the new key fails', async (name) => {
  localStorage.setItem(KEY, JSON.stringify(kept));
  localStorage.setItem(FIRST_KEY, JSON.stringify(oldModes));
  const work = keyValueStore[name] as (key: string, value: string) => Promise<never>;
  // Only calls for the newer key fail; the older one can still be read.
  vi.spyOn(keyValueStore, name).mockImplementation((key: string, value?: string) =>
    key === KEY ? Promise.reject(new Error('Full')) : work.call(keyValueStore, key, value!),
  );
  // Reading is made to fail by this way too, so the test does not depend on which method the
  // provider loads with.
  if (name === 'getItem') vi.spyOn(keyValueStore, 'multiGet').mockRejectedValue(new Error('Full'));

  const state = await open();
  expect(state.current.filters).toMatchObject({ transportModes: oldModes });
  // The older modes are in use, yet both keys still hold what they held before.
  expect([read(KEY), read(FIRST_KEY)]).toEqual([kept, oldModes]);
});

test('a choice made while the stored one loads is the one that holds', async () => {
  localStorage.setItem(KEY, JSON.stringify(kept));
  const { result } = renderHook(useFiltersContext, { wrapper: FiltersContextProvider });
  await act(() => result.current.setFilters({ transportModes: oldModes }));
  expect(result.current.filters).toEqual({ transportModes: oldModes });
  expect(read(KEY)).toEqual({ transportModes: oldModes });
});

test('a screen starts with the stored choice, and with the defaults where there is none', () => {
  const offered: TravelSearchFilters = {
    transportModes: [createOption('bus'), { ...createOption('air'), selectedAsDefault: false }],
    flexibleTransport: { id: 'flex', title: createOption('').text, description: createOption('').text },
  };
  const defaults = getInitialSelection({}, offered);
  // The air option was created with `selected` true, but its `selectedAsDefault` is false, and
  // that is what counts.
  expect(defaults.transportModes?.map(({ selected }) => selected)).toEqual([true, false]);
  expect(defaults).toMatchObject({ flexibleTransport: { enabled: true }, travelSearchPreferences: [] });
  expect(areDefaultFiltersSelected(defaults.transportModes)).toBe(true);
  // Both hold at once: air is off by default, so the defaults are selected and the search is
  // narrowed all the same.
  expect(areAnyFiltersApplied(defaults)).toBe(true);

  const selection = getInitialSelection({ transportModes: oldModes }, offered);
  expect(selection.transportModes).toBe(oldModes);
  expect(areDefaultFiltersSelected(selection.transportModes)).toBe(false);
  // `every` alone would be true for an empty list; the check on its length makes this false.
  expect(areDefaultFiltersSelected([])).toBe(false);
});
