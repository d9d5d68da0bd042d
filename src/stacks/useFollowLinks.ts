import { CommonActions, getActionFromState } from '@react-navigation/native';
import { useEffect } from 'react';
import { navigationRef } from '@/core/navigation/openRoute';
import { followLinks, takeLaunchingLink } from '@/platform/linkBus';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { isPaymentReturn, linkConfig, readLink } from './readLink';

/**
 * Goes where the links lead that reach the running app. The container could do it by itself on the phone, but in the
 * browser it would write every screen's parameters into the address.
 */
export function useFollowLinks() {
  const { close: closeSheet } = useBottomSheetContext();
  useEffect(() => followLinks((url) => openLink(url, closeSheet)), [closeSheet]);
  // The link that started the app waits for a new traveller's first steps.
  useEffect(
    () =>
      navigationRef.addListener('state', () => {
        const [first, ...others] = listOpenRoutes();
        if (first !== 'Root_TabNavigatorStack' || others.length > 0) return;
        const link = takeLaunchingLink();
        if (link) openLink(link, closeSheet);
      }),
    [closeSheet],
  );
}

const listOpenRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name) ?? [];

function openLink(url: string, closeSheet: () => void) {
  const state = readLink(url);
  if (!state || !navigationRef.isReady()) return;
  const openRoutes = listOpenRoutes();
  // That screen knows whether the payment is its own.
  if (isPaymentReturn(url) && openRoutes.includes('Root_PurchaseConfirmationScreen')) return;
  const hasTabs = openRoutes[0] === 'Root_TabNavigatorStack';
  // Above a new traveller's login the tabs could be closed again, and its "Close" would lead nowhere.
  const action = hasTabs ? getActionFromState(state, linkConfig) : CommonActions.reset(state);
  if (!action) return;
  // A link that comes during a new traveller's first steps stands in for the one that started the app.
  takeLaunchingLink();
  closeSheet();
  navigationRef.dispatch(action);
}
