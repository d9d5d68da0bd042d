import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { findReferenceDataById } from '@/core/configuration/referenceData';
import { useTicketingContext } from './TicketingContext';

/** A ticket, its product, and what opens the information about it; each only as far as it is known. */
export function useTicketInfo(fareContractId: string) {
  const { findFareContractById } = useTicketingContext();
  const { preassignedFareProducts } = useFirestoreConfigurationContext();
  const fareContract = findFareContractById(fareContractId);
  const preassignedFareProduct =
    fareContract &&
    findReferenceDataById(preassignedFareProducts, fareContract.travelRights[0]!.fareProductRef);
  const ticketInfoParams = preassignedFareProduct && {
    fareProductTypeConfigType: preassignedFareProduct.type,
    preassignedFareProductId: preassignedFareProduct.id,
  };
  return { fareContract, preassignedFareProduct, ticketInfoParams };
}
