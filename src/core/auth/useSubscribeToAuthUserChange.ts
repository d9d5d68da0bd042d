import { useEffect } from 'react';
import { logToBugsnag, notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useResubscribeToggle } from '@/core/utils/useResubscribeToggle';
import { onAuthStateChanged, signInFirstUser } from '@/platform/firebase/auth';
import type { AuthDispatch } from './authReducer';

/** Takes every new user, and sees to it that there is one. Each subscription asks anew: the last one may hang. */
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
