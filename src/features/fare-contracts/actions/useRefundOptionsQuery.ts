import { useQuery } from '@tanstack/react-query';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { getRefundOptions } from '@/domain/ticketing/ticketingApi';
import type { FareContractState } from '@/domain/ticketing/types';

export const REFUND_OPTIONS_QUERY_KEY = 'getRefundOptions';

/** Whether an order can be undone. Asks again when the ticket's state changes. */
export function useRefundOptionsQuery(orderId: string, state: FareContractState) {
  const { isRefundsEnabled } = useFeatureTogglesContext();
  return useQuery({
    queryKey: [REFUND_OPTIONS_QUERY_KEY, orderId, state],
    queryFn: () => getRefundOptions(orderId),
    enabled: isRefundsEnabled && !!orderId,
  });
}
