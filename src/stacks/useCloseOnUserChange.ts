import { useEffect, useRef } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { closeAlerts } from '@/platform/alert';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';

/** What one traveller has opened is not for the next, who may have logged in in another window. */
export function useCloseOnUserChange() {
  const { userId } = useAuthContext();
  const { close: closeSheet } = useBottomSheetContext();
  const lastUserId = useRef(userId);
  useEffect(() => {
    // For a moment nobody may be known.
    if (!userId) return;
    const isAnother = lastUserId.current !== undefined && userId !== lastUserId.current;
    lastUserId.current = userId;
    if (!isAnother) return;
    closeSheet();
    closeAlerts();
  }, [userId, closeSheet]);
}
