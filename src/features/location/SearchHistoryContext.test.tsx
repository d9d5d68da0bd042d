import { act, renderHook, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import type { SearchLocation } from '@/core/location/types';
import { JOURNEY_STORAGE_KEY, STORAGE_KEY } from './HistoryStore';
import { SearchHistoryContextProvider, useSearchHistoryContext } from './SearchHistoryContext';

beforeEach(() => localStorage.clear());

const createPlace = (id: string, label = id): SearchLocation => ({
  resultType: 'search',
  id,
  name: id,
  label,
  coordinates: { latitude: 62, longitude: 6 },
});

const open = () => renderHook(useSearchHistoryContext, { wrapper: SearchHistoryContextProvider }).result;

test('remembers the last ten places, each once, also when they are picked at once', async () => {
  const state = open();
  await act(() =>
    Promise.all('abcdefghijkd'.split('').map((id) => state.current.addSearchEntry(createPlace(id)))),
  );
  expect(state.current.history.map(({ id }) => id).join('')).toBe('dkjihgfecb');
  expect(JSON.parse(localStorage.getItem(STORAGE_KEY)!)).toEqual(state.current.history);
});

test('a journey back is another journey', async () => {
  const [a, b] = [createPlace('a'), createPlace('b')];
  const state = open();
  await act(async () => {
    await state.current.addJourneySearchEntry([a, b]);
    await state.current.addJourneySearchEntry([b, a]);
    await state.current.addJourneySearchEntry([createPlace('a', 'New'), b]);
  });
  expect(state.current.journeyHistory.map(([from, to]) => from.label + to.label)).toEqual(['Newb', 'ba']);

  await act(() => state.current.clearHistory());
  expect(state.current.journeyHistory).toEqual([]);
  expect(localStorage.getItem(JOURNEY_STORAGE_KEY)).toBe('[]');
});

test.each(['{"a": 1}', '[{'])('starts anew when the stored history reads %s', async (text) => {
  localStorage.setItem(STORAGE_KEY, text);
  const state = open();
  await act(() => state.current.addSearchEntry(createPlace('a')));
  await waitFor(() => expect(state.current.history).toHaveLength(1));
});
