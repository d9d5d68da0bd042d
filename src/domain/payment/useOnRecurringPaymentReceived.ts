import { useEffect, useEffectEvent } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { followDocuments } from '@/platform/firebase/documents';

interface AwaitedCard {
  recurringPaymentId: number | undefined;
  callback: () => void;
}

/** Calls back at every change of the stored cards that leaves the awaited one among them. */
export function useOnRecurringPaymentReceived({ recurringPaymentId, callback }: AwaitedCard) {
  const { userId } = useAuthContext();
  const onReceived = useEffectEvent(callback);

  useEffect(() => {
    if (!userId || !recurringPaymentId) return;
    return followDocuments(`customers/${userId}/recurringPayments`, {
      onChange: ({ documents }) => {
        if (documents.some(({ data }) => data.id === recurringPaymentId)) onReceived();
      },
      onError: (error) => notifyBugsnag(error, { tab: 'payment', metadata: { userId } }),
    });
  }, [userId, recurringPaymentId]);
}
