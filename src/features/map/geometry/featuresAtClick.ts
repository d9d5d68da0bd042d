import type { Feature, Point } from 'geojson';
import type { RefObject } from 'react';
import type { PointFeature } from '@/core/map/types';
import type { Expression, MapViewRef } from '@/platform/map';
import { hasProperties, isFeaturePoint } from './mapFeatures';

/** What the map has drawn at a pressed place, topmost first; nothing while the map is not ready. */
export async function getFeaturesAtClick(
  clickFeature: PointFeature,
  mapViewRef: RefObject<MapViewRef | null>,
  filter?: Expression,
  layerIds?: string[],
): Promise<Feature[] | undefined> {
  const mapView = mapViewRef.current;
  if (!mapView) return undefined;
  const screenPoint = await mapView.getPointInView(clickFeature.geometry.coordinates);
  const drawn = await mapView.queryRenderedFeaturesAtPoint(screenPoint, filter, layerIds);
  return drawn?.features;
}

/** The thing that the traveller has pressed, if any. */
export async function findEntityAtClick(
  clickFeature: PointFeature,
  mapViewRef: RefObject<MapViewRef | null>,
): Promise<Feature<Point> | undefined> {
  const points = await getFeaturesAtClick(clickFeature, mapViewRef, ['==', ['geometry-type'], 'Point']);
  return points?.find((feature) => isFeaturePoint(feature) && hasProperties(feature)) as
    | Feature<Point>
    | undefined;
}
