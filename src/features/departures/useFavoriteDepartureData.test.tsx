import { act, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import { useFavoritesContext } from '@/features/favorites/FavoritesContext';
import type { FavoriteDeparture } from '@/features/favorites/types';
import { renderScreen } from '@/testing/renderScreen';
import { useFavoriteDepartureData } from './useFavoriteDepartureData';

const load = vi.spyOn(client, 'post');

const createFavorite = (id: string): FavoriteDeparture => ({
  id,
  lineId: id,
  lineLineNumber: id,
  lineTransportationMode: 'bus',
  quayId: 'quay',
  quayName: 'Torget',
  visibleOnDashboard: true,
});

let favorites: ReturnType<typeof useFavoritesContext>;
let departures: ReturnType<typeof useFavoriteDepartureData>;

function Dashboard() {
  const currentFavorites = useFavoritesContext();
  const currentDepartures = useFavoriteDepartureData();
  const { loadInitialDepartures } = currentDepartures;
  useEffect(() => {
    favorites = currentFavorites;
    departures = currentDepartures;
  });
  useEffect(() => loadInitialDepartures(), [loadInitialDepartures]);
  return null;
}

beforeEach(() => {
  const stored = [createFavorite('1'), createFavorite('2')];
  localStorage.setItem('@ORV_user_departures', JSON.stringify(stored));
});

test('a favourite that was just switched off does not come back with a late answer', async () => {
  const answers: (() => void)[] = [];
  load.mockImplementation(
    (_url, body) =>
      new Promise((resolve) => {
        const { favorites: asked } = body as { favorites: FavoriteDeparture[] };
        const data = asked.map(({ lineId, quayId }) => ({
          stopPlace: { id: lineId },
          quays: [{ quay: { id: quayId }, group: [{ lineInfo: { lineId } }] }],
        }));
        answers.push(() => resolve({ data: { data } }));
      }),
  );
  renderScreen(<Dashboard />);
  await waitFor(() => expect(answers).toHaveLength(1));

  await act(() =>
    favorites.setFavoriteDepartures([
      createFavorite('1'),
      { ...createFavorite('2'), visibleOnDashboard: false },
    ]),
  );
  await waitFor(() => expect(answers.length).toBeGreaterThan(1));
  await act(async () => answers.reverse().forEach((answer) => answer()));
  expect(departures.state.data?.map(({ stopPlace }) => stopPlace.id)).toEqual(['1']);
  expect(departures.state.isLoading).toBe(false);

  load.mockRejectedValue(new Error('No network'));
  await act(() => favorites.setFavoriteDepartures([]));
  expect(departures.state.data).toEqual([]);
});
