import { useQueryClient } from '@tanstack/react-query';
import { useLayoutEffect } from 'react';
import type { AuthState } from './authReducer';

/** Nothing that was fetched for one user is ever shown to the next. */
export function useClearQueriesOnUserChange({ user }: AuthState) {
  const queryClient = useQueryClient();
  const userId = user?.uid;

  useLayoutEffect(() => queryClient.clear(), [queryClient, userId]);
}
