import { getHttpErrorMetadata } from '@/core/api/httpErrors';
import { errorToMetadata, notifyBugsnag } from '@/core/error-reporting/errorReporting';
import type { Language } from '@/core/translations/commons';
import { takePlaceForSignIn } from '@/platform/firebase/auth';
import { authenticateWithSms, verifySms } from './authApi';
import type { AuthDispatch } from './authReducer';
import { authSignInWithCustomToken } from './authSignInWithCustomToken';
import type { PhoneSignInError } from './PhoneSignInError';

/** Has the operator send a code. Resolves to nothing once it is on its way. */
export async function authSignInWithPhoneNumber(
  phoneNumber: string,
  language: Language,
  dispatch: AuthDispatch,
): Promise<PhoneSignInError | undefined> {
  try {
    await authenticateWithSms(phoneNumber, language);
  } catch (failure) {
    const facts = getHttpErrorMetadata(failure);
    if (isRejection(facts, 'BAD_REQUEST')) return 'invalid_phone';
    if (facts.responseStatus === 429) return 'too_many_attempts';
    notifyBugsnag(facts);
    return 'unknown_error';
  }
  return void dispatch({ type: 'SIGN_IN_INITIATED', phoneNumber });
}

let visit = new AbortController();

/** Aborts when the traveller leaves the login. */
export const getLoginSignal = () => visit.signal;

/** Keeps a traveller who leaves the login from being logged in later. Once Firebase has been asked, it is too late. */
export function endCodeCheck() {
  visit.abort();
  visit = new AbortController();
}

/** Resolves to nothing once the traveller is logged in. */
export async function authConfirmCode(
  code: string,
  phoneNumber: string | undefined,
): Promise<PhoneSignInError | undefined> {
  if (!phoneNumber) return 'unknown_error';
  // The check may take so long that the traveller has logged in with another number.
  const place = takePlaceForSignIn();
  const signal = getLoginSignal();
  let customToken: string;
  try {
    customToken = await verifySms(phoneNumber, code, signal);
  } catch (failure) {
    if (signal.aborted) return 'unknown_error';
    const facts = getHttpErrorMetadata(failure);
    if (isRejection(facts, 'INVALID_CODE')) return 'invalid_code';
    if (isRejection(facts, 'NOT_FOUND')) return 'session_expired';
    if (facts.responseStatus === 429) return 'too_many_attempts';
    notifyBugsnag('Unexpected response on login OTP attempt', {
      errorGroupHash: 'LoginConfirmCode',
      metadata: {
        status: facts.responseStatus,
        responseData: facts.responseData,
        // The failure itself holds the code and the phone number.
        error: errorToMetadata(failure),
      },
    });
    return 'unknown_error';
  }
  return authSignInWithCustomToken(customToken, { place, signal });
}

const isRejection = (
  { responseStatus, responseData }: ReturnType<typeof getHttpErrorMetadata>,
  errorCode: string,
) => responseStatus === 400 && JSON.parse(responseData).error_code === errorCode;
