import { expect, test } from 'vitest';
import { pressed, testFeatures } from '../selection/testFeatures';
import { getFeatureWeightOfFirstMap } from './recordFeatures';

test.each([
  ['stop', 3],
  ['carPark', 3],
  ['quay', 1],
  ['tileScooter', 1],
  ['tileCluster', 1],
  ['recordScooter', 3],
  ['zone', 2],
  ['zoneElsewhere', 0],
  ['street', 0],
] as const)('%s weighs %d on the first map', (name, weight) => {
  expect(getFeatureWeightOfFirstMap(testFeatures[name], pressed)).toBe(weight);
});
