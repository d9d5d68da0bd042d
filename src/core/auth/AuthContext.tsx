import { type PropsWithChildren, createContext, useContext, useRef } from 'react';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { useLocaleContext } from '@/core/translations/LocaleContext';
import { useReducerWithSideEffects } from '@/core/utils/useReducerWithSideEffects';
import { type AuthUser, type IdTokenResult, signInAnonymously } from '@/platform/firebase/auth';
import { type AuthDispatch, type AuthStatus, authReducer, initialAuthState } from './authReducer';
import { authSignInWithCustomToken } from './authSignInWithCustomToken';
import { legacyAuthConfirmCode, legacyAuthSignInWithPhoneNumber } from './legacySmsSignIn';
import { type AuthenticationType, mapAuthenticationType } from './mapAuthenticationType';
import type { PhoneSignInError } from './PhoneSignInError';
import { authConfirmCode, authSignInWithPhoneNumber } from './smsSignIn';
import { useAskForIdTokenAgain } from './useAskForIdTokenAgain';
import { useClearQueriesOnUserChange } from './useClearQueriesOnUserChange';
import { useFetchIdTokenWithCustomClaims } from './useFetchIdTokenWithCustomClaims';
import { useRefreshIdTokenWhenNecessary } from './useRefreshIdTokenWhenNecessary';
import { useSubscribeToAuthUserChange } from './useSubscribeToAuthUserChange';
import { useUpdateAuthLanguageOnChange } from './useUpdateAuthLanguageOnChange';
import { useUpdateIntercomOnUserChange } from './useUpdateIntercomOnUserChange';

export type { PhoneSignInError } from './PhoneSignInError';
export type { AuthStatus } from './authReducer';
export type { AuthenticationType } from './mapAuthenticationType';

export type AuthContextState = {
  authStatus: AuthStatus;
  userId?: string;
  phoneNumber?: string;
  customerNumber?: number;
  /** The customer's account id in account-based ticketing. */
  abtCustomerId?: string;
  authenticationType: AuthenticationType;
  /** Starts all over, with whoever uses the app now. */
  retryAuth: () => void;

  /** Sends a code. As the other sign-ins, resolves to nothing when it went well, else to what went wrong. */
  signInWithPhoneNumber: (
    phoneNumber: string,
    forceResend?: boolean,
  ) => Promise<PhoneSignInError | undefined>;
  confirmCode: (code: string) => Promise<PhoneSignInError | undefined>;
  /** The signal is for a traveller who leaves. */
  signInWithCustomToken: (
    token: string,
    options: { signal?: AbortSignal },
  ) => Promise<PhoneSignInError | undefined>;
  /** A new anonymous user takes the place of the logged-in one. Rejects when that fails. */
  signOut: () => Promise<void>;

  debug: { user?: AuthUser; idTokenResult?: IdTokenResult };
};

export const AuthContext = createContext<AuthContextState | undefined>(undefined);

export function AuthContextProvider({ children }: PropsWithChildren) {
  const [state, dispatch] = useReducerWithSideEffects(authReducer, initialAuthState);
  const { user, idTokenResult, phoneNumberToBeVerified, confirmationHandler } = state;
  const { isBackendSmsAuthEnabled } = useFeatureTogglesContext();
  const { language } = useLocaleContext();

  const { resubscribe } = useSubscribeToAuthUserChange(dispatch);
  // Before the id token is fetched: that fetch would be thrown away with the rest.
  useClearQueriesOnUserChange(state);
  useFetchIdTokenWithCustomClaims(state, dispatch);
  useAskForIdTokenAgain(state, dispatch);
  useRefreshIdTokenWhenNecessary(state, dispatch);
  useUpdateAuthLanguageOnChange();
  useUpdateIntercomOnUserChange(state);

  const latestSignIn = useRef<object>(undefined);
  const contextState: AuthContextState = {
    authStatus: state.authStatus,
    userId: user?.uid,
    phoneNumber: user?.phoneNumber || undefined,
    customerNumber: idTokenResult?.claims.customer_number as number | undefined,
    abtCustomerId: idTokenResult?.claims.abt_id as string | undefined,
    authenticationType: mapAuthenticationType(user),
    retryAuth: () => {
      dispatch({ type: 'RESET_AUTH_STATUS' });
      resubscribe();
    },

    signInWithPhoneNumber: (phoneNumber, forceResend) => {
      const request = {};
      latestSignIn.current = request;
      // A late answer for another number must not decide which one the code is checked for.
      const dispatchLatest: AuthDispatch = (action) => {
        if (latestSignIn.current === request) dispatch(action);
      };
      return isBackendSmsAuthEnabled
        ? authSignInWithPhoneNumber(phoneNumber, language, dispatchLatest)
        : legacyAuthSignInWithPhoneNumber(phoneNumber, forceResend, dispatchLatest);
    },
    confirmCode: (code) =>
      isBackendSmsAuthEnabled
        ? authConfirmCode(code, phoneNumberToBeVerified)
        : legacyAuthConfirmCode(confirmationHandler, code),
    signInWithCustomToken: authSignInWithCustomToken,
    signOut: signInAnonymously,

    debug: { user, idTokenResult },
  };
  return <AuthContext value={contextState}>{children}</AuthContext>;
}

export function useAuthContext() {
  const state = useContext(AuthContext);
  if (!state) throw new Error('useAuthState must be used within a AuthContextProvider');
  return state;
}
