import { fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import type { AuthContextState } from '@/core/auth/AuthContext';
import { navigationRef } from '@/core/navigation/openRoute';
import { renderRoutes } from '@/testing/renderRoutes';
import { createProduct, createProductType } from '../testProducts';
import { useStartPurchase } from './useStartPurchase';

function Shop({ route }: { route: { params: { requiresLogin: boolean } } }) {
  const startPurchase = useStartPurchase();
  const selection = {
    fareProductTypeConfig: createProductType('single', route.params),
    preassignedFareProduct: createProduct('single'),
    userProfilesWithCount: [],
  };
  return <Text onPress={() => startPurchase(selection, 'Ticket')}>Buy</Text>;
}

test.each<[boolean, AuthContextState['authenticationType'], string]>([
  [true, 'anonymous', 'Root_LoginRequiredForFareProductScreen'],
  [true, 'phone', 'Root_PurchaseOverviewScreen'],
  [false, 'anonymous', 'Root_PurchaseOverviewScreen'],
])('with a login required: %s, and %s, it opens %s', async (requiresLogin, authenticationType, expected) => {
  const Empty = () => null;
  await renderRoutes(
    { Shop, Root_LoginRequiredForFareProductScreen: Empty, Root_PurchaseOverviewScreen: Empty },
    [{ name: 'Shop', params: { requiresLogin } }],
    { auth: { authenticationType } },
  );
  fireEvent.click(screen.getByText('Buy'));
  expect(navigationRef.getCurrentRoute()?.name).toBe(expected);
});
