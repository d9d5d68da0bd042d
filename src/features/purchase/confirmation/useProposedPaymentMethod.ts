import { useEffect, useState } from 'react';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import type { SavedPaymentMethod } from '@/domain/payment/types';
import { usePreviousPaymentMethods } from '@/domain/payment/usePreviousPaymentMethods';

/** How long the traveller waits for it once there is a price. */
const PATIENCE_MS = 2 * ONE_SECOND_MS;

/**
 * What the traveller paid with last. It is decided once: a late answer must not put a button that charges a card under
 * the finger that is about to choose.
 */
export function useProposedPaymentMethod(isPriced: boolean) {
  const { previousPaymentMethod, isLoading } = usePreviousPaymentMethods();
  const [proposal, setProposal] = useState<{ method?: SavedPaymentMethod }>();
  if (!proposal && !isLoading) setProposal({ method: previousPaymentMethod });

  useEffect(() => {
    if (!isPriced || proposal) return;
    const timer = setTimeout(() => setProposal({}), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isPriced, proposal]);

  return { proposedMethod: proposal?.method, isDecided: !!proposal };
}
