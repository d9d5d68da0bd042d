import { useQueryClient } from '@tanstack/react-query';
import { useLayoutEffect } from 'react';
import type { AuthState } from './authReducer';

/**
 * Nothing that was fetched for one user is ever shown to the next. When the first one comes late, open screens still wait
 * for what they have asked for.
 */
export function useClearQueriesOnUserChange({ user }: AuthState) {
  const queryClient = useQueryClient();
  const userId = user?.uid;

  useLayoutEffect(() => (userId ? () => queryClient.clear() : undefined), [queryClient, userId]);
}
