import { useMutation, useQueryClient } from '@tanstack/react-query';
import { isAxiosError } from 'axios';
import { updateProfile } from '@/domain/profile/profileApi';
import { getProfileQueryKey } from '@/domain/profile/useProfileQuery';

/** Done once the changed details have been fetched again. */
export function useProfileUpdateMutation() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationKey: ['patchProfile'],
    mutationFn: updateProfile,
    onSuccess: () => queryClient.invalidateQueries({ queryKey: [getProfileQueryKey] }),
  });
}

/** Whether an update failed because another customer has the e-mail address. */
export const isEmailTaken = (error: Error | null) => isAxiosError(error) && error.status === 602;
