import { expect, test } from 'vitest';
import { updateAreaState } from './mobilityArea';

const METRE = 1 / 111_320;

/** A view of the map of 1000 metres from south to north. */
const view = ({ north = 0, extent = 1000, zoomLevel = 15 }) => {
  const latitude = 62.4 + north * METRE;
  const half = (extent / 2) * METRE;
  return {
    visibleBounds: [
      [6.23, latitude + half],
      [6.21, latitude - half],
    ] as [number[], number[]],
    center: [6.22, latitude],
    zoomLevel,
  };
};
const loaded = updateAreaState(view({}), 13.5)(undefined)!;

test('the first view loads what lies around it, but not from far away', () => {
  expect(loaded).toMatchObject({ lat: 62.4, lon: 6.22 });
  expect(loaded.range / 10).toBeCloseTo(100, 0);
  expect(updateAreaState(view({ zoomLevel: 13.4 }), 13.5)(loaded)).toBeUndefined();
});

test.each([
  ['a short way', { north: 100 }, true],
  ['closer', { extent: 300 }, true],
  ['beyond what is loaded', { north: 600 }, false],
  ['away until it shows more than is loaded', { extent: 2200 }, false],
])('a map that moves %s', (_, change, isKept) => {
  expect(updateAreaState(view(change), 13.5)(loaded) === loaded).toBe(isKept);
});
