import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { navigationRef } from '@/core/navigation/openRoute';
import type { OfferSearchRequest } from '@/domain/ticketing/offerTypes';
import { operator, renderRoutes } from '@/testing/renderRoutes';
import type { Traveller } from '@/testing/Surroundings';
import { adult, child, createProduct, createProductType, zoneA } from '../testProducts';
import type { PurchaseSelection } from '../types';
import { Root_PurchaseOverviewScreen } from './Root_PurchaseOverviewScreen';

const alias = { productAliasId: 'period', productAlias: [{ lang: 'nob', value: 'Periode' }] };
const onlyForAdults = { limitations: { userProfileRefs: ['adult'] } };
const dear = createProduct('dear', alias);
const cheap = createProduct('cheap', { ...alias, ...onlyForAdults });
const other = createProduct('other', { description: [{ lang: 'nob', value: 'Gjelder overalt' }] });

const prices: Record<string, number> = { dear: 100, cheap: 80, other: 50 };

const configuration = {
  fareProductTypeConfigs: [],
  preassignedFareProducts: [dear, cheap, other],
  tariffZones: [zoneA],
  userProfiles: [adult, child],
};

const selection: PurchaseSelection = {
  fareProductTypeConfig: createProductType('single', {
    productSelectionMode: 'product',
    onBehalfOfEnabled: true,
  }),
  preassignedFareProduct: dear,
  zones: { from: zoneA, to: zoneA },
  userProfilesWithCount: [{ ...adult, count: 1 }],
};

beforeEach(() => {
  localStorage.clear();
  operator.mockReset();
  operator.mockImplementation(async (request, body) => {
    if (!request.includes('search')) return new Promise(() => {});
    const { products, travellers } = body as OfferSearchRequest;
    return products.flatMap((product) =>
      travellers.map(({ id }) => ({
        offer_id: product + id,
        fare_product: product,
        traveller_id: id,
        prices: [{ currency: 'NOK', amount_float: prices[product] }],
      })),
    );
  });
});

const open = (changes: Partial<PurchaseSelection> = {}, traveller: Traveller = {}) =>
  renderRoutes(
    {
      Root_PurchaseOverviewScreen,
      Root_PurchaseConfirmationScreen: () => null,
      Root_ChooseTicketRecipientScreen: () => null,
    },
    [
      {
        name: 'Root_PurchaseOverviewScreen',
        params: { selection: { ...selection, ...changes }, mode: 'Ticket' },
      },
    ],
    { language: 'en', configuration, ...traveller },
  );

const press = (testID: string) => fireEvent.click(screen.getByTestId(testID));
async function findPrice(price: string) {
  await waitFor(() => expect(screen.getByTestId('offerTotalPriceText').textContent).toBe(price));
  // Buttons take presses once the effects have run.
  await act(async () => {});
}
const getSearches = () =>
  operator.mock.calls.flatMap(([request, body]) =>
    request.includes('search') ? [body as OfferSearchRequest] : [],
  );
const getFrontRoute = () => navigationRef.getCurrentRoute();

test('among products of one name the traveller gets the cheapest that all of them may use', async () => {
  await open();
  await findPrice('Total 80 kr');
  press('selectTravellerButton');
  press('counterInput_child_add');
  press('confirmButton');
  await findPrice('Total 200 kr');
  expect(getSearches().map(({ products }) => products)).toEqual([['dear', 'cheap'], ['dear']]);

  press('goToPaymentButton');
  expect(getFrontRoute()).toMatchObject({
    name: 'Root_PurchaseConfirmationScreen',
    params: { selection: { preassignedFareProduct: { id: 'dear' } } },
  });
});

test('what was offered is what is paid for', async () => {
  await open();
  await findPrice('Total 80 kr');
  press('goToPaymentButton');
  expect(getFrontRoute()?.params).toMatchObject({ selection: { preassignedFareProduct: { id: 'cheap' } } });
});

