/*
 * Checks which harbors arrangeHarbors finds and in what order, by joining their names into one
 * string.
 */
import { expect, test } from 'vitest';
import { arrangeHarbors } from './arrangeHarbors';

/**
 * 'Vik' has no coordinates, so it comes last whenever a position is given.
 */
const harbors = [
  { id: '1', name: 'Vik' },
  { id: '2', name: 'Storbakken', latitude: 62.9, longitude: 6 },
  { id: '3', name: 'Bakkevika', latitude: 62.1, longitude: 6 },
];
/**
 * Seen from 63, Storbakken is 0.1 degrees away and Bakkevika 0.9, which reverses the order by
 * name; from 62 the two orders agree.
 */
const [south, north] = [
  { latitude: 62, longitude: 6 },
  { latitude: 63, longitude: 6 },
];

test.each([
  { text: '', found: 'Bakkevika, Storbakken, Vik' },
  { text: '', position: south, found: 'Bakkevika, Storbakken, Vik' },
  { text: '', position: north, found: 'Storbakken, Bakkevika, Vik' },
  { text: 'v', found: 'Bakkevika, Storbakken, Vik' },
  { text: 'VI', found: 'Bakkevika, Vik' },
  { text: 'vå', found: '' },
])('"$text" at latitude $position.latitude finds: $found', ({ text, position, found }) => {
  const names = arrangeHarbors(harbors, text, position).map(({ name }) => name);
  expect(names.join(', ')).toBe(found);
});
