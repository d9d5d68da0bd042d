import { useAuthContext } from '@/core/auth/AuthContext';
import { openRoute } from '@/core/navigation/openRoute';
import type { PurchaseMode, PurchaseSelection } from '../types';

/** Goes on with a selection, by way of the login where the ticket asks for one. */
export function useStartPurchase() {
  const { authenticationType } = useAuthContext();
  return (selection: PurchaseSelection, mode: PurchaseMode) => {
    const { requiresLogin } = selection.fareProductTypeConfig.configuration;
    if (requiresLogin && authenticationType !== 'phone') {
      openRoute('Root_LoginRequiredForFareProductScreen', { selection });
    } else {
      openRoute('Root_PurchaseOverviewScreen', { selection, mode });
    }
  };
}
