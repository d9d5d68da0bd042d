import { type UseMutationOptions, useMutation, useQueryClient } from '@tanstack/react-query';
import { useId } from 'react';

/** Runs once at a time. On a busy page `isPending` is drawn too late to stop a double press. */
export function useSingleMutation<Data, Variables = void>(
  options: UseMutationOptions<Data, Error, Variables>,
) {
  const queryClient = useQueryClient();
  const mutationKey = [...(options.mutationKey ?? []), useId()];
  const mutation = useMutation({ ...options, mutationKey });
  const mutate: typeof mutation.mutate = (...request) => {
    if (queryClient.isMutating({ mutationKey }) === 0) mutation.mutate(...request);
  };
  return { ...mutation, mutate };
}
