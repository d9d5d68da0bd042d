import { expect, test } from 'vitest';
import { createMapLines, getMapBounds, toCameraStop } from './mapLines';

const line = (...coordinates: number[][]) => ({ geometry: { type: 'LineString' as const, coordinates } });

test('draws the parts of a trip that have a way', () => {
  const points = '_p~iF~ps|U_ulLnnqC_mqNvxq`@';
  const lines = createMapLines([
    { pointsOnLink: { points } },
    { pointsOnLink: { points: ' ' } },
    { line: { flexibleLineType: 'flexible' }, pointsOnLink: { points } },
    {},
  ]);
  expect(lines.map(({ isFlexible }) => isFlexible)).toEqual([false, true]);
  expect(lines[0]?.geometry.coordinates).toEqual([
    [-120.2, 38.5],
    [-120.95, 40.7],
    [-126.453, 43.252],
  ]);
});

test('shows lines with a third of their extent around them', () => {
  const { sw, ne } = getMapBounds([line([10, 63], [10.3, 63.3]), line([10.1, 63.6])])!;
  [9.9, 62.8, 10.4, 63.8].forEach((edge, i) => expect([...sw, ...ne][i]).toBeCloseTo(edge));
});

test('a camera stays where it is without lines, and comes not too close to a single place', () => {
  expect(toCameraStop(getMapBounds([]))).toEqual({});
  expect(toCameraStop(getMapBounds([line([10, 63], [10, 63])]))).toEqual({
    centerCoordinate: [10, 63],
    zoomLevel: 16,
  });
});
