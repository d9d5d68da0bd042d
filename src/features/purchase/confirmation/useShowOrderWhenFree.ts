import { useEffect, useEffectEvent } from 'react';
import { navigationRef } from '@/core/navigation/openRoute';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useAppStateStatus } from '@/core/utils/useAppStateStatus';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import type { OrderUnderWay } from './orderUnderWay';
import { useShowOrder } from './useShowOrder';

/** Time for the map to open the sheet of a ride that still runs, once the traveller is back there. */
const RETURN_MS = ONE_SECOND_MS;

/**
 * Leads to the tickets from the tabs or from a purchase. Whoever shows a ticket to an inspector, rides or ends a ride is
 * led there when they are done, and of several windows only the one that they look at.
 */
export function useShowOrderWhenFree(order: OrderUnderWay | undefined, onShow: () => void) {
  const showOrder = useShowOrder();
  const { isOpen: isSheetOpen } = useBottomSheetContext();
  const isLookedAt = useAppStateStatus() === 'active';
  const isWaiting = !!order && isLookedAt && !isSheetOpen();

  const show = useEffectEvent(() => {
    onShow();
    if (order) showOrder(order);
  });
  useEffect(() => {
    if (!isWaiting) return;
    let timer: ReturnType<typeof setTimeout>;
    const showIfFree = () => isInTabsOrPurchase() && show();
    const stopFollowing = navigationRef.addListener('state', () => {
      clearTimeout(timer);
      timer = setTimeout(showIfFree, RETURN_MS);
    });
    showIfFree();
    return () => {
      clearTimeout(timer);
      stopFollowing();
    };
  }, [isWaiting]);
}

function isInTabsOrPurchase() {
  const [tabs, ...above] = (navigationRef.isReady() && navigationRef.getRootState()?.routes) || [];
  return (
    tabs?.name === 'Root_TabNavigatorStack' &&
    above.every(({ name }) => /^Root_(Purchase|ChooseTicketRecipient)/.test(name))
  );
}
