import { useQuery } from '@tanstack/react-query';
import { useAuthContext } from '@/core/auth/AuthContext';
import { ONE_HOUR_MS } from '@/core/utils/timeConstants';
import { listRecurringPayments } from './recurringPaymentsApi';

export const LIST_RECURRING_PAYMENTS_QUERY_KEY = 'getListRecurringPayments';

/** The customer's stored cards. Only those who have logged in by phone can have any. */
export function useListRecurringPaymentsQuery() {
  const { abtCustomerId, authenticationType } = useAuthContext();
  return useQuery({
    queryKey: [LIST_RECURRING_PAYMENTS_QUERY_KEY, abtCustomerId, authenticationType],
    queryFn: async () => (authenticationType === 'phone' ? listRecurringPayments() : []),
    gcTime: ONE_HOUR_MS,
  });
}
