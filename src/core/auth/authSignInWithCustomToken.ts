import { signInWithCustomToken } from '@/platform/firebase/auth';

/** Logs in the traveller for whom the operator has issued the token. */
export const authSignInWithCustomToken = (token: string): Promise<'unknown_error' | undefined> =>
  signInWithCustomToken(token).then(
    () => undefined,
    () => 'unknown_error',
  );
