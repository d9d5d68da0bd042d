import type { Feature, MultiPolygon, Point, Polygon } from 'geojson';
import type { NsrFeature } from '@/core/map/types';
import { isClusterOfVehicles } from '@/domain/mobility/tileFeatures';
import { isStation } from '@/domain/mobility/vehicleFeatures';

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

/** Several vehicles or stations that the map itself has drawn as one. */
export const isClusterFeature = (feature: Feature): feature is Feature<Point> =>
  isFeaturePoint(feature) && feature.properties?.cluster;

/** Several vehicles that the tile server has drawn as one. */
export const isClusterFeatureV2 = ({ properties }: Feature) => isClusterOfVehicles(properties);

const isOfType =
  (entityType: string) =>
  (feature: Feature): feature is NsrFeature =>
    feature.properties?.entityType === entityType;
export const isStopPlace = isOfType('StopPlace');
export const isQuayFeature = isOfType('Quay');
export const isParkAndRide = isOfType('Parking');

/** Whether the map looks for a way to walk there. */
export const shouldShowMapLines = (feature: Feature) => isStation(feature) || isStopPlace(feature);

/** Whether the map comes closer to it. */
export const shouldZoomToFeature = (feature: Feature) => shouldShowMapLines(feature);
