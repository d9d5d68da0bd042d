import { act, renderHook } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { refreshWidgets } from '@/platform/homeScreenWidgets';
import { keyValueStore } from '@/platform/keyValueStore';
import { destinationDisplaysAreEqual } from './favoriteDepartures';
import { FavoritesContextProvider, useFavoritesContext } from './FavoritesContext';
import type { FavoriteDeparture } from './types';

vi.mock('@/platform/errorReporter');
vi.mock('@/platform/homeScreenWidgets');

const DEPARTURES = '@ORV_user_departures';

beforeEach(() => {
  localStorage.clear();
  vi.clearAllMocks();
});

const createFavorite = (changes: Partial<FavoriteDeparture> = {}): FavoriteDeparture => ({
  id: 'old',
  lineId: 'line 1',
  lineLineNumber: '1',
  lineTransportationMode: 'bus',
  quayId: 'quay 1',
  quayName: 'Torget',
  ...changes,
});

const store = (...favorites: object[]) => localStorage.setItem(DEPARTURES, JSON.stringify(favorites));
const readStore = (): FavoriteDeparture[] => JSON.parse(localStorage.getItem(DEPARTURES)!);

async function open() {
  const { result } = renderHook(useFavoritesContext, { wrapper: FavoritesContextProvider });
  await act(async () => {});
  return result;
}

test('changes at the same moment are all kept', async () => {
  store(createFavorite());
  const state = await open();
  await act(async () => {
    await Promise.all([
      state.current.addFavoriteDeparture(createFavorite({ quayId: 'quay 2' })),
      state.current.addFavoriteDeparture(createFavorite({ quayId: 'quay 3' })),
      state.current.removeFavoriteDeparture('old'),
    ]);
  });
  expect(readStore().map(({ quayId }) => quayId)).toEqual(['quay 2', 'quay 3']);
  expect(state.current.favoriteDepartures).toEqual(readStore());
});

test('a list that can not be read is not written over', async () => {
  store(createFavorite());
  const state = await open();
  vi.spyOn(keyValueStore, 'getItem').mockRejectedValue(new Error('Disk'));
  vi.spyOn(keyValueStore, 'multiGet').mockRejectedValue(new Error('Disk'));
  await act(() => state.current.addFavoriteDeparture(createFavorite({ quayId: 'quay 2' })));
  expect(state.current.favoriteDepartures).toHaveLength(2);
  expect(readStore()).toHaveLength(1);

  vi.restoreAllMocks();
  await act(() => state.current.addFavoriteDeparture(createFavorite({ quayId: 'quay 3' })));
  expect(readStore().map(({ quayId }) => quayId)).toEqual(['quay 1', 'quay 3']);
});

test('a favourite for the whole line takes the place of those for its variations', async () => {
  store(
    createFavorite({ id: 'a', destinationDisplay: { frontText: 'Sentrum' } }),
    createFavorite({ id: 'b', destinationDisplay: { frontText: 'Kaia' }, quayId: 'quay 2' }),
  );
  const state = await open();
  const find = (...place: Parameters<typeof state.current.getFavoriteDeparture>) =>
    state.current.getFavoriteDeparture(...place)?.id;
  expect(find('line 1', 'quay 1', { frontText: 'Kaia' })).toBeUndefined();

  await act(() => state.current.addFavoriteDeparture(createFavorite()));
  expect(state.current.favoriteDepartures).toHaveLength(2);
  expect(find('line 1', 'quay 1', { frontText: 'Kaia' })).toBe(state.current.favoriteDepartures[1]!.id);
  expect(find('line 1', 'quay 2', { frontText: 'Kaia' })).toBe('b');
});

test('a favourite stored with the name of its line learns its destination', async () => {
  const { id, ...favorite } = createFavorite();
  store({ id, ...favorite, lineName: 'Sentrum via Kaia' });
  const state = await open();
  expect(readStore()).toEqual([{ id, ...favorite, destinationDisplay: { frontText: 'Sentrum via Kaia' } }]);
  expect(refreshWidgets).not.toHaveBeenCalled();

  const destinationDisplay = { frontText: 'Sentrum', via: ['Kaia'] };
  const lineInfos = [{ destinationDisplay }, { lineName: 'Sentrum via Kaia', destinationDisplay }];
  await act(() => state.current.potentiallyMigrateFavoriteDepartures(lineInfos));
  await act(() => state.current.potentiallyMigrateFavoriteDepartures(lineInfos));
  expect(state.current.favoriteDepartures[0]?.destinationDisplay).toEqual(destinationDisplay);
  expect(readStore()).toEqual(state.current.favoriteDepartures);
  expect(refreshWidgets).toHaveBeenCalledOnce();
});

test.each([
  [['B', 'C'], ['C', 'B'], true],
  [['B'], ['B', 'C'], false],
  [undefined, [], true],
])('via %j and %j are the same: %s', (a, b, areEqual) => {
  expect(destinationDisplaysAreEqual({ frontText: 'A', via: a }, { frontText: 'A', via: b })).toBe(areEqual);
});

test.each<{ change: string; make: (state: ReturnType<typeof useFavoritesContext>) => Promise<void> }>([
  { change: 'added', make: (state) => state.addFavoriteDeparture(createFavorite({ quayId: 'quay 2' })) },
  { change: 'removed', make: (state) => state.removeFavoriteDeparture('old') },
  {
    change: 'chosen for the dashboard',
    make: (state) => state.setFavoriteDepartures([createFavorite({ visibleOnDashboard: true })]),
  },
])(
  'the widget on the home screen hears of a favourite that is $change, once it is stored',
  async ({ make }) => {
    store(createFavorite());
    const state = await open();
    let seen: FavoriteDeparture[] = [];
    vi.mocked(refreshWidgets).mockImplementation(() => void (seen = readStore()));
    await act(() => make(state.current));
    expect(refreshWidgets).toHaveBeenCalledOnce();
    expect(seen).toEqual(state.current.favoriteDepartures);
  },
);
