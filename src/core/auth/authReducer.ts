import isEqual from 'fast-deep-equal';
import { logToBugsnag } from '@/core/error-reporting/errorReporting';
import type { ReducerOutcome } from '@/core/utils/useReducerWithSideEffects';
import type { AuthUser, IdTokenResult, PhoneConfirmation } from '@/platform/firebase/auth';
import { setCurrentIdToken, setCurrentUserId } from './currentUser';
import { mapAuthenticationType } from './mapAuthenticationType';

/**
 * - `fetching-id-token`: the user is known, but not yet the token with which the operator knows the customer.
 * - `fetch-id-token-timeout`: that token did not come. The app asks for it from time to time.
 */
export type AuthStatus = 'loading' | 'fetching-id-token' | 'authenticated' | 'fetch-id-token-timeout';

export type AuthState = {
  authStatus: AuthStatus;
  user?: AuthUser;
  idTokenResult?: IdTokenResult;
  /** Where the operator has sent a code. */
  phoneNumberToBeVerified?: string;
  /** Takes the code that Firebase has sent. */
  confirmationHandler?: PhoneConfirmation;
};

export type AuthAction =
  | { type: 'SET_USER'; user: AuthUser }
  | { type: 'SET_ID_TOKEN'; idTokenResult: IdTokenResult }
  | { type: 'SET_FETCH_ID_TOKEN_TIMEOUT' }
  | { type: 'RESET_AUTH_STATUS' }
  | { type: 'SIGN_IN_INITIATED'; phoneNumber: string }
  | { type: 'LEGACY_SIGN_IN_INITIATED'; confirmationHandler: PhoneConfirmation };

export type AuthDispatch = (action: AuthAction) => void;

export const initialAuthState: AuthState = { authStatus: 'loading' };

export function authReducer(state: AuthState, action: AuthAction): ReducerOutcome<AuthState, AuthAction> {
  switch (action.type) {
    case 'SET_USER': {
      const { user } = action;
      if (isSameUser(state.user, user)) return {};
      return {
        state: { authStatus: 'fetching-id-token', user },
        effect: () => {
          setCurrentUserId(user.uid);
          logToBugsnag('Auth user change', { userId: user.uid, authType: mapAuthenticationType(user) });
        },
      };
    }
    case 'SET_ID_TOKEN': {
      const { token, claims } = action.idTokenResult;
      const userId = state.user?.uid;
      if (!userId || claims.sub !== userId) {
        const facts = { tokenSub: claims.sub, userId };
        return {
          effect: () => logToBugsnag('The fetched id token is not for the logged in user', facts),
        };
      }
      return {
        state: { ...state, idTokenResult: action.idTokenResult, authStatus: 'authenticated' },
        effect: () => {
          setCurrentIdToken(token);
          logToBugsnag('Retrieved id token', {
            customerNumber: claims.customer_number,
            authStatus: claims.customer_number ? 'authenticated' : 'creating-account',
          });
        },
      };
    }
    case 'SET_FETCH_ID_TOKEN_TIMEOUT':
      return {
        state: { ...state, authStatus: 'fetch-id-token-timeout' },
        effect: () => logToBugsnag('Fetch id token with custom claims timeout'),
      };
    case 'RESET_AUTH_STATUS':
      return { state: initialAuthState, effect: () => logToBugsnag('Auth status reset') };
    case 'SIGN_IN_INITIATED':
      return { state: { ...state, phoneNumberToBeVerified: action.phoneNumber } };
    case 'LEGACY_SIGN_IN_INITIATED':
      return { state: { ...state, confirmationHandler: action.confirmationHandler } };
  }
}

const isSameUser = (held: AuthUser | undefined, user: AuthUser) =>
  held === user || (held?.uid === user.uid && isEqual(held.toJSON(), user.toJSON()));
