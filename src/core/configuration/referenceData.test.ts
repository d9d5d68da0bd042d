import { expect, test, vi } from 'vitest';
import { compareVersion } from './compareVersion';
import { isInZone } from './isInZone';
import { getReferenceDataName, isProductSellableInApp } from './referenceData';

vi.mock('@/platform/appVersion', () => ({ appVersion: '1.66' }));

test.each([
  ['1.7', '1.66', -1],
  ['2', '1.99.99', 1],
  ['1.66', '1.66.0', 0],
  ['1.66-rc', '1.66', 0],
  ['', '1.66', NaN],
  ['1.66', undefined, NaN],
])('version %s against %s', (a, b, result) => {
  expect(compareVersion(a, b)).toBe(result);
});

const limitations = { userProfileRefs: [] };

test.each([
  [{ limitations, distributionChannel: ['app'] }, true, true],
  [{ limitations, distributionChannel: ['debug-app'] }, false, true],
  [{ limitations, distributionChannel: ['web'] }, false, false],
  [{ limitations: { ...limitations, appVersionMin: '1.67' }, distributionChannel: ['app'] }, false, false],
  [{ limitations: { ...limitations, appVersionMin: '1.66' }, distributionChannel: ['app'] }, true, true],
  [{ limitations: { ...limitations, appVersionMax: '1.65' }, distributionChannel: ['app'] }, false, false],
  // Incomplete records come through unchecked.
  [{ distributionChannel: ['app'] }, false, false],
  [{ limitations }, false, false],
])('%j is sold to everybody: %s, to testers: %s', (product, toEverybody, toTesters) => {
  expect(isProductSellableInApp(product)).toBe(toEverybody);
  expect(isProductSellableInApp(product, { debug: true })).toBe(toTesters);
});

test('a record without a name is "Unknown"', () => {
  const name = { lang: 'nob', value: 'Voksen' };
  expect(getReferenceDataName({ name }, 'en')).toBe('Voksen');
  expect(getReferenceDataName({ name, alternativeNames: [{ lang: 'eng', value: 'Adult' }] }, 'en')).toBe(
    'Adult',
  );
  expect(getReferenceDataName({ name: undefined as never }, 'en')).toBe('Unknown');
});

test.each([
  [
    'a zone around it',
    [
      [6, 62],
      [7, 62],
      [7, 63],
      [6, 62],
    ],
    true,
  ],
  [
    'a zone beside it',
    [
      [7, 62],
      [8, 62],
      [8, 63],
      [7, 62],
    ],
    false,
  ],
  [
    'a zone whose outline is open',
    [
      [6, 62],
      [7, 62],
      [7, 63],
    ],
    false,
  ],
  ['a zone without an outline', undefined, false],
])('a place and %s', (_zone, ring, expected) => {
  const geometry = ring && { type: 'Polygon', coordinates: [ring] };
  expect(isInZone({ latitude: 62.4, longitude: 6.6 }, { geometry: geometry as never })).toBe(expected);
});
