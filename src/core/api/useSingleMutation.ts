import { type UseMutationOptions, useMutation, useQueryClient } from '@tanstack/react-query';
import { useId } from 'react';

/**
 * Runs once at a time: with a `mutationKey` in the whole app, else in its component. On a busy page `isPending` is drawn
 * too late to stop a double press.
 */
export function useSingleMutation<Data, Variables = void>(
  options: UseMutationOptions<Data, Error, Variables>,
) {
  const queryClient = useQueryClient();
  const ownKey = [useId()];
  const { mutationKey = ownKey } = options;
  const mutation = useMutation({ ...options, mutationKey });
  const mutate: typeof mutation.mutate = (...request) => {
    if (queryClient.isMutating({ mutationKey }) === 0) mutation.mutate(...request);
  };
  return { ...mutation, mutate };
}
