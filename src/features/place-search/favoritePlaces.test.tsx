import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { openRoute } from '@/core/navigation/openRoute';
import { Root_AddEditFavoritePlaceScreen } from '@/features/favorites/Root_AddEditFavoritePlaceScreen';
import type { FavoriteLocation } from '@/features/favorites/types';
import { readLocationPermission } from '@/platform/locationPermission';
import { isLocationServiceOn, watchPosition } from '@/platform/position';
import { getOpenRoutes, operator, renderRoutes } from '@/testing/renderRoutes';
import { Root_LocationSearchByTextScreen } from './Root_LocationSearchByTextScreen';
import { Root_SearchFavoritePlaceScreen } from './Root_SearchFavoritePlaceScreen';

vi.mock('@/platform/locationPermission');
vi.mock('@/platform/position');

const screens = {
  Root_TabNavigatorStack: () => null,
  Root_SearchFavoritePlaceScreen,
  Root_AddEditFavoritePlaceScreen,
  Root_LocationSearchByTextScreen,
};
const openApp = () => renderRoutes(screens, [{ name: 'Root_TabNavigatorStack' }]);

const torget: FavoriteLocation['location'] = {
  resultType: 'search',
  id: 'stop 1',
  name: 'Torget',
  label: 'Torget, Storhamn',
  layer: 'venue',
  category: ['onstreetBus'],
  coordinates: { latitude: 62.4, longitude: 6.2 },
};

const readStored = (key: string) => JSON.parse(localStorage.getItem(key) ?? '[]');
const readFavorites = (): FavoriteLocation[] => readStored('stored_user_locations');

beforeEach(() => {
  localStorage.clear();
  vi.mocked(readLocationPermission).mockResolvedValue('granted');
  vi.mocked(isLocationServiceOn).mockResolvedValue(true);
  vi.mocked(watchPosition).mockImplementation((onPosition) => {
    onPosition({ coords: { latitude: 62.41, longitude: 6.21 }, timestamp: 0 });
    return () => undefined;
  });
  const { coordinates, resultType: _, ...properties } = torget;
  const geometry = { type: 'Point', coordinates: [coordinates.longitude, coordinates.latitude] };
  operator.mockResolvedValue([{ type: 'Feature', geometry, properties }]);
});

const type = (text: string) =>
  fireEvent.change(screen.getByTestId('locationSearchInput'), { target: { value: text } });
const press = async (testID: string) => fireEvent.click(await screen.findByTestId(testID));

test('a traveller searches a place and saves it as a favourite', async () => {
  // Ticked when the operator still offered it: nobody could untick it now.
  localStorage.setItem('@ORV_only_stop_places_checkbox', 'true');
  await openApp();
  act(() => openRoute('Root_SearchFavoritePlaceScreen'));
  await screen.findByTestId('locationSearchInput');
  operator.mockClear();
  type('To');
  type('Tor');
  await press('locationSearchItem0');
  expect(operator).toHaveBeenCalledOnce();
  expect(operator.mock.lastCall?.[0]).toContain('query=Tor&');
  expect(operator.mock.lastCall?.[0]).not.toContain('layers');

  await press('saveButton');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['Root_TabNavigatorStack']));
  expect(readFavorites()).toEqual([{ id: expect.any(String), name: 'Torget', location: torget }]);
  expect(readStored('@ORV_search-history')).toEqual([torget]);
});

test('a place for a favourite can be changed, but not to where the traveller is now', async () => {
  const editItem = { id: 'home', name: 'Hjemme', emoji: '🏠', location: { ...torget, id: 'address 1' } };
  localStorage.setItem('stored_user_locations', JSON.stringify([editItem]));
  await openApp();
  act(() => openRoute('Root_AddEditFavoritePlaceScreen', { editItem }));

  await press('locationSearchButton');
  await screen.findByTestId('locationSearchInput');
  type('');
  await press('currentLocationChip');
  await press('saveButton');
  expect((await screen.findByTestId('messageBox')).textContent).toContain('Du må velge et sted');

  await press('locationSearchButton');
  await screen.findByTestId('locationSearchInput');
  type('Tor');
  await press('locationSearchItem0');
  await waitFor(() => expect(screen.queryByTestId('messageBox')).toBeNull());
  fireEvent.click(screen.getByText('Fjern emoji'));
  await press('saveButton');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['Root_TabNavigatorStack']));
  expect(readFavorites()).toEqual([{ id: 'home', name: 'Hjemme', location: torget }]);
});

test('a search says that it takes long, when it has found nothing, and why it fails', async () => {
  await openApp();
  act(() => openRoute('Root_SearchFavoritePlaceScreen'));
  await screen.findByTestId('locationSearchInput');
  const answers: ((places: unknown[]) => void)[] = [];
  operator.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  type('Now');
  await screen.findByLabelText('Laster…');
  type('Nowhere');
  await expect.poll(() => answers.length).toBe(2);
  await act(async () => answers[0]!([]));
  screen.getByLabelText('Laster…');
  await act(async () => answers[1]!([]));
  await screen.findByText('Fant ingen søkeresultat');
  expect(screen.queryByLabelText('Laster…')).toBeNull();

  vi.spyOn(console, 'warn').mockReturnValue();
  operator.mockRejectedValue(new Error('Broken'));
  type('Nowhere else');
  await screen.findByText('Oops - vi feila med søket. Supert om du prøver igjen 🤞');
  expect(screen.queryByText('Fant ingen søkeresultat')).toBeNull();
});
