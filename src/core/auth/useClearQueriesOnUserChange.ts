import { useQueryClient } from '@tanstack/react-query';
import { useLayoutEffect, useRef } from 'react';
import type { AuthState } from './authReducer';

/**
 * Nothing that was fetched for one user is ever shown to the next. Open screens still wait for what they have asked for
 * when the first user comes late, or when the same one is asked for again.
 */
export function useClearQueriesOnUserChange({ user }: AuthState) {
  const queryClient = useQueryClient();
  const userId = user?.uid;
  const lastUserId = useRef(userId);

  useLayoutEffect(() => {
    if (!userId) return;
    if (lastUserId.current && lastUserId.current !== userId) queryClient.clear();
    lastUserId.current = userId;
  }, [queryClient, userId]);
}
