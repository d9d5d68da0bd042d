/*
 * Logs in as the app does: ask for a code, trade it for a custom token, then trade that for the
 * `idToken` that `call` sends along. Each step needs the one before, as a code can be verified
 * only once it has been sent.
 */
import { createUserId, toAccountId } from '../data/customers';

/** Lets a test be the owner of a phone number, and call the operator's API as the app does. */
export async function logIn(sandboxUrl: string, phoneNumber: string) {
  const post = (path: string, content: object) =>
    fetch(sandboxUrl + path, { method: 'POST', body: JSON.stringify(content) });
  const sms = '/operator-api/identity/v1/sms';
  await post(sms, { phoneNumber });
  const token = await (await post(`${sms}/verify`, { phoneNumber, code: '123456' })).text();
  const account = await post('/identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken', { token });
  const { idToken } = await account.json();

  // Without content `JSON.stringify` gives undefined, so no body is sent, which `fetch` demands of
  // a GET.
  const call = (method: string, path: string, content?: object, headers?: Record<string, string>) =>
    fetch(`${sandboxUrl}/operator-api/${path}`, {
      method,
      headers: { authorization: `Bearer ${idToken}`, ...headers },
      body: JSON.stringify(content),
    });
  const read = async (path: string) => (await call('GET', path)).json();
  // Worked out from the phone number, not read from the login's answer.
  const userId = createUserId(phoneNumber);
  return { userId, accountId: toAccountId(userId), call, read };
}

export type LoggedIn = Awaited<ReturnType<typeof logIn>>;
