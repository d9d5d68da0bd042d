import type { Feature, MultiPolygon, Point, Polygon } from 'geojson';
import type { NsrFeature } from '@/core/map/types';
import { isClusterOfVehicles } from '@/domain/mobility/tileFeatures';

export const isFeaturePoint = (feature: Feature): feature is Feature<Point> =>
  feature.geometry.type === 'Point';

export const hasProperties = ({ properties }: Feature) => Object.keys(properties ?? {}).length > 0;

/** Where a chosen scooter may be ridden and parked. The map may hand back a single polygon of several. */
export const isFeatureGeofencingZone = (feature: Feature): feature is Feature<Polygon | MultiPolygon> =>
  (feature.geometry.type === 'Polygon' || feature.geometry.type === 'MultiPolygon') &&
  feature.properties?.geofencingZoneCustomProps !== undefined;

/** Several vehicles that the tile server has drawn as one. */
export const isClusterFeature = ({ properties }: Feature) => isClusterOfVehicles(properties);

const isOfType =
  (entityType: string) =>
  (feature: Feature): feature is NsrFeature =>
    feature.properties?.entityType === entityType;
export const isStopPlace = isOfType('StopPlace');
export const isQuayFeature = isOfType('Quay');
export const isParkAndRide = isOfType('Parking');
