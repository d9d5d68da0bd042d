import { useMutation } from '@tanstack/react-query';
import { getCustomerAccountId } from '@/domain/profile/profileApi';

/** Resolves to nothing when no customer has the number. */
export const useGetAccountIdByPhoneMutation = () =>
  useMutation({ mutationKey: ['getAccountIdByPhone'], mutationFn: getCustomerAccountId });
