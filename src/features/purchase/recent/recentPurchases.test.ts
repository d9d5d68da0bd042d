import { expect, test } from 'vitest';
import type { BackendRecentFareContract } from '@/domain/ticketing/offerTypes';
import { createEmptyBuilder } from '../selection/purchaseSelectionBuilder';
import { adult, child, createProduct, createProductType, senior, zoneA, zoneB } from '../testProducts';
import { mapRecentPurchases, repeatPurchase } from './recentPurchases';

const operator = {
  fareProductTypeConfigs: [
    createProductType('single'),
    createProductType('zone', { zoneSelectionMode: 'single' }),
    createProductType('boat', { zoneSelectionMode: 'multiple-stop-harbor' }),
  ],
  preassignedFareProducts: [
    createProduct('single'),
    createProduct('zone', { type: 'zone' }),
    createProduct('boat', { type: 'boat' }),
    createProduct('adults only', { limitations: { userProfileRefs: ['adult'] } }),
    createProduct('zone A only', { limitations: { tariffZoneRefs: ['A'] } }),
    createProduct('withdrawn', { distributionChannel: ['web'] }),
    createProduct('of old', { limitations: { appVersionMax: '1.2' } }),
    createProduct('without type', { type: 'gone' }),
  ],
  tariffZones: [zoneA, zoneB],
  userProfiles: [adult, child, senior],
};
const builder = createEmptyBuilder({ ...operator, getCurrentCoordinates: () => undefined });

let day = 30;
/** Each is older than the one before. */
const buy = (product: string, purchase: Partial<BackendRecentFareContract> = {}) => ({
  created_at: `2025-01-${day--}T08:00:00Z`,
  products: [product],
  users: { adult: '1' },
  zones: ['A', 'B'],
  ...purchase,
});

const map = (...purchases: BackendRecentFareContract[]) => mapRecentPurchases(purchases, operator, builder);

test('shows the newest three different purchases, whatever order they come in', () => {
  const [first, again, family, sameZone, boat, tooMany] = [
    buy('single'),
    buy('single'),
    buy('single', { users: { child: '1', adult: 2, unknown: '3' }, zones: ['A', 'between', 'B'] }),
    buy('single', { zones: ['A'] }),
    buy('boat', { zones: [], point_to_point_validity: { fromPlace: 'quay 1', toPlace: 'quay 2' } }),
    buy('zone', { zones: ['B'] }),
  ];
  const newest = map(tooMany, sameZone, again, boat, first, family);
  expect(
    newest.map(({ userProfilesWithCount, fromTariffZone, toTariffZone }) => [
      userProfilesWithCount.map(({ id, count }) => `${count} ${id}`),
      fromTariffZone?.id,
      toTariffZone?.id,
    ]),
  ).toEqual([
    [['1 adult'], 'A', 'B'],
    [['2 adult', '1 child'], 'A', 'B'],
    [['1 adult'], 'A', 'A'],
  ]);
  expect(map(boat, tooMany)).toHaveLength(2);
});

test.each([
  ['a product that is not sold in the app', buy('withdrawn')],
  ['a product for older apps', buy('of old')],
  ['a product without a type', buy('without type')],
  ['an unknown product', buy('unknown')],
  ['unknown travellers', buy('single', { users: { unknown: '1' } })],
  ['a traveller who is no longer allowed', buy('adults only', { users: { adult: '2', child: '1' } })],
  ['a zone that is no longer allowed', buy('zone A only')],
  ['a zone that is gone', buy('single', { zones: ['A', 'gone'] })],
  ['two zones where one is sold now', buy('zone')],
])('leaves out %s, and the next one moves up', (_, purchase) => {
  const next = buy('single', { zones: ['B'] });
  expect(map(purchase, next).map(({ fromTariffZone }) => fromTariffZone?.id)).toEqual(['B']);
});

test('repeats a crossing between known harbours, which may be free by now', () => {
  const [boat] = map(
    buy('boat', { zones: [], point_to_point_validity: { fromPlace: 'quay 1', toPlace: 'quay 2' } }),
  );
  const [from, to] = [
    { id: 'quay 1', name: 'Vik' },
    { id: 'quay 2', name: 'Nes' },
  ];
  const free = { from: from.id, to: to.id, isFree: true };
  expect(repeatPurchase(boat!, builder, [from, to], [free]).stopPlaces).toMatchObject({
    from,
    to: { ...to, isFree: true },
  });
  expect(repeatPurchase(boat!, builder, [to], [free]).stopPlaces).toEqual({});
});
