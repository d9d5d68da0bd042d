import type { Feature, Point } from 'geojson';
import { FormFactor } from '@/domain/mobility/enums';
import { type MapItemKind, scootersOnMap } from '@/domain/mobility/mapItemKinds';
import { isFeaturePoint, isParkAndRide, isStopPlace } from '../geometry/mapFeatures';
import { weighWith } from '../selection/featureWeight';

/** Features whose properties are the whole record of a vehicle or station, as the first map draws them. */

const hasFormFactor = ({ properties }: Feature, ...formFactors: FormFactor[]) =>
  formFactors.includes(properties?.vehicleType?.formFactor);

const offers = ({ properties }: Feature, formFactor: FormFactor) =>
  Boolean(
    properties?.vehicleTypesAvailable?.some(
      (available: { vehicleType: { formFactor: FormFactor } }) =>
        available.vehicleType.formFactor === formFactor,
    ),
  );

export const isStation = ({ properties }: Feature) => properties?.__typename === 'Station';

export const isScooter = (feature: Feature) => hasFormFactor(feature, ...scootersOnMap);

export const isBicycle = (feature: Feature) =>
  hasFormFactor(feature, FormFactor.Bicycle) && !isStation(feature);

export const isBikeStation = (feature: Feature) => isStation(feature) && offers(feature, FormFactor.Bicycle);

export const isCarStation = (feature: Feature) => isStation(feature) && offers(feature, FormFactor.Car);

const tests: Record<MapItemKind, (feature: Feature) => boolean> = {
  STOP_PLACE: isStopPlace,
  BIKE_STATION: isBikeStation,
  CAR_STATION: isCarStation,
  SCOOTER: isScooter,
  BICYCLE: isBicycle,
  PARK_AND_RIDE: isParkAndRide,
};
const kinds = Object.keys(tests) as MapItemKind[];

export const getKindOfRecord = (feature: Feature) => kinds.find((kind) => tests[kind](feature));

export const getFeatureWeightOfFirstMap = weighWith(
  (feature) => isScooter(feature) || isBicycle(feature) || isStation(feature),
);

/** Several vehicles or stations that the map itself has drawn as one. */
export const isClusterFeature = (feature: Feature): feature is Feature<Point> =>
  isFeaturePoint(feature) && feature.properties?.cluster;

/** Whether the map looks for a way to walk there. */
export const shouldShowMapLines = (feature: Feature) => isStation(feature) || isStopPlace(feature);

/** Whether the map comes closer to it. */
export const shouldZoomToFeature = (feature: Feature) => shouldShowMapLines(feature);
