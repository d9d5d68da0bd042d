import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';

/** Runs an action that must not run twice at a time, also when its screen is left and opened again meanwhile. */
export function useExclusiveAction(name: string, action: () => Promise<void>) {
  const queryClient = useQueryClient();
  const mutationKey = [name];
  const { mutate } = useMutation({ mutationKey, mutationFn: action });
  const isRunning = useIsMutating({ mutationKey }) > 0;

  const run = () => {
    if (queryClient.isMutating({ mutationKey }) === 0) mutate();
  };
  return { run, isRunning };
}
