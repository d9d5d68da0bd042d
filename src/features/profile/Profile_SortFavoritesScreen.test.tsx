import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { expect, test, vi } from 'vitest';
import { useFavoritesContext } from '@/features/favorites/FavoritesContext';
import type { FavoriteLocation } from '@/features/favorites/types';
import { renderScreen } from '@/testing/renderScreen';
import { Profile_SortFavoritesScreen } from './Profile_SortFavoritesScreen';

const createFavorite = (id: string): FavoriteLocation => ({
  id,
  name: id,
  location: { resultType: 'search', id, name: id, label: id, coordinates: { latitude: 62, longitude: 6 } },
});

const readIds = () =>
  JSON.parse(localStorage.getItem('stored_user_locations')!).map(({ id }: FavoriteLocation) => id);

let favorites: ReturnType<typeof useFavoritesContext>;

function OtherTab() {
  const state = useFavoritesContext();
  useEffect(() => {
    favorites = state;
  });
  return null;
}

test('a new order keeps what was added and removed in another tab meanwhile', async () => {
  vi.spyOn(console, 'error').mockReturnValue(); // There is no screen to go back to.
  localStorage.setItem('stored_user_locations', JSON.stringify(['a', 'b', 'c'].map(createFavorite)));
  renderScreen(
    <>
      <OtherTab />
      <Profile_SortFavoritesScreen />
    </>,
  );
  await screen.findByTestId('favoriteItem2');
  fireEvent.click(screen.getByLabelText(/^Flytt c opp/));
  fireEvent.click(screen.getByLabelText(/^Flytt a ned/));

  await act(() => favorites.removeFavoriteLocation('b'));
  await act(() => favorites.addFavoriteLocation(createFavorite('d')));
  fireEvent.click(screen.getByText('Lagre'));
  await waitFor(() => expect(favorites.favorites.map(({ name }) => name)).toEqual(['c', 'a', 'd']));
  expect(readIds()).toEqual(favorites.favorites.map(({ id }) => id));
});
