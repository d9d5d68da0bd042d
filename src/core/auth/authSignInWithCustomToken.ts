import { signInWithCustomToken } from '@/platform/firebase/auth';

/** Logs in the traveller for whom the operator has issued the token, unless somebody did so after them. */
export const authSignInWithCustomToken = (
  token: string,
  { place, signal }: { place?: number; signal?: AbortSignal } = {},
): Promise<'unknown_error' | undefined> =>
  signInWithCustomToken(token, place, signal).then(
    () => undefined,
    () => 'unknown_error',
  );
