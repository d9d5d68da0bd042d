import { CancelledError, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { errorToMetadata, logToBugsnag, notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import type { AuthUser } from '@/platform/firebase/auth';
import type { AuthDispatch, AuthState } from './authReducer';

const QUERY_KEY = ['FETCH_ID_TOKEN'];
const RETRY_DELAY_STEP_MS = 2000;

/** A new user's token lacks the customer number until the operator has created the account: asks until it is there. */
export function useFetchIdTokenWithCustomClaims({ user, authStatus }: AuthState, dispatch: AuthDispatch) {
  const queryClient = useQueryClient();
  const { fetch_id_token_retry_count: retryCount } = useRemoteConfigContext();
  const isWanted = authStatus === 'fetching-id-token';

  useEffect(() => {
    if (!user || !isWanted) return;
    let isCurrent = true;

    const fetchIdToken = async () => {
      try {
        const idTokenResult = await queryClient.fetchQuery({
          queryKey: QUERY_KEY,
          queryFn: createIdTokenFetch(user),
          retry: retryCount,
          retryDelay: (retriesMade) => (retriesMade + 1) * RETRY_DELAY_STEP_MS,
        });
        if (isCurrent) dispatch({ type: 'SET_ID_TOKEN', idTokenResult });
      } catch (error) {
        if (!isCurrent || error instanceof CancelledError) return;
        const retriesMade = (queryClient.getQueryState(QUERY_KEY)?.fetchFailureCount ?? 1) - 1;
        notifyBugsnag(`No id token with custom claims received after ${retriesMade} retries`, {
          errorGroupHash: 'AuthError',
          metadata: errorToMetadata(error),
        });
        dispatch({ type: 'SET_FETCH_ID_TOKEN_TIMEOUT' });
      }
    };
    void fetchIdToken();
    return () => {
      isCurrent = false;
      // The next one must not wait for this one, which may hang.
      queryClient.removeQueries({ queryKey: QUERY_KEY });
    };
  }, [user, isWanted, retryCount, queryClient, dispatch]);
}

function createIdTokenFetch(user: AuthUser) {
  let forceRefresh = false;

  return async () => {
    logToBugsnag(`Fetching id token with force refresh ${forceRefresh ? 'on' : 'off'}`);
    const idTokenResult = await user.getIdTokenResult(forceRefresh).catch((error) => {
      logToBugsnag('Error when fetching id token', errorToMetadata(error));
      throw error;
    });
    if (!idTokenResult.claims.customer_number) {
      const message = 'Fetched id token, but custom claims are missing';
      logToBugsnag(message);
      // The phone keeps the token, and would give the same one again.
      forceRefresh = true;
      throw new Error(message);
    }
    return idTokenResult;
  };
}
