/*
 * Joins the valid tickets, the products they refer to and the settings for the types of those
 * products. While the settings are unknown the answer is false.
 */
import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { findReferenceDataById } from '@/core/configuration/referenceData';
import { useFareContracts } from '@/domain/ticketing/useFareContracts';
import { isConfigEnabled } from './isConfigEnabled';
import { useNotificationsContext } from './NotificationContext';

/** Whether the traveller holds a valid ticket of a kind that they want to hear about. */
export function useHasFareContractWithActivatedNotification() {
  const { config } = useNotificationsContext();
  const { preassignedFareProducts } = useFirestoreConfigurationContext();
  const { fareContracts } = useFareContracts({ availability: 'available', status: 'valid' });
  // Only the first travel right of each ticket is looked at.
  return fareContracts.some(({ travelRights: [travelRight] }) => {
    const product = travelRight && findReferenceDataById(preassignedFareProducts, travelRight.fareProductRef);
    // A product that is no longer configured has no type, so its ticket doesn't count.
    return product !== undefined && isConfigEnabled(config?.groups, product.type);
  });
}
