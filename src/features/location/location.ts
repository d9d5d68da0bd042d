import type { z } from 'zod';
import type { Coordinates, Location, SearchLocation } from '@/core/location/types';
import type { GeocoderFeatureSchema } from './geocoderApi';

/** The middle of the region: where searches and maps start from when nobody knows where the traveller is. */
export const FOCUS_ORIGIN: Coordinates = { latitude: 62.40271, longitude: 6.21967 };

/** Metres. Nobody needs a journey between places closer than this. */
export const LOCATIONS_REALLY_CLOSE_THRESHOLD = 200;

const EARTH_DIAMETER_METRES = 12_756_274;

export type GeocoderFeature = z.infer<typeof GeocoderFeatureSchema>;

export function mapFeatureToLocation({ geometry, properties }: GeocoderFeature): SearchLocation {
  const [longitude = NaN, latitude = NaN] = geometry.coordinates;
  return { ...properties, coordinates: { latitude, longitude }, resultType: 'search' };
}

export const coordinatesAreEqual = (a: Coordinates, b: Coordinates) =>
  a.latitude === b.latitude && a.longitude === b.longitude;

/** As the crow flies. */
export function coordinatesDistanceInMetres(from: Coordinates, to: Coordinates) {
  const fromLatitude = toRadians(from.latitude);
  const toLatitude = toRadians(to.latitude);
  const chord =
    haversine(toLatitude - fromLatitude) +
    Math.cos(fromLatitude) * Math.cos(toLatitude) * haversine(toRadians(to.longitude - from.longitude));
  return EARTH_DIAMETER_METRES * Math.asin(Math.sqrt(chord));
}

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;
const haversine = (angle: number) => Math.sin(angle / 2) ** 2;

/**
 * The same in whole metres.
 * @unused
 */
export const primitiveLocationDistanceInMetres = (
  fromLatitude: number,
  fromLongitude: number,
  toLatitude: number,
  toLongitude: number,
) =>
  Math.round(
    coordinatesDistanceInMetres(
      { latitude: fromLatitude, longitude: fromLongitude },
      { latitude: toLatitude, longitude: toLongitude },
    ),
  );

/** The places and how far they are from the origin, the nearest first. */
export const sortNearestLocations = (origin: Location, ...locations: Location[]) =>
  locations
    .map((location) => ({
      location,
      distance: coordinatesDistanceInMetres(origin.coordinates, location.coordinates),
    }))
    .sort((a, b) => a.distance - b.distance);

/** Whether a journey between the two is worth searching. */
export const isValidTripLocations = (from?: Location | null, to?: Location | null) =>
  !!from &&
  !!to &&
  !coordinatesAreEqual(from.coordinates, to.coordinates) &&
  coordinatesDistanceInMetres(from.coordinates, to.coordinates) >= LOCATIONS_REALLY_CLOSE_THRESHOLD;

/** "venue", "address" or another kind of place; none for where the traveller is. */
export const getLocationLayer = (location: Location) =>
  location.resultType === 'geolocation' ? undefined : location.layer;
