import { expect, test } from 'vitest';
import { compareVersion } from './compareVersion';
import { getReferenceDataName, isProductSellableInApp } from './referenceData';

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
