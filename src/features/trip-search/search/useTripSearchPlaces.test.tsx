import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import { useEffect } from 'react';
import { expect, test, vi } from 'vitest';
import { defaultRemoteConfig } from '@/core/remote-config/remoteConfig';
import { RemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { FavoritesContextProvider } from '@/features/favorites/FavoritesContext';
import { GeolocationContextProvider } from '@/features/location/GeolocationContext';
import type { SearchLocation } from '@/features/location/types';
import { readLocationPermission } from '@/platform/locationPermission';
import { type DevicePosition, isLocationServiceOn, watchPosition } from '@/platform/position';
import { useTripSearchPlaces } from './useTripSearchPlaces';

vi.mock('@/platform/locationPermission');
vi.mock('@/platform/position');

const Stack = createStackNavigator();

let reportPosition: (position: DevicePosition) => void;
const move = (latitude: number) =>
  act(async () => reportPosition({ coords: { latitude, longitude: 6 }, timestamp: 0 }));

const createPlace = (id: string): SearchLocation => ({
  resultType: 'search',
  id,
  name: id,
  label: id,
  coordinates: { latitude: 62, longitude: 6 },
});

/** Where each search began. */
const searches: (number | undefined)[] = [];
let places: ReturnType<typeof useTripSearchPlaces>;

function TripSearch() {
  const current = useTripSearchPlaces();
  const { from, to } = current;
  useEffect(() => {
    places = current;
  });
  useEffect(() => {
    if (to) searches.push(from?.coordinates.latitude);
  }, [from, to]);
  return null;
}

test('a journey from here starts where the traveller is, but not anew with each step', async () => {
  vi.mocked(readLocationPermission).mockResolvedValue('granted');
  vi.mocked(isLocationServiceOn).mockResolvedValue(true);
  vi.mocked(watchPosition).mockImplementation((onPosition) => {
    reportPosition = onPosition;
    return () => undefined;
  });
  render(
    <RemoteConfigContext value={{ ...defaultRemoteConfig, isLoaded: true, refresh: vi.fn() }}>
      <FavoritesContextProvider>
        <GeolocationContextProvider>
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen
                name="Dashboard_TripSearchScreen"
                component={TripSearch}
                initialParams={{ toLocation: createPlace('a') }}
              />
            </Stack.Navigator>
          </NavigationContainer>
        </GeolocationContextProvider>
      </FavoritesContextProvider>
    </RemoteConfigContext>,
  );
  await act(async () => undefined);
  expect(searches).toEqual([undefined]);

  await move(62.1);
  await move(62.2);
  expect(searches).toEqual([undefined, 62.1]);

  await act(async () => places.refreshPosition());
  expect(searches.at(-1)).toBe(62.2);
  await act(async () => places.refreshPosition());
  expect(searches).toHaveLength(3);

  await move(62.3);
  await act(async () => places.swap());
  expect(places).toMatchObject({ from: { id: 'a' }, to: { coordinates: { latitude: 62.3 } } });
});
