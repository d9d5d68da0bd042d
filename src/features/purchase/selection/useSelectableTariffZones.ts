import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import type { PreassignedFareProduct } from '@/core/configuration/types';
import { isSelectableZone } from './selectionRules';

/** The zones that the product is sold for. */
export const useSelectableTariffZones = (product: PreassignedFareProduct) =>
  useFirestoreConfigurationContext().tariffZones.filter((zone) => isSelectableZone(product, zone));
