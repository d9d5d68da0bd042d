import { fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import type { Location } from '@/core/location/types';
import type { StopPlace } from '@/domain/transit/callTypes';
import { readLocationPermission } from '@/platform/locationPermission';
import { renderScreen } from '@/testing/renderScreen';
import { NearbyStopPlacesScreenComponent } from './NearbyStopPlacesScreenComponent';

vi.mock('@/platform/locationPermission');
vi.mock('@/platform/position');

const createLocation = (name: string, layer: string, category?: string): Location => ({
  resultType: 'search',
  id: name,
  name,
  label: name,
  layer,
  category: category ? [category] : undefined,
  coordinates: { latitude: 62, longitude: 6 },
});

const createNode = (name: string, distance?: number, quays = [{ id: name, name, situations: [] }]) => ({
  node: { distance, place: { id: name, name, quays } },
});

const load = vi.spyOn(client, 'get');
const onSelectStopPlace = vi.fn();

/** Like its route, it remembers the place. Its callbacks are new each time it is drawn. */
function Screen({ initialLocation }: { initialLocation?: Location }) {
  const [location, setLocation] = useState(initialLocation);
  const [, redraw] = useState(0);
  return (
    <NearbyStopPlacesScreenComponent
      location={location}
      mode="Departure"
      headerProps={{ title: 'Departures' }}
      onPressLocationSearch={() =>
        setLocation(createLocation(location?.id === 'Skulen' ? 'Kyrkja' : 'Skulen', 'address'))
      }
      onSelectStopPlace={(place: StopPlace) => onSelectStopPlace(place.name)}
      onUpdateLocation={setLocation}
      onAddFavoritePlace={() => redraw((count) => count + 1)}
    />
  );
}

const open = (initialLocation?: Location) =>
  renderScreen(<Screen initialLocation={initialLocation} />, { language: 'en' });

beforeEach(() => {
  vi.clearAllMocks();
  vi.mocked(readLocationPermission).mockResolvedValue('denied');
  load.mockResolvedValue({
    data: {
      nearest: {
        edges: [
          createNode('Unknown'),
          createNode('Far', 900),
          createNode('Empty', 1, []),
          createNode('Near', 80),
        ],
      },
    },
  });
});

test('lists the nearest stop places first, without those that nothing leaves from', async () => {
  open(createLocation('Heime', 'address'));
  await screen.findByText('Stops near Heime');
  await screen.findByText('Near');
  const names = [0, 1, 2].map((index) => screen.getByTestId(`stopPlaceItem${index}Name`).textContent);
  expect(names).toEqual(['Near', 'Far', 'Unknown']);
  expect(screen.queryByText('Empty')).toBeNull();
  expect(onSelectStopPlace).not.toHaveBeenCalled();
});

test('a failure is not taken for a lack of stop places, and can be tried again', async () => {
  load.mockRejectedValueOnce(new Error('No network'));
  open(createLocation('Heime', 'address'));
  fireEvent.click(await screen.findByRole('button', { name: /Could not load the departures/ }));
  await screen.findByText('Near');
  expect(screen.queryByText('Could not load the departures.')).toBeNull();

  // Of another place: what is shown no longer holds.
  load.mockRejectedValueOnce(new Error('No network'));
  fireEvent.click(screen.getByTestId('searchFromButton'));
  await screen.findByText('Could not load the departures.');
  expect(screen.queryByText('Near')).toBeNull();
  expect(screen.queryByText('No nearby stop places found')).toBeNull();
  const retryButton = () => screen.getByRole('button', { name: /Could not load the departures/ });
  for (const findButton of [retryButton, () => screen.getByTestId('searchFromButton')]) {
    let fail = () => {};
    load.mockReturnValueOnce(new Promise((_, reject) => (fail = () => reject(new Error('No network')))));
    fireEvent.click(findButton());
    await waitFor(() => expect(screen.queryByText('Could not load the departures.')).toBeNull());
    expect(screen.queryByText('Near')).toBeNull();
    fail();
    await screen.findByText('Could not load the departures.');
  }
  fireEvent.click(screen.getByRole('button', { name: 'Oppdater' }));
  await screen.findByText('Near');
});

test('a chosen stop place opens once', async () => {
  open(createLocation('Torget', 'venue', 'onstreetBus'));
  await screen.findByText('Near');
  fireEvent.click(screen.getByTestId('addFavoriteButton'));
  expect(onSelectStopPlace).toHaveBeenCalledExactlyOnceWith('Torget');
});

test.each(['GroupOfStopPlaces', 'poi', undefined])(
  'around a venue of the category %s stops are listed',
  async (category) => {
    open(createLocation('Storhamn', 'venue', category));
    await screen.findByText('Near');
    expect(onSelectStopPlace).not.toHaveBeenCalled();
  },
);

test('without a position the traveller can share it or search', async () => {
  open();
  await screen.findByText('Nearby departures are not available.');
  expect(load).not.toHaveBeenCalled();
});
