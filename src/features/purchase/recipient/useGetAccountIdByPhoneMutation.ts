import { useMutation } from '@tanstack/react-query';
import { getCustomerAccountId } from '@/core/api/profile';

/** Resolves to nothing when no customer has the number. */
export const useGetAccountIdByPhoneMutation = () =>
  useMutation({ mutationKey: ['getAccountIdByPhone'], mutationFn: getCustomerAccountId });
