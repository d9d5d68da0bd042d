import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { SearchLocation } from '@/core/location/types';
import { navigationRef, openRoute, returnToRoute } from '@/core/navigation/openRoute';
import type { DashboardRouteParams } from '@/core/navigation/routeParams';
import { FavoriteChips } from '@/features/favorites/FavoriteChips';
import { TripPlaceFields } from '@/features/place-search/TripPlaceFields';
import { askForLocationPermission, readLocationPermission } from '@/platform/locationPermission';
import { type DevicePosition, isLocationServiceOn, watchPosition } from '@/platform/position';
import { createStack } from '@/testing/createStack';
import { renderRoutes } from '@/testing/renderRoutes';
import { useDashboardPlaces } from './useDashboardPlaces';

vi.mock('@/platform/locationPermission');
vi.mock('@/platform/position');

const createPlace = (name: string): SearchLocation => ({
  resultType: 'search',
  id: name,
  name,
  label: name,
  coordinates: { latitude: 62, longitude: 6 },
});
const [torget, kaia] = [createPlace('Torget'), createPlace('Kaia')];

let reportPosition: (position: DevicePosition) => void;
const move = (latitude: number) =>
  act(async () => reportPosition({ coords: { latitude, longitude: 6 }, timestamp: 0 }));

beforeEach(() => {
  localStorage.setItem(
    'stored_user_locations',
    JSON.stringify([{ id: 'home', name: 'Hjem', location: kaia }]),
  );
  vi.mocked(readLocationPermission).mockResolvedValue('denied');
  vi.mocked(askForLocationPermission).mockResolvedValue('granted');
  vi.mocked(isLocationServiceOn).mockResolvedValue(true);
  vi.mocked(watchPosition).mockImplementation((onPosition) => {
    reportPosition = onPosition;
    return () => undefined;
  });
});

function Places() {
  const { from, to, isUpdatingPosition, ...places } = useDashboardPlaces();
  return (
    <>
      <TripPlaceFields
        from={from}
        to={to}
        callerRouteName="Dashboard_RootScreen"
        isUpdatingPosition={isUpdatingPosition && !to}
        onPressPosition={places.setCurrentLocationOrRequest}
        onPressSwap={places.swap}
      />
      <FavoriteChips chipTypes={['favorites']} onSelectLocation={places.fillNextAvailableLocation} />
    </>
  );
}

const TabNav_DashboardStack = createStack({
  Dashboard_RootScreen: Places,
  Dashboard_TripSearchScreen: () => null,
});
const Root_TabNavigatorStack = createStack({ TabNav_DashboardStack });

async function open({ isPositionKnown = false } = {}) {
  if (isPositionKnown) vi.mocked(readLocationPermission).mockResolvedValue('granted');
  await renderRoutes({ Root_TabNavigatorStack }, [{ name: 'Root_TabNavigatorStack' }]);
  if (isPositionKnown) await move(62.4);
}

const pick = (parameter: 'fromLocation' | 'toLocation', value: unknown) =>
  act(async () => returnToRoute('Dashboard_RootScreen', { [parameter]: value }));
const pressSwap = () => act(async () => fireEvent.click(screen.getByLabelText(/^Bytt avreisested/)));

/** The places of the trip search, if it is open. */
function getSearchedPlaces() {
  const route = navigationRef.getCurrentRoute();
  if (route?.name !== 'Dashboard_TripSearchScreen') return undefined;
  const { fromLocation, toLocation } = route.params as DashboardRouteParams['Dashboard_TripSearchScreen'];
  return [fromLocation, toLocation].map((place) => place?.name);
}
const getField = (side: 'From' | 'To') => screen.getByTestId(`search${side}Button`).textContent;

test('with the position known, a destination is all that a search needs', async () => {
  await open({ isPositionKnown: true });
  expect(getField('From')).toBe('FraMin posisjon');
  await pick('toLocation', torget);
  expect(getSearchedPlaces()).toEqual(['Min posisjon', 'Torget']);

  await act(async () => openRoute('Dashboard_RootScreen'));
  expect(getSearchedPlaces()).toBeUndefined();
  expect(getField('From')).toBe('FraMin posisjon');
  expect(getField('To')).toBe('TilSted eller adresse');
});

test('a destination waits for the position, which the traveller allows with the button', async () => {
  await open();
  await pick('toLocation', torget);
  await act(async () => fireEvent.click(screen.getByLabelText('Bruk min posisjon')));
  expect(getSearchedPlaces()).toBeUndefined();
  await move(62.4);
  expect(getSearchedPlaces()).toEqual(['Min posisjon', 'Torget']);
});

test('a swapped place stays put when the traveller moves', async () => {
  await open({ isPositionKnown: true });
  await pick('fromLocation', torget);
  await pressSwap();
  await move(62.5);
  expect(getField('From')).toBe('FraSted eller adresse');
  expect(getField('To')).toBe('TilTorget');
});

test('a remembered journey fills both sides', async () => {
  await open();
  await pick('toLocation', { resultType: 'journey', journeyData: [torget, kaia] });
  expect(getSearchedPlaces()).toEqual(['Torget', 'Kaia']);
});

test('favourites fill the start first, then the destination', async () => {
  await open();
  await act(async () => fireEvent.click(screen.getByTestId('favoriteChip0')));
  expect(getField('From')).toBe('FraKaia');
  await pick('fromLocation', torget);
  await act(async () => fireEvent.click(screen.getByTestId('favoriteChip0')));
  expect(getSearchedPlaces()).toEqual(['Torget', 'Kaia']);
});
