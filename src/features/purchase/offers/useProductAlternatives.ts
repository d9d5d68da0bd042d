import { useMemo } from 'react';
import type { PreassignedFareProduct } from '@/core/configuration/types';
import { isSelectableProfile } from '../selection/selectionRules';
import { useGetFareProductsQuery } from '../selection/useGetFareProductsQuery';
import type { PurchaseSelection } from '../types';

const none: PreassignedFareProduct[] = [];

/** The products that go by the same name for the traveller, as far as all the travellers may use them. */
export function useProductAlternatives({
  preassignedFareProduct: selected,
  userProfilesWithCount,
}: PurchaseSelection) {
  const { data } = useGetFareProductsQuery();
  // A new list starts a new search for offers, which only a product with an alias may need.
  const products = selected.productAliasId ? data : none;
  return useMemo(() => {
    const alternatives = products.filter(
      (product) =>
        product.productAliasId === selected.productAliasId &&
        userProfilesWithCount.every((profile) => isSelectableProfile(product, profile)),
    );
    return alternatives.length > 0 ? alternatives : [selected];
  }, [products, selected, userProfilesWithCount]);
}
