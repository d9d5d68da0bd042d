import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { findReferenceDataById } from '@/core/configuration/referenceData';
import type { FareContract } from './types';

/** What was bought, and the kind of tickets that it is; each only if the operator still knows it. */
export function useFareProduct({ travelRights }: FareContract) {
  const { preassignedFareProducts, fareProductTypeConfigs } = useFirestoreConfigurationContext();
  const fareProduct = findReferenceDataById(preassignedFareProducts, travelRights[0]!.fareProductRef);
  return { fareProduct, config: fareProductTypeConfigs.find(({ type }) => type === fareProduct?.type) };
}
