import type { FilterSpecification, Map as MapLibreMap, PointLike } from 'maplibre-gl';
import { toCorners, toFeature, toLngLat, toPosition } from './geometry';
import type { Position } from './types';

type FeatureFilter = unknown[];

/** What screens ask of a map. */
export interface QueryableMap {
  getCenter: () => Promise<Position>;
  getZoom: () => Promise<number>;
  getVisibleBounds: () => Promise<[Position, Position]>;
  getPointInView: (coordinate: Position) => Promise<Position>;
  getCoordinateFromView: (point: Position) => Promise<Position>;
  queryRenderedFeaturesAtPoint: (
    point: Position,
    filter?: FeatureFilter,
    layerIds?: string[],
  ) => Promise<GeoJSON.FeatureCollection>;
}

export const createMapQueries = (map: MapLibreMap): QueryableMap => ({
  getCenter: async () => toPosition(map.getCenter()),
  getZoom: async () => map.getZoom(),
  getVisibleBounds: async () => {
    const { ne, sw } = toCorners(map.getBounds());
    return [ne, sw];
  },
  getPointInView: async (coordinate) => {
    const { x, y } = map.project(toLngLat(coordinate));
    return [x, y];
  },
  getCoordinateFromView: async ([x = 0, y = 0]) => toPosition(map.unproject([x, y])),
  queryRenderedFeaturesAtPoint: async ([x = 0, y = 0], filter = [], layerIds = []) => ({
    type: 'FeatureCollection',
    features: queryFeatures(map, [x, y], layerIds, filter),
  }),
});

/** The rendered features at a point or in a box, topmost first. No layer ids: those of all layers. */
export function queryFeatures(
  map: MapLibreMap,
  place: PointLike | [PointLike, PointLike],
  layerIds: Iterable<string>,
  filter: FeatureFilter = [],
) {
  const layers = [...layerIds].filter((id) => map.getLayer(id));
  const options = {
    ...(layers.length > 0 && { layers }),
    ...(filter.length > 0 && { filter: filter as FilterSpecification }),
    validate: false,
  };
  return map.queryRenderedFeatures(place, options).map(toFeature);
}
