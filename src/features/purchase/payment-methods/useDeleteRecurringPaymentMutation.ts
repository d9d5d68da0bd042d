import { useMutation, useQueryClient } from '@tanstack/react-query';
import { deleteRecurringPayment } from '@/domain/payment/recurringPaymentsApi';
import { LIST_RECURRING_PAYMENTS_QUERY_KEY } from '@/domain/payment/useListRecurringPaymentsQuery';

export function useDeleteRecurringPaymentMutation() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: deleteRecurringPayment,
    onSuccess: () => queryClient.invalidateQueries({ queryKey: [LIST_RECURRING_PAYMENTS_QUERY_KEY] }),
  });
}
