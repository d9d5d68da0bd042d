import { act } from '@testing-library/react';
import { useEffect } from 'react';
import { expect, test, vi } from 'vitest';
import type { SearchLocation } from '@/core/location/types';
import { readLocationPermission } from '@/platform/locationPermission';
import { type DevicePosition, isLocationServiceOn, watchPosition } from '@/platform/position';
import { renderRoutes } from '@/testing/renderRoutes';
import { useTripSearchPlaces } from './useTripSearchPlaces';

vi.mock('@/platform/locationPermission');
vi.mock('@/platform/position');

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
  await renderRoutes({ TripSearch }, [{ name: 'TripSearch', params: { toLocation: createPlace('a') } }]);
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
