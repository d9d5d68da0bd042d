import { expect, test } from 'vitest';
import type { Location } from '@/core/location/types';
import {
  coordinatesDistanceInMetres,
  isValidTripLocations,
  mapFeatureToLocation,
  sortNearestLocations,
} from './location';
import { getVenueIconTypes } from './venueIconTypes';

const METRES_PER_DEGREE = 111_319.49;

const createLocation = (longitude: number): Location => ({
  resultType: 'geolocation',
  id: String(longitude),
  name: 'Sted',
  coordinates: { latitude: 0, longitude },
});

test('a degree along the equator', () => {
  const distance = coordinatesDistanceInMetres({ latitude: 0, longitude: 0 }, { latitude: 0, longitude: 1 });
  expect(distance).toBeCloseTo(METRES_PER_DEGREE, 1);
});

test.each([
  [0, false],
  [199.9, false],
  [200.1, true],
])('a journey of %d metres is worth a search: %s', (metres, isValid) => {
  expect(isValidTripLocations(createLocation(0), createLocation(metres / METRES_PER_DEGREE))).toBe(isValid);
  expect(isValidTripLocations(createLocation(0), undefined)).toBe(false);
});

test('the nearest place comes first', () => {
  const [near, far] = sortNearestLocations(createLocation(10), createLocation(12), createLocation(9));
  expect(near?.location.id).toBe('9');
  expect(far?.distance).toBeCloseTo(2 * METRES_PER_DEGREE, 0);
});

test('a feature becomes a place, whatever its own fields say', () => {
  const properties = { id: 'a', name: 'A', label: 'A, By', resultType: 'other', wikidata: 'Q1' };
  const geometry = { coordinates: [10.75, 59.91] };
  expect(mapFeatureToLocation({ geometry, properties })).toEqual({
    ...properties,
    resultType: 'search',
    coordinates: { latitude: 59.91, longitude: 10.75 },
  });
});

test.each([
  [
    ['onstreetBus', 'busStation', 'railStation', 'onstreetBus'],
    ['bus', 'rail'],
  ],
  [['poi', 'liftStation'], ['unknown']],
  [[], []],
])('a place of the categories %j is %j', (categories, types) => {
  expect(getVenueIconTypes(categories)).toEqual(types);
});
