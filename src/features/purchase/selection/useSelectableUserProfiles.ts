import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import type { PreassignedFareProduct } from '@/core/configuration/types';
import { isSelectableProfile } from './selectionRules';

/** The categories of travellers that the product is sold to. */
export const useSelectableUserProfiles = (product: PreassignedFareProduct) =>
  useFirestoreConfigurationContext().userProfiles.filter((profile) => isSelectableProfile(product, profile));
