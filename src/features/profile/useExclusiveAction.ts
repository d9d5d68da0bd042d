import { useIsMutating } from '@tanstack/react-query';
import { useSingleMutation } from '@/core/api/useSingleMutation';

/** Runs an action that must not run twice at a time, also when its screen is left and opened again meanwhile. */
export function useExclusiveAction(name: string, action: () => Promise<void>) {
  const mutationKey = [name];
  const { mutate } = useSingleMutation({ mutationKey, mutationFn: action });
  const isRunning = useIsMutating({ mutationKey }) > 0;
  return { run: () => mutate(), isRunning };
}
