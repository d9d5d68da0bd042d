import type { Feature, FeatureCollection, Geometry, Point, Position } from 'geojson';
import type { Coordinates } from '@/core/location/types';

export const mapPositionToCoordinates = ([longitude = 0, latitude = 0]: Position): Coordinates => ({
  longitude,
  latitude,
});

export const pointOf = (place: Position | Coordinates): Point => ({
  type: 'Point',
  coordinates: 'latitude' in place ? [place.longitude, place.latitude] : place,
});

export const toFeaturePoint = <Item extends { lat: number; lon: number }>(
  item: Item,
): Feature<Point, Item> => ({
  type: 'Feature',
  geometry: { type: 'Point', coordinates: [item.lon, item.lat] },
  properties: item,
});

export const toFeaturePoints = <Item extends { lat: number; lon: number }>(items: Item[]) =>
  items.map(toFeaturePoint);

export const toFeatureCollection = <G extends Geometry, P>(
  features: Feature<G, P>[],
): FeatureCollection<G, P> => ({ type: 'FeatureCollection', features });
