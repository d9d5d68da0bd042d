import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { type PhoneConfirmation, signInWithPhoneNumber } from '@/platform/firebase/auth';
import type { AuthDispatch } from './authReducer';
import type { PhoneSignInError } from './PhoneSignInError';
import { getLoginSignal } from './smsSignIn';

const errorsByCode: Record<string, PhoneSignInError> = {
  'auth/invalid-phone-number': 'invalid_phone',
  'auth/invalid-verification-code': 'invalid_code',
  'auth/code-expired': 'session_expired',
  'auth/session-expired': 'session_expired',
};

/** Has Firebase itself send a code. Resolves to nothing once it is on its way. */
export async function legacyAuthSignInWithPhoneNumber(
  phoneNumber: string,
  forceResend = false,
  dispatch: AuthDispatch,
): Promise<PhoneSignInError | undefined> {
  try {
    const confirmationHandler = await signInWithPhoneNumber(phoneNumber, forceResend, getLoginSignal());
    return void dispatch({ type: 'LEGACY_SIGN_IN_INITIATED', confirmationHandler });
  } catch (failure) {
    return toPhoneSignInError(failure);
  }
}

/** Resolves to nothing once the traveller is logged in. */
export async function legacyAuthConfirmCode(
  confirmationHandler: PhoneConfirmation | undefined,
  code: string,
): Promise<PhoneSignInError | undefined> {
  if (!confirmationHandler) return 'session_expired';
  const signal = getLoginSignal();
  try {
    await confirmationHandler.confirm(code);
    return undefined;
  } catch (failure) {
    return signal.aborted ? 'unknown_error' : toPhoneSignInError(failure);
  }
}

/** Whether it is Firebase's own. */
const isAuthError = (error: unknown): error is { code: string } =>
  typeof error === 'object' && error !== null && 'code' in error;

function toPhoneSignInError(failure: unknown): PhoneSignInError {
  const knownError = isAuthError(failure) ? errorsByCode[failure.code] : undefined;
  if (!knownError) notifyBugsnag(failure);
  return knownError ?? 'unknown_error';
}
