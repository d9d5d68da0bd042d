import { useEffect, useEffectEvent } from 'react';
import { followLinks } from '@/platform/linkBus';

/** Where the page or app in which the traveller pays leads back to. */
export const PURCHASE_CALLBACK_URL = 'orv://purchase-callback';

export function usePurchaseCallbackListener(callback: () => void) {
  const onReturn = useEffectEvent(callback);
  useEffect(
    () =>
      followLinks((url) => {
        if (url.includes('purchase-callback')) onReturn();
      }),
    [],
  );
}
