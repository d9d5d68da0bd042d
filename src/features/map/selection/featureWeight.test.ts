import { expect, test } from 'vitest';
import { getFeatureToSelect, getFeatureWeight } from './featureWeight';
import { pressed, testFeatures } from './testFeatures';

test.each([
  ['stop', 3],
  ['carPark', 3],
  ['quay', 1],
  ['tileScooter', 3],
  ['tileCluster', 3],
  ['recordScooter', 1],
  ['zone', 2],
  ['zonePart', 2],
  ['zoneElsewhere', 0],
  ['street', 0],
] as const)('%s weighs %d', (name, weight) => {
  expect(getFeatureWeight(testFeatures[name], pressed)).toBe(weight);
});

test.each([
  [['street', 'quay', 'zone', 'stop'], 'stop'],
  [['quay', 'zone'], 'zone'],
  [['tileScooter', 'stop'], 'tileScooter'],
  [['zoneElsewhere', 'street'], 'zoneElsewhere'],
] as const)('a press on %j means the %s', (names, chosen) => {
  const drawn = names.map((name) => testFeatures[name]);
  expect(getFeatureToSelect(drawn, pressed)).toBe(testFeatures[chosen]);
});
