import { CommonActions, getActionFromState } from '@react-navigation/native';
import { useEffect } from 'react';
import { navigationRef } from '@/core/navigation/openRoute';
import { followLinks } from '@/platform/linkBus';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { isPaymentReturn, linkConfig, readLink } from './readLink';

/**
 * Goes where the links lead that reach the running app. The container could do it by itself on the phone, but in the
 * browser it would write every screen's parameters into the address.
 */
export function useFollowLinks() {
  const { close: closeSheet } = useBottomSheetContext();
  useEffect(() => followLinks((url) => openLink(url, closeSheet)), [closeSheet]);
}

function openLink(url: string, closeSheet: () => void) {
  const state = readLink(url);
  if (!state || !navigationRef.isReady()) return;
  const openRoutes = navigationRef.getRootState()?.routes.map(({ name }) => name) ?? [];
  // That screen knows whether the payment is its own.
  if (isPaymentReturn(url) && openRoutes.includes('Root_PurchaseConfirmationScreen')) return;
  const hasTabs = openRoutes[0] === 'Root_TabNavigatorStack';
  // Above a new traveller's login the tabs could be closed again, and its "Close" would lead nowhere.
  const action = hasTabs ? getActionFromState(state, linkConfig) : CommonActions.reset(state);
  if (!action) return;
  closeSheet();
  navigationRef.dispatch(action);
}
