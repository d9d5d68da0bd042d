import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import type { PurchaseSelection } from '../types';
import { getProductKey, isSelectableProduct } from './selectionRules';
import { useGetFareProductsQuery } from './useGetFareProductsQuery';

/** All products that are the selected one to the traveller. Each may be for others to travel with. */
export function useProductGroup(selection: PurchaseSelection) {
  const { data: products } = useGetFareProductsQuery();
  const { customerProfile } = useTicketingContext();
  const { preassignedFareProduct: selected } = selection;
  const group = products.filter(
    (product) =>
      getProductKey(product) === getProductKey(selected) &&
      isSelectableProduct({ customerProfile }, selection, product),
  );
  return group.length > 0 ? group : [selected];
}
