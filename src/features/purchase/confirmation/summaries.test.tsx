import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { Harbor } from '@/domain/transit/harbors/types';
import { renderScreen } from '@/testing/renderScreen';
import { adult, createProduct, createProductType, zoneA, zoneB } from '../testProducts';
import { PreassignedFareContractSummary } from './PreassignedFareContractSummary';
import { PriceSummary } from './PriceSummary';

const hour = 3600;
const [from, to] = ['Storhamn', 'Fagernes'].map((name): Harbor => ({
  id: name,
  name,
  latitude: 62,
  longitude: 6,
}));
const boat = {
  ...createProductType('boat', { zoneSelectionMode: 'multiple-stop-harbor' }),
  direction: 'one-way' as const,
};
const carnet = {
  ...createProductType('carnet', { zoneSelectionMode: 'none' }),
  isCollectionOfAccesses: true,
};

test.each([
  [createProductType('single'), zoneA, zoneA, ['Valid in zone A'], true],
  [createProductType('single'), zoneA, zoneB, ['Valid from zone A to zone B'], true],
  [
    boat,
    from,
    to,
    ['Valid from Storhamn to Fagernes', 'Applies for bus/tram in departure and destination zones'],
    true,
  ],
  [carnet, undefined, undefined, [], false],
])('a $type ticket says where it is valid', (fareProductTypeConfig, fromPlace, toPlace, lines, hasStart) => {
  renderScreen(
    <PreassignedFareContractSummary
      preassignedFareProduct={createProduct('product')}
      {...{ fareProductTypeConfig, fromPlace, toPlace }}
      isSearchingOffer={false}
      validDurationSeconds={2 * hour}
    />,
    { language: 'en', remoteConfig: { enable_show_valid_time_info: true } },
  );
  expect(screen.queryAllByTestId('summaryText').map(({ textContent }) => textContent)).toEqual([
    ...lines,
    'Ticket duration 2 hours from start time',
  ]);
  expect(!!screen.queryByText('Starting now')).toBe(hasStart);
});

test('prices are in kroner, beside what they would be without a discount', () => {
  const prices = [
    { currency: 'EUR', amount_float: 4 },
    { currency: 'NOK', amount_float: 40, original_amount_float: 50 },
  ];
  const offer = { offer_id: '1', traveller_id: 'ADULT', fare_product: 'single', prices };
  renderScreen(
    <PriceSummary
      fareProductTypeConfig={createProductType('single')}
      isSearchingOffer={false}
      totalPrice={80}
      userProfilesWithCountAndOffer={[{ ...adult, count: 2, offer }]}
    />,
    { language: 'en', configuration: { vatPercent: 12 } },
  );
  expect(screen.getByLabelText('2 adult,80 kr,Ordinary price 100 kr')).toBeTruthy();
  expect(screen.getByText('Incl. 12% VAT (8.57 kr)')).toBeTruthy();
});
