import { beforeEach, expect, test, vi } from 'vitest';
import { errorReporter } from '@/platform/errorReporter';
import { defaultStopSignalButtonConfig } from './defaults';
import type { Configuration } from './FirestoreConfigurationContext';
import { readSnapshot } from './snapshotReaders';

const read = (documents: Record<string, Record<string, unknown>>) =>
  readSnapshot(Object.entries(documents).map(([id, data]) => ({ id, data })));

const notify = vi.spyOn(errorReporter, 'notify').mockReturnValue(undefined);
beforeEach(() => void notify.mockClear());

const texts = [{ lang: 'nob', value: 'Buss' }];
const operator = { id: 'op1', name: 'Operator', formFactors: ['SCOOTER'] };
const bonusProduct = {
  id: 'bonus',
  isActive: true,
  operatorId: 'op1',
  formFactors: ['SCOOTER'],
  price: { amount: 10, currencyCode: 'ORV_BONUS_POINT' },
  paymentDescription: texts,
  productDescription: { title: texts, description: texts },
};
const group = { transportModes: [{ mode: 'bus' }], types: ['single'] };
const filter = {
  id: 'bus',
  icon: { transportMode: 'bus' },
  text: texts,
  modes: [{ transportMode: 'bus' }],
  selectedAsDefault: true,
};
const preference = {
  type: 'walkSpeed',
  title: texts,
  options: [{ id: 'slow', text: texts, value: 0.8 }],
  defaultOption: 'slow',
};

const single = {
  id: 'single',
  type: 'single',
  distributionChannel: ['app'],
  name: texts[0],
  limitations: { userProfileRefs: ['adult'] },
};
const adult = { id: 'adult', userTypeString: 'ADULT', name: texts[0] };
const zone = { id: 'A', name: texts[0], geometry: { type: 'Polygon', coordinates: [[[6, 62]]] } };

test.each<[string, Parameters<typeof read>[0], Partial<Configuration>]>([
  [
    'a product without its limitations is not for sale, and a zone without its outline still has a name',
    {
      referenceData: {
        preassignedFareProducts_v2: JSON.stringify([
          { ...single, alternativeNames: null },
          { ...single, limitations: undefined },
          { ...single, limitations: {} },
        ]),
        tariffZones: JSON.stringify([
          zone,
          { ...zone, geometry: undefined },
          { ...zone, geometry: { type: 'Polygon', coordinates: [[['6', 62]]] } },
        ]),
      },
    },
    {
      preassignedFareProducts: [single as never],
      tariffZones: [
        zone as never,
        { ...zone, geometry: { type: 'Polygon', coordinates: [] } } as never,
        { ...zone, geometry: { type: 'Polygon', coordinates: [] } } as never,
      ],
    },
  ],
  [
    'odd items are left out, and fields that nobody knows',
    {
      mobility: {
        operators: [
          { ...operator, colour: 'red' },
          { ...operator, formFactors: [] },
          { ...operator, brandAssets: { brandLastModified: '2024-13-01', brandImageUrl: 'logo.png' } },
        ],
        bonusProducts: [bonusProduct, { ...bonusProduct, price: { ...bonusProduct.price, amount: 1.5 } }],
        benefitIdsRequiringValueCode: ['free-use', 'free-lunch'],
      },
    },
    {
      mobilityOperators: [
        {
          ...operator,
          formFactors: ['SCOOTER'],
          showInApp: false,
          benefits: [],
          isDeepIntegrationEnabled: false,
        },
      ],
      bonusProducts: [bonusProduct as never],
      benefitIdsRequiringValueCode: ['free-use'],
    },
  ],
  [
    'an optional field that is null makes its item odd',
    { fareProductTypeConfigs: { fareProductGroups: [group, { ...group, heading: null }] } },
    { fareProductGroups: [group as never] },
  ],
  [
    'one odd travel preference drops them all, and nothing else',
    {
      travelSearchFilters: {
        transportModes: [filter],
        travelSearchPreferences: [preference, { ...preference, options: [] }],
      },
    },
    { travelSearchFilters: { transportModes: [filter as never] } },
  ],
  [
    'what would have no text is left out',
    {
      travelSearchFilters: {
        transportModes: [filter, { ...filter, text: [{ lang: 'nob' }] }],
        flexibleTransport: { id: 'flex', title: [{}], description: texts },
      },
    },
    { travelSearchFilters: { transportModes: [filter as never] } },
  ],
  [
    'payment types are known by name, however it is written',
    { paymentTypes: { app: ['VISA', 'vipps', 'cash', 7, 'Amex'] } },
    { paymentTypes: [3, 2, 5] },
  ],
  [
    'there is no VAT of 0',
    { other: { vatPercent: 0, contactPhoneNumber: '+4712345678' } },
    { contactPhoneNumber: '+4712345678' },
  ],
  [
    'links need both language and text',
    {
      urls: {
        termsInfo: texts,
        refundInfo: [...texts, { language: 'eng', value: 'x' }],
        inspectionInfo: 'x',
      },
    },
    { configurableLinks: { termsInfo: texts } },
  ],
  [
    'the stop signal has a default for each field',
    { stopSignalButtonConfig: { activationWindowEndMinutesBefore: 5 } },
    { stopSignalButtonConfig: { ...defaultStopSignalButtonConfig, activationWindowEndMinutesBefore: 5 } },
  ],
])('%s', (_rule, documents, changes) => {
  expect(read(documents)).toEqual({
    contactPhoneNumber: undefined,
    configurableLinks: {},
    stopSignalButtonConfig: defaultStopSignalButtonConfig,
    firestoreConfigStatus: 'success',
    ...changes,
  });
});

test('a phone number that the operator takes away is gone', () => {
  expect(read({ other: {} })).toHaveProperty('contactPhoneNumber', undefined);
});

test('what can not be read at all is reported, and leaves the rest alone', () => {
  const changes = read({
    referenceData: {
      tariffZones: '[{',
      cityZones: '[{}]',
      userProfiles: JSON.stringify([null, { id: 'child' }, adult]),
    },
    fareProductTypeConfigs: { fareProductTypeConfigs: null },
    appTexts: { discountInfo: 'Cheap' },
  });
  expect(changes.userProfiles).toEqual([adult]);
  expect(changes).not.toHaveProperty('tariffZones');
  expect(changes).not.toHaveProperty('cityZones');
  expect(changes).not.toHaveProperty('fareProductTypeConfigs');
  expect(notify.mock.calls.map(([error]) => error.message)).toEqual([
    expect.stringContaining('JSON'),
    expect.stringContaining('id'),
    'Nothing fits',
    expect.stringContaining('null'),
    expect.stringContaining('userTypeString'),
    'fare product configurations should be of type "array"',
    'Transport mode filters should be of type "array"',
    'App text field "discountInfo" should conform: "LanguageAndTextType"',
  ]);
});
