import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import type { PurchaseSelection } from '../types';
import { getProductKey, isSelectableProduct } from './selectionRules';

/** All products that are the selected one to the traveller. Each may be sold to others. */
export function useProductGroup(selection: PurchaseSelection) {
  const { preassignedFareProducts } = useFirestoreConfigurationContext();
  const { customerProfile } = useTicketingContext();
  const { preassignedFareProduct: selected } = selection;
  const group = preassignedFareProducts.filter(
    (product) =>
      getProductKey(product) === getProductKey(selected) &&
      isSelectableProduct({ customerProfile }, selection, product),
  );
  return group.length > 0 ? group : [selected];
}
