import { useFirestoreConfigurationContext } from '@/core/configuration/FirestoreConfigurationContext';
import { usePreferencesContext } from '@/core/preferences/PreferencesContext';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import { getCurrentCoordinatesGlobal } from '@/features/location/GeolocationContext';
import { createEmptyBuilder } from './purchaseSelectionBuilder';
import { useGetFareProductsQuery } from './useGetFareProductsQuery';

/** Puts together what the traveller buys, from what is for sale now. */
export function usePurchaseSelectionBuilder() {
  const { fareProductTypeConfigs, tariffZones, userProfiles } = useFirestoreConfigurationContext();
  const { data: preassignedFareProducts } = useGetFareProductsQuery();
  const { defaultUserTypeString } = usePreferencesContext().preferences;
  const { customerProfile } = useTicketingContext();
  return createEmptyBuilder({
    fareProductTypeConfigs,
    preassignedFareProducts,
    tariffZones,
    userProfiles,
    getCurrentCoordinates: getCurrentCoordinatesGlobal,
    defaultUserTypeString,
    customerProfile,
  });
}
