import { useAuthContext } from '@/core/auth/AuthContext';
import type { FareContract } from '@/domain/ticketing/types';
import { useFareContractInfo } from '@/domain/ticketing/useFareContractInfo';
import { useFareProduct } from '@/domain/ticketing/useFareProduct';
import { useGlobalMessagesContext } from '@/features/messages/global-messages/GlobalMessagesContext';
import { GlobalMessageContextEnum } from '@/features/messages/global-messages/types';

/** What `GlobalMessage` needs to know of a ticket; nothing when there is no message for it. */
export function useTicketMessages(fareContract: FareContract) {
  const { authenticationType } = useAuthContext();
  const { findGlobalMessages } = useGlobalMessagesContext();
  const { fareProduct } = useFareProduct(fareContract);
  const { validityStatus } = useFareContractInfo(fareContract);
  const { travelRights } = fareContract;
  const tariffZones = travelRights[0]?.tariffZoneRefs ?? [];

  const globalMessageContext = GlobalMessageContextEnum.appFareContractDetails;
  const ruleVariables = {
    authenticationType,
    fareProductType: fareProduct?.type ?? 'unknown',
    validityStatus,
    tariffZones,
    numberOfZones: tariffZones.length,
    numberOfTravelRights: travelRights.length,
  };
  const hasMessages = findGlobalMessages(globalMessageContext, ruleVariables).length > 0;
  return hasMessages ? { globalMessageContext, ruleVariables } : undefined;
}
