import booleanPointInPolygon from '@turf/boolean-point-in-polygon';
import type { Feature, Position } from 'geojson';
import { isStation, isVehiclesClusteredFeature } from '@/domain/mobility/tileFeatures';
import { isFeatureGeofencingZone, isFeaturePoint, isParkAndRide, isStopPlace } from '../geometry/mapFeatures';

type GetFeatureWeight = (feature: Feature, pressed: Position) => number;

/** How much more one thing under a press counts than another, for a map with these vehicles. */
export const weighWith =
  (isVehicleOrStation: (feature: Feature) => boolean): GetFeatureWeight =>
  (feature, pressed) => {
    if (isFeaturePoint(feature)) {
      return isStopPlace(feature) || isParkAndRide(feature) || isVehicleOrStation(feature) ? 3 : 1;
    }
    return isFeatureGeofencingZone(feature) && booleanPointInPolygon(pressed, feature) ? 2 : 0;
  };

export const getFeatureWeight = weighWith(
  (feature) => isVehiclesClusteredFeature(feature) || isStation(feature),
);

/** What a press means: of equals the topmost one. Needs at least one feature. */
export const getFeatureToSelect = <Pressed extends Feature>(
  features: Pressed[],
  pressed: Position,
  getWeight = getFeatureWeight,
) => {
  const weigh = (feature: Feature) => getWeight(feature, pressed);
  return features.reduce((chosen, feature) => (weigh(feature) > weigh(chosen) ? feature : chosen));
};
