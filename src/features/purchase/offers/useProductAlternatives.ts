import { useMemo } from 'react';
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { isSelectableProfile } from '../selection/selectionRules';
import type { PurchaseSelection } from '../types';

/** The products that go by the same name for the traveller, as far as all the travellers may use them. */
export function useProductAlternatives({
  preassignedFareProduct: selected,
  userProfilesWithCount,
}: PurchaseSelection) {
  const { preassignedFareProducts } = useFirestoreConfigurationContext();
  // A new list starts a new search for offers.
  return useMemo(() => {
    const alternatives = preassignedFareProducts.filter(
      (product) =>
        selected.productAliasId &&
        product.productAliasId === selected.productAliasId &&
        userProfilesWithCount.every((profile) => isSelectableProfile(product, profile)),
    );
    return alternatives.length > 0 ? alternatives : [selected];
  }, [preassignedFareProducts, selected, userProfilesWithCount]);
}
