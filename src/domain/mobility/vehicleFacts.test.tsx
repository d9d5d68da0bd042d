import { expect, test } from 'vitest';
import { BatteryEmpty, BatteryFull, BatteryHigh, BatteryLow, BatteryMedium } from '@/ui/theme/icons/mobility';
import { formatRange, getBatteryLevelIcon } from './charge';
import { formatPricePerUnit, hasMultiplePricingPlans } from './prices';

test.each([
  [77, BatteryFull],
  [76, BatteryHigh],
  [0.5, BatteryHigh],
  [35.6, BatteryHigh],
  [16, BatteryMedium],
  [3, BatteryLow],
  [2, BatteryEmpty],
  [1, BatteryEmpty],
])('a charge of %d has its own icon', (charge, icon) => {
  expect(getBatteryLevelIcon(charge)).toBe(icon);
});

test.each([
  [940, '0,9 km'],
  [1000, '1 km'],
  [2500, '2,5 km'],
  [5001, '5 km'],
  [7500, '8 km'],
])('%d metres are %s', (metres, text) => {
  expect(formatRange(metres, 'nb')).toBe(text);
});

const minute = { rate: 2.5 };
const km = { rate: 4 };
test.each([
  [{ perMinPricing: [minute] }, { price: '2,50 kr', unit: 'min' }, false],
  [{ perMinPricing: [], perKmPricing: [km] }, { price: '4 kr', unit: 'km' }, true],
  [{ perMinPricing: [minute, minute] }, { price: '2,50 kr', unit: 'min' }, true],
  [{ perMinPricing: [{ rate: 0 }, minute] }, { price: '2,50 kr', unit: 'min' }, true],
  [{ perKmPricing: [km] }, { price: '4 kr', unit: 'km' }, false],
  [{}, undefined, false],
])('the prices %j are told as %j', (segments, text, hasMore) => {
  const plan = { price: 10, ...segments };
  expect(formatPricePerUnit(plan, 'nb')).toEqual(text);
  expect(hasMultiplePricingPlans(plan)).toBe(hasMore);
});
