import type { Feature, MultiPolygon, Point, Polygon } from 'geojson';
import type { NsrFeature } from '@/core/map/types';
import { isClusterOfVehicles } from '@/domain/mobility/tileFeatures';

export const isFeaturePoint = (feature: Feature): feature is Feature<Point> =>
  feature.geometry.type === 'Point';

export const isFeaturePolygon = (feature: Feature): feature is Feature<Polygon> =>
  feature.geometry.type === 'Polygon';

export const isFeatureMultiPolygon = (feature: Feature): feature is Feature<MultiPolygon> =>
  feature.geometry.type === 'MultiPolygon';

export const hasProperties = ({ properties }: Feature) => Object.keys(properties ?? {}).length > 0;

const isFeaturePolylineEncodedMultiPolygon = (feature: Feature): feature is Feature<Polygon | MultiPolygon> =>
  (isFeaturePolygon(feature) || isFeatureMultiPolygon(feature)) &&
  Boolean(feature.properties?.polylineEncodedMultiPolygon);

const hasGeofencingZoneCustomProps = ({ properties }: Feature) =>
  Object.keys(properties?.geofencingZoneCustomProps ?? {}).length > 0;

/** Where a chosen scooter may be ridden and parked, as prepared for the map. */
export const isFeatureGeofencingZone = (feature: Feature): feature is Feature<Polygon | MultiPolygon> =>
  isFeaturePolylineEncodedMultiPolygon(feature) && hasGeofencingZoneCustomProps(feature);

/** Several vehicles that the tile server has drawn as one. */
export const isClusterFeature = ({ properties }: Feature) => isClusterOfVehicles(properties);

const isOfType =
  (entityType: string) =>
  (feature: Feature): feature is NsrFeature =>
    feature.properties?.entityType === entityType;
export const isStopPlace = isOfType('StopPlace');
export const isQuayFeature = isOfType('Quay');
export const isParkAndRide = isOfType('Parking');
