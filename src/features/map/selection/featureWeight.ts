import booleanPointInPolygon from '@turf/boolean-point-in-polygon';
import type { Feature, Position } from 'geojson';
import {
  isBicycleV2,
  isCarStationV2,
  isScooterV2,
  isStationV2,
  isVehiclesClusteredFeature,
} from '@/domain/mobility/tileFeatures';
import { isBicycle, isCarStation, isScooter, isStation } from '@/domain/mobility/vehicleFeatures';
import { isFeatureGeofencingZone, isFeaturePoint, isParkAndRide, isStopPlace } from '../geometry/mapFeatures';

type GetFeatureWeight = (feature: Feature, pressed: Position) => number;

/** How much more one thing under a press counts than another, for a map with these vehicles. */
const weighWith =
  (isVehicleOrStation: (feature: Feature) => boolean): GetFeatureWeight =>
  (feature, pressed) => {
    if (isFeaturePoint(feature)) {
      return isStopPlace(feature) || isParkAndRide(feature) || isVehicleOrStation(feature) ? 3 : 1;
    }
    return isFeatureGeofencingZone(feature) && booleanPointInPolygon(pressed, feature) ? 2 : 0;
  };

const passesAny =
  (...tests: ((feature: Feature) => boolean)[]) =>
  (feature: Feature) =>
    tests.some((test) => test(feature));

export const getFeatureWeightOfFirstMap = weighWith(passesAny(isScooter, isBicycle, isStation, isCarStation));
export const getFeatureWeight = weighWith(
  passesAny(isVehiclesClusteredFeature, isScooterV2, isBicycleV2, isStationV2, isCarStationV2),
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
