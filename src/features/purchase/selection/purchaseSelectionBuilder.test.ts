import { expect, test } from 'vitest';
import { adult, child, createProduct, createProductType, senior, zoneA, zoneB, zoneC } from '../testProducts';
import type { PurchaseSelection } from '../types';
import type { PurchaseSelectionInput } from './defaultSelection';
import { createEmptyBuilder } from './purchaseSelectionBuilder';

const usual = createProduct('usual', { isDefault: true });
const withoutChildren = createProduct('without children', {
  limitations: { userProfileRefs: ['adult', 'senior'] },
});
const onlyInAAndC = createProduct('A and C', { limitations: { tariffZoneRefs: ['A', 'C'] } });
const inOneZone = createProduct('one zone', { zoneSelectionMode: 'single-zone' });
const forTesters = createProduct('for testers', { distributionChannel: ['debug-app'], isDefault: true });
const boat = createProduct('boat', { type: 'boat' });

const input: PurchaseSelectionInput = {
  fareProductTypeConfigs: [
    createProductType('single'),
    createProductType('boat', { zoneSelectionMode: 'multiple-stop-harbor' }),
    createProductType('region', { zoneSelectionMode: 'none' }),
    createProductType('sold out'),
  ],
  preassignedFareProducts: [
    withoutChildren,
    createProduct('former usual', { isDefault: true }),
    usual,
    onlyInAAndC,
    inOneZone,
    forTesters,
    boat,
    createProduct('region', { type: 'region' }),
  ],
  tariffZones: [zoneA, zoneB, zoneC],
  userProfiles: [adult, child, senior],
  getCurrentCoordinates: () => undefined,
};

const forType = (type: string, change: Partial<PurchaseSelectionInput> = {}) =>
  createEmptyBuilder({ ...input, ...change }).forType(type);

/** What a test tells apart. */
const summarize = ({
  preassignedFareProduct,
  zones,
  stopPlaces,
  userProfilesWithCount,
  travelDate,
}: PurchaseSelection) => ({
  product: preassignedFareProduct.id,
  travellers: userProfilesWithCount.map(({ id, count }) => `${count} ${id}`).join(', '),
  ...(zones && { zones: `${zones.from.id}-${zones.to.id}` }),
  ...(stopPlaces && { harbors: `${stopPlaces.from?.id}-${stopPlaces.to?.id}` }),
  ...(travelDate && { travelDate }),
});

test.each([
  ['zones', 'single', {}, { product: 'usual', zones: 'B-B', travellers: '1 adult' }],
  ['harbours', 'boat', {}, { product: 'boat', harbors: 'undefined-undefined', travellers: '1 adult' }],
  ['the region', 'region', {}, { product: 'region', travellers: '1 adult' }],
  [
    'where and whom it is bought for mostly',
    'single',
    {
      getCurrentCoordinates: () => ({ longitude: 25, latitude: 5 }),
      defaultUserTypeString: 'SENIOR',
    },
    { product: 'usual', zones: 'C-C', travellers: '1 senior' },
  ],
  [
    'a customer who tests',
    'single',
    { customerProfile: { debug: true } },
    { product: 'for testers', zones: 'B-B', travellers: '1 adult' },
  ],
])('the usual ticket for %s', (_, type, change, expected) => {
  expect(summarize(forType(type, change).build())).toEqual(expected);
});

test('the zone around the traveller is marked as found', () => {
  const getCurrentCoordinates = () => ({ longitude: 5, latitude: 5 });
  expect(forType('single', { getCurrentCoordinates }).build().zones?.to.resultType).toBe('geolocation');
  expect(forType('single').build().zones?.to.resultType).toBe('zone');
});

const family = forType('single')
  .userProfiles([
    { ...adult, count: 2 },
    { ...senior, count: 0 },
    { ...child, count: 1 },
  ])
  .fromZone(zoneA)
  .toZone(zoneB)
  .date('2031-05-01T08:00:00Z')
  .build();
const familyOnTheWay = {
  product: 'usual',
  zones: 'A-B',
  travellers: '2 adult, 1 child',
  travelDate: '2031-05-01T08:00:00Z',
};

const change = (selection = family) => createEmptyBuilder(input).fromSelection(selection);

test.each([
  ['nothing', () => change(), {}],
  ['another type', () => change().product(boat), {}],
  ['a product that is not for everybody', () => change().product(forTesters), {}],
  [
    'fewer travellers',
    () => change().product(withoutChildren),
    { product: 'without children', travellers: '2 adult' },
  ],
  ['nobody', () => change().userProfiles([{ ...adult, count: 0 }]), {}],
  ['another zone', () => change().toZone(zoneC), { zones: 'A-C' }],
  ['a harbour', () => change().fromStopPlace({ id: 'quay', name: 'Quay' }), {}],
  ['no date', () => change().date('tomorrow'), {}],
  ['now', () => change().date(undefined), { travelDate: undefined }],
  ['a product for other zones', () => change().product(onlyInAAndC), { product: 'A and C', zones: 'A-A' }],
  [
    'a zone that the product is not for',
    () => change().product(onlyInAAndC).toZone(zoneB),
    { product: 'A and C', zones: 'A-A' },
  ],
  [
    'somebody whom the product is not for',
    () =>
      change()
        .product(withoutChildren)
        .userProfiles([{ ...child, count: 1 }]),
    { product: 'without children', travellers: '2 adult' },
  ],
  ['a product for one zone', () => change().product(inOneZone), { product: 'one zone', zones: 'A-A' }],
  [
    'the zone of such a product',
    () => change().product(inOneZone).toZone(zoneC),
    { product: 'one zone', zones: 'C-C' },
  ],
])('a choice of %s', (_, build, expected) => {
  expect(summarize(build().build())).toEqual({ ...familyOnTheWay, ...expected });
  // The screen before still shows it.
  expect(summarize(family)).toEqual(familyOnTheWay);
});

test('when none of the travellers may use the new product, it is for its usual one', () => {
  const childAlone = change().userProfiles([{ ...child, count: 3 }]);
  expect(summarize(childAlone.product(withoutChildren).build()).travellers).toBe('1 adult');
});

test('harbours are chosen one by one, and cleared', () => {
  const [from, to] = ['north', 'south'].map((id) => ({ id, name: id }));
  const builder = forType('boat').fromStopPlace(from).toStopPlace(to).fromZone(zoneA);
  expect(summarize(builder.build())).toMatchObject({ harbors: 'north-south' });
  expect(summarize(builder.toStopPlace(undefined).build())).toMatchObject({ harbors: 'north-undefined' });
});

test('what can no longer be bought becomes the usual ticket, or stays when there is none', () => {
  const withdrawn = { ...family, preassignedFareProduct: forTesters };
  expect(summarize(change(withdrawn).build())).toMatchObject({ product: 'usual', zones: 'B-B' });

  const nothingForSale = { ...input, preassignedFareProducts: [] };
  expect(createEmptyBuilder(nothingForSale).fromSelection(family).build()).toBe(family);
  expect(() => forType('sold out')).toThrow();
});
