import type { Feature } from 'geojson';
import { isBicycleV2, isBikeStationV2, isCarStationV2, isScooterV2 } from '@/domain/mobility/tileFeatures';
import { isBicycle, isBikeStation, isCarStation, isScooter } from '@/domain/mobility/vehicleFeatures';
import { isParkAndRide, isStopPlace } from '../geometry/mapFeatures';

export type MapItemKind = 'stopPlace' | 'bikeStation' | 'carStation' | 'scooter' | 'bicycle' | 'parkAndRide';

type Tests = [kind: MapItemKind, test: (feature: Feature) => boolean][];

const firstMap: Tests = [
  ['stopPlace', isStopPlace],
  ['bikeStation', isBikeStation],
  ['carStation', isCarStation],
  ['scooter', isScooter],
  ['bicycle', isBicycle],
  ['parkAndRide', isParkAndRide],
];
const secondMap: Tests = [
  ['stopPlace', isStopPlace],
  ['bikeStation', isBikeStationV2],
  ['carStation', isCarStationV2],
  ['scooter', isScooterV2],
  ['bicycle', isBicycleV2],
  ['parkAndRide', isParkAndRide],
];

/** What a chosen feature is, where the map has something to tell of it. */
export const getMapItemKind = (feature: Feature, isMapV2Enabled: boolean): MapItemKind | undefined =>
  (isMapV2Enabled ? secondMap : firstMap).find(([, test]) => test(feature))?.[0];
