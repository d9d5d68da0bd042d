import { expect, test } from 'vitest';
import { createProduct, createProductType } from '../testProducts';
import { groupFareProducts } from './groupFareProducts';

const products = [
  createProduct('single'),
  createProduct('night', { type: 'night' }),
  createProduct('boat', { type: 'boat' }),
  createProduct('old', { type: 'old', limitations: { appVersionMax: '1.2' } }),
  createProduct('trial', { type: 'trial', distributionChannel: ['debug-app'] }),
];
const configs = ['boat', 'single', 'night', 'old', 'trial', 'unsold'].map((type) => createProductType(type));
const group = (...types: string[]) => ({ transportModes: [{ mode: 'bus' as const }], types });

const boats = group('boat');
const buses = group('night', 'single');

test.each([
  { name: 'no groups', groups: [], shown: ['other: boat single night'] },
  { name: 'groups for all', groups: [buses, boats], shown: ['bus: single night', 'bus: boat'] },
  { name: 'a kind in no group', groups: [buses], shown: ['bus: single night', 'other: boat'] },
  {
    name: 'a kind in two groups',
    groups: [boats, group('boat', 'single', 'night')],
    shown: ['bus: boat', 'bus: boat single night'],
  },
  {
    name: 'a group with nothing for sale',
    groups: [group('old', 'unsold'), buses, boats],
    shown: ['bus: single night', 'bus: boat'],
  },
  {
    name: 'a customer who tries new tickets',
    groups: [buses, boats],
    debug: true,
    shown: ['bus: single night', 'bus: boat', 'other: trial'],
  },
])('$name: $shown', ({ groups, debug, shown }) => {
  expect(
    groupFareProducts(products, configs, groups, { debug }).map(
      ({ transportModes: [first], fareProducts }) =>
        `${first?.mode ?? 'other'}: ${fareProducts.map(({ type }) => type).join(' ')}`,
    ),
  ).toEqual(shown);
});