test('the travellers stay when their product is chosen again, and others can join who want its twin', async () => {
  await open(
    { userProfilesWithCount: [adult, child].map((profile) => ({ ...profile, count: 1 })) },
    { configuration: { ...configuration, preassignedFareProducts: [cheap, dear, other] } },
  );
  await findPrice('Total 200 kr');
  press('radioButtonPeriode');
  await findPrice('Total 200 kr');

  press('selectTravellerButton');
  press('counterInput_child_rem');
  press('confirmButton');
  await findPrice('Total 80 kr');
  press('radioButtonPeriode');
  press('selectTravellerButton');
  press('counterInput_child_add');
  press('confirmButton');
  await findPrice('Total 200 kr');
});

test('only those travel whom a product is for when this customer buys it', async () => {
  const answer = operator.getMockImplementation()!;
  operator.mockImplementation(async (request, body) =>
    request.endsWith('product/v1') ? [dear, cheap, { ...other, ...onlyForAdults }] : answer(request, body),
  );
  const cheapForAll = createProduct('cheap', alias);
  await open(
    { userProfilesWithCount: [adult, child].map((profile) => ({ ...profile, count: 1 })) },
    { configuration: { ...configuration, preassignedFareProducts: [dear, cheapForAll, other] } },
  );
  await findPrice('Total 200 kr');
  press('radioButtonother');
  await findPrice('Total 50 kr');
  press('selectTravellerButton');
  await screen.findByTestId('counterInput_adult_add');
  expect(screen.queryByTestId('counterInput_child_add')).toBeNull();
});

test('another product has its own price, and its description can be hidden', async () => {
  await open();
  expect(screen.getAllByRole('button', { name: /selected/ })).toHaveLength(2);
  screen.getByText('Gjelder overalt');
  fireEvent.click(await screen.findByTestId('descriptionToggle'));
  await waitFor(() => expect(screen.queryByText('Gjelder overalt')).toBeNull());

  press('radioButtonother');
  await findPrice('Total 50 kr');
  screen.getByRole('button', { name: /^other,\s+selected/ });
});

test('a ticket for somebody else is priced as that, and leads to the choice of who gets it', async () => {
  localStorage.setItem('@ORV_one_time_popovers_seen', '["on-behalf-of-new-feature-introduction"]');
  await open({}, { auth: { authenticationType: 'phone' }, remoteConfig: { enable_on_behalf_of: true } });
  fireEvent.click(await screen.findByTestId('onBehalfOfToggle'));
  await waitFor(() => expect(getSearches().at(-1)?.is_on_behalf_of).toBe(true));
  await findPrice('Total 80 kr');
  fireEvent.click(screen.getByRole('button', { name: 'Select recipient' }));
  expect(getFrontRoute()?.name).toBe('Root_ChooseTicketRecipientScreen');
});

test('what is new waits until no sheet lies over it', async () => {
  const measuring = vi.spyOn(HTMLElement.prototype, 'getBoundingClientRect');
  measuring.mockReturnValue(new DOMRect(10, 10, 50, 50));
  const answer = operator.getMockImplementation()!;
  let sendPrices = () => {};
  const sending = new Promise<void>((resolve) => (sendPrices = resolve));
  operator.mockImplementation((request, body) => sending.then(() => answer(request, body)));
  await open({}, { auth: { authenticationType: 'phone' }, remoteConfig: { enable_on_behalf_of: true } });
  press('selectTravellerButton');
  sendPrices();
  await findPrice('Total 80 kr');
  expect(screen.queryByRole('dialog', { name: 'New!' })).toBeNull();
  press('closeButton');
  await screen.findByRole('dialog', { name: 'New!' });
  measuring.mockRestore();
});

test('a free trip needs no ticket', async () => {
  const quay = { id: 'quay', name: 'Quay' };
  await open({
    fareProductTypeConfig: createProductType('single', { zoneSelectionMode: 'multiple-stop-harbor' }),
    zones: undefined,
    stopPlaces: { from: quay, to: { ...quay, isFree: true } },
  });
  screen.getByText('This trip is free and does not require a ticket.');
  press('goToPaymentButton');
  expect(getFrontRoute()?.name).toBe('Root_PurchaseOverviewScreen');
  expect(getSearches()).toEqual([]);
});
