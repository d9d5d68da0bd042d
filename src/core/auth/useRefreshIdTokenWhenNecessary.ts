import { errorToMetadata, logToBugsnag } from '@/core/error-reporting/errorReporting';
import { useAppStateStatus } from '@/core/utils/useAppStateStatus';
import { useInterval } from '@/core/utils/useInterval';
import type { IdTokenResult } from '@/platform/firebase/auth';
import type { AuthDispatch, AuthState } from './authReducer';

const CHECK_INTERVAL_MS = 30_000;
const MINIMUM_SECONDS_LEFT = 300;

/** Negative once the token has expired. */
export const secondsToTokenExpiry = ({ expirationTime }: Pick<IdTokenResult, 'expirationTime'>) =>
  Math.floor((Date.parse(expirationTime) - Date.now()) / 1000);

/** Renews the token shortly before it expires, and at once when the app comes back with an old one. */
export function useRefreshIdTokenWhenNecessary(
  { user, idTokenResult, authStatus }: AuthState,
  dispatch: AuthDispatch,
) {
  const isActive = useAppStateStatus() === 'active';

  useInterval(
    async () => {
      if (!user || !idTokenResult || secondsToTokenExpiry(idTokenResult) >= MINIMUM_SECONDS_LEFT) return;
      try {
        dispatch({ type: 'SET_ID_TOKEN', idTokenResult: await user.getIdTokenResult(true) });
      } catch (error) {
        logToBugsnag('Error when refreshing id token', errorToMetadata(error));
      }
    },
    // The token is left out: on a phone whose clock is an hour fast, each new one would be renewed at once.
    [user],
    CHECK_INTERVAL_MS,
    !isActive || authStatus !== 'authenticated',
    true,
  );
}
