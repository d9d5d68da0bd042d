import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { navigationRef } from '@/core/navigation/openRoute';
import { countRequests, getOpenRoutes, operator, renderRoutes } from '@/testing/renderRoutes';
import type { Traveller } from '@/testing/Surroundings';
import { adult, createProduct, createProductType } from '../testProducts';
import { TicketTabNav_PurchaseTabScreen } from './TicketTabNav_PurchaseTabScreen';

const purchase = {
  created_at: '2025-01-01T08:00:00Z',
  products: ['youth'],
  users: { adult: '1' },
  point_to_point_validity: {},
};

let isReachable: boolean;
beforeEach(() => {
  isReachable = true;
  operator.mockReset().mockImplementation(async (request) => {
    // Then what is for everybody is for sale.
    if (request.endsWith('product/v1')) return [{ id: 'unreadable' }];
    if (!request.endsWith('/recent')) return new Promise(() => {});
    if (!isReachable) throw new Error('No network');
    // One of them can't be read.
    return [{ products: ['youth'] }, purchase];
  });
});

const openTab = (auth?: Traveller['auth']) =>
  renderRoutes(
    {
      TicketTabNav_PurchaseTabScreen,
      Root_PurchaseOverviewScreen: () => null,
      Root_LoginRequiredForFareProductScreen: () => null,
    },
    [{ name: 'TicketTabNav_PurchaseTabScreen' }],
    {
      auth,
      configuration: {
        fareProductTypeConfigs: [
          createProductType('youth', { zoneSelectionMode: 'none', requiresLogin: true }),
        ],
        preassignedFareProducts: [createProduct('youth', { type: 'youth' })],
        userProfiles: [adult],
      },
    },
  );

const press = async (testID: string) => fireEvent.click(await screen.findByTestId(testID));

test.each([
  ['anonymous', 'Root_LoginRequiredForFareProductScreen'],
  ['phone', 'Root_PurchaseOverviewScreen'],
] as const)(
  'a ticket that needs a login leads somebody who is %s to %s',
  async (authenticationType, route) => {
    await openTab({ authenticationType });
    for (const tile of ['youthFareProduct', 'recent0']) {
      await press(tile);
      await waitFor(() => expect(getOpenRoutes()?.at(-1)).toBe(route));
      expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
        selection: { preassignedFareProduct: { id: 'youth' }, userProfilesWithCount: [{ id: 'adult' }] },
      });
      act(() => navigationRef.goBack());
    }
  },
);

test('purchases that could not be read are asked for again when the traveller comes back', async () => {
  isReachable = false;
  await openTab();
  await press('youthFareProduct');
  expect(countRequests('/recent')).toBe(1);
  expect(screen.queryByTestId('recent0')).toBeNull();
  isReachable = true;
  act(() => navigationRef.goBack());
  await screen.findByTestId('recent0');
  expect(countRequests('/recent')).toBe(2);
});

test('while the operator’s tickets are on their way, the tab says so', async () => {
  isReachable = false;
  await renderRoutes({ TicketTabNav_PurchaseTabScreen }, [{ name: 'TicketTabNav_PurchaseTabScreen' }], {
    auth: { authenticationType: 'anonymous' },
  });
  await waitFor(() => expect(countRequests('/recent')).toBe(1));
  await waitFor(() => expect(screen.queryByText('Laster tidligere kjøp')).toBeNull());
  await screen.findByLabelText('Laster…');
});

test('without an account there is only the way to get one', async () => {
  const { retryAuth } = await openTab({ authStatus: 'loading', authenticationType: 'none' });
  fireEvent.click(await screen.findByRole('button', { name: /Last inn appen på nytt/ }));
  expect(retryAuth).toHaveBeenCalledOnce();
  expect(screen.queryByTestId('youthFareProduct')).toBeNull();
});
