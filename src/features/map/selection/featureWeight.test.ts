import type { Feature, Geometry } from 'geojson';
import { expect, test } from 'vitest';
import { getFeatureWeightOfFirstMap } from '../first-map/recordFeatures';
import { getFeatureToSelect, getFeatureWeight } from './featureWeight';

const pressed = [6.2, 62.4];
const point = (properties: object): Feature => create({ type: 'Point', coordinates: pressed }, properties);
const create = (geometry: Geometry, properties: object): Feature => ({
  type: 'Feature',
  geometry,
  properties,
});
const zone = (west: number): Feature =>
  create(
    {
      type: 'Polygon',
      coordinates: [
        [
          [west, 62],
          [west + 1, 62],
          [west + 1, 63],
          [west, 63],
          [west, 62],
        ],
      ],
    },
    { polylineEncodedMultiPolygon: [['text']], geofencingZoneCustomProps: { code: 'slow' } },
  );

const features = {
  stop: point({ entityType: 'StopPlace', id: 'NSR:StopPlace:1' }),
  carPark: point({ entityType: 'Parking', id: 'NSR:Parking:1' }),
  quay: point({ entityType: 'Quay', id: 'NSR:Quay:1' }),
  tileScooter: point({ id: 's', system_id: 'voi', count: 1, vehicle_type_form_factor: 'SCOOTER' }),
  tileCluster: point({ count: 12, vehicle_type_form_factor: 'SCOOTER' }),
  recordScooter: point({ vehicleType: { formFactor: 'SCOOTER' } }),
  zone: zone(6),
  zoneElsewhere: zone(7),
  street: create({ type: 'LineString', coordinates: [pressed, [6.3, 62.4]] }, { class: 'street' }),
};

test.each([
  ['stop', 3, 3],
  ['carPark', 3, 3],
  ['quay', 1, 1],
  ['tileScooter', 1, 3],
  ['tileCluster', 1, 3],
  ['recordScooter', 3, 1],
  ['zone', 2, 2],
  ['zoneElsewhere', 0, 0],
  ['street', 0, 0],
] as const)('%s weighs %d on the first map and %d on the second', (name, first, second) => {
  expect(getFeatureWeightOfFirstMap(features[name], pressed)).toBe(first);
  expect(getFeatureWeight(features[name], pressed)).toBe(second);
});

test.each([
  [['street', 'quay', 'zone', 'stop'], 'stop'],
  [['quay', 'zone'], 'zone'],
  [['tileScooter', 'stop'], 'tileScooter'],
  [['zoneElsewhere', 'street'], 'zoneElsewhere'],
] as const)('a press on %j means the %s', (names, chosen) => {
  const drawn = names.map((name) => features[name]);
  expect(getFeatureToSelect(drawn, pressed)).toBe(features[chosen]);
});
