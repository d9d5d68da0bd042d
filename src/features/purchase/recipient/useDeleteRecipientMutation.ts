/*
 * Deletes a saved recipient through the profile API and then takes the account out of the cached
 * list, with no new fetch. The ids of running deletions are kept beside the mutation, because its
 * own state follows just the latest call.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { type OnBehalfOfAccount, deleteOnBehalfOfAccount } from '@/domain/profile/profileApi';
import { FETCH_ON_BEHALF_OF_ACCOUNTS_QUERY_KEY } from '@/domain/profile/useFetchOnBehalfOfAccountsQuery';

/** Several recipients can be on their way out at a time. */
export function useDeleteRecipientMutation(onDeleted: () => void) {
  const queryClient = useQueryClient();
  const { userId } = useAuthContext();
  const [activeDeletions, setActiveDeletions] = useState<string[]>([]);
  const mutation = useMutation({
    mutationFn: deleteOnBehalfOfAccount,
    // The updater form builds on the newest list, so deletions that overlap don't overwrite each
    // other's ids.
    onMutate: (accountId) => setActiveDeletions((ids) => [...ids, accountId]),
    onSuccess: (_, accountId) => {
      // With nothing cached the updater returns undefined, and the cache is left as it was.
      queryClient.setQueryData<OnBehalfOfAccount[]>(
        [FETCH_ON_BEHALF_OF_ACCOUNTS_QUERY_KEY, userId],
        (accounts) => accounts?.filter(({ sentToAccountId }) => sentToAccountId !== accountId),
      );
      onDeleted();
    },
    // Runs after success and failure alike, so a failed deletion doesn't leave its id behind.
    onSettled: (_data, _error, accountId) =>
      setActiveDeletions((ids) => ids.filter((id) => id !== accountId)),
  });
  return { deleteRecipient: mutation.mutate, hasFailed: mutation.isError, activeDeletions };
}
