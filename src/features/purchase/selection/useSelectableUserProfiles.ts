import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import type { PreassignedFareProduct } from '@/core/configuration/types';
import { isSelectableProfile } from './selectionRules';

/** The categories of travellers that any of the products is sold to. */
export const useSelectableUserProfiles = (products: PreassignedFareProduct[]) =>
  useFirestoreConfigurationContext().userProfiles.filter((profile) =>
    products.some((product) => isSelectableProfile(product, profile)),
  );
