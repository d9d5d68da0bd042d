import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useAppStateStatus } from '@/core/utils/useAppStateStatus';
import { useInterval } from '@/core/utils/useInterval';
import type { AuthDispatch, AuthState } from './authReducer';

const PERIOD_MS = 5 * ONE_SECOND_MS;

/** Goes on after the fetch of the token has given up: nobody tells the app when there is a network again. */
export function useAskForIdTokenAgain({ user, authStatus }: AuthState, dispatch: AuthDispatch) {
  const isActive = useAppStateStatus() === 'active';

  useInterval(
    async () => {
      const idTokenResult = await user?.getIdTokenResult(true).catch(() => undefined);
      if (idTokenResult?.claims.customer_number) dispatch({ type: 'SET_ID_TOKEN', idTokenResult });
    },
    [user],
    PERIOD_MS,
    !isActive || authStatus !== 'fetch-id-token-timeout',
  );
}
