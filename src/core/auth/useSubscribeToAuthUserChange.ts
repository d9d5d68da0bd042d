import { useEffect } from 'react';
import { logToBugsnag, notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useResubscribeToggle } from '@/core/utils/useResubscribeToggle';
import { onAuthStateChanged, signInAnonymously } from '@/platform/firebase/auth';
import type { AuthDispatch } from './authReducer';

let runningSignIn: Promise<void> | undefined;

/** Two anonymous users at once would leave tickets with the one that is lost. */
function signInAnonymouslyOnce() {
  runningSignIn ??= signInAnonymously().finally(() => {
    runningSignIn = undefined;
  });
  return runningSignIn;
}

/** Takes every new user, and sees to it that there is one. */
export function useSubscribeToAuthUserChange(dispatch: AuthDispatch) {
  const { resubscribeToggle, resubscribe } = useResubscribeToggle();

  useEffect(() => {
    let hasSignedIn = false;
    logToBugsnag('Subscribing to auth user changes');
    return onAuthStateChanged((user) => {
      if (user) {
        dispatch({ type: 'SET_USER', user });
      } else if (!hasSignedIn) {
        logToBugsnag('Signing-in anonymously');
        signInAnonymouslyOnce().then(() => {
          hasSignedIn = true;
        }, notifyBugsnag);
      }
    });
  }, [resubscribeToggle, dispatch]);

  return { resubscribe };
}
