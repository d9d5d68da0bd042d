import { expect, test } from 'vitest';
import { createMapStyle } from './createMapStyle';

const account = { mapAccountName: 'orv', operatorTilesetId: 'orv.stops' };
const getLayerIds = (themeName: 'light' | 'dark') =>
  createMapStyle(themeName, account).layers.map(({ id }) => id);

test('both looks of the base map have the same layers, where other layers find their place', () => {
  const [light, dark] = [getLayerIds('light'), getLayerIds('dark')];
  const onlyByDay = ['national-park', 'wetland-pattern', 'building-outline'];
  expect(new Set(dark).size).toBe(118);
  expect(light.filter((id) => !onlyByDay.includes(id))).toEqual(dark);
  expect(dark).toContain('country-label');
  expect(dark.at(-1)).toBe('poi-stadium');
});
