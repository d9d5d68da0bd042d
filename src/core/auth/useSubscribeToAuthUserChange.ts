import { useEffect } from 'react';
import { logToBugsnag, notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useResubscribeToggle } from '@/core/utils/useResubscribeToggle';
import { onAuthStateChanged, signInFirstUser } from '@/platform/firebase/auth';
import type { AuthDispatch } from './authReducer';

/**
 * Follows who uses the app, and signs in an anonymous user when there is none. Each new subscription asks again,
 * since the last request may never be answered.
 */
export function useSubscribeToAuthUserChange(dispatch: AuthDispatch) {
  const { resubscribeToggle, resubscribe } = useResubscribeToggle();

  useEffect(() => {
    let isSigningIn = false;
    logToBugsnag('Subscribing to auth user changes');
    return onAuthStateChanged((user) => {
      if (user) {
        dispatch({ type: 'SET_USER', user });
      } else if (!isSigningIn) {
        isSigningIn = true;
        logToBugsnag('Signing-in anonymously');
        signInFirstUser().catch((error) => {
          isSigningIn = false;
          notifyBugsnag(error);
        });
      }
    });
  }, [resubscribeToggle, dispatch]);

  return { resubscribe };
}
