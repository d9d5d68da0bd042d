/*
 * Answers the sign-in and token requests of the Firebase client, while the accounts passed in hold
 * all state about users and tokens. One route takes every account call and chooses by the last
 * part of the path; refreshing a token has a route of its own, because it arrives as a form and
 * not as JSON.
 */
import { Hono } from 'hono';
import type { Accounts } from './accounts';

/** What the SDK asks on its way to a user. */
export const createAuthApi = (accounts: Accounts) =>
  new Hono()
    .post('/identitytoolkit.googleapis.com/v1/:call{accounts:.+}', async (c) => {
      const request = await c.req.json<Record<string, string>>();
      // Each call sends just some of these fields, so the others become empty strings and the
      // methods of the accounts never receive undefined.
      const { token = '', phoneNumber = '', sessionInfo = '', code = '', idToken = '' } = request;
      switch (c.req.param('call')) {
        case 'accounts:signUp':
          return c.json(accounts.signInAnonymously());
        case 'accounts:signInWithCustomToken':
          return c.json(accounts.signInWithCustomToken(token));
        case 'accounts:sendVerificationCode':
          return c.json(accounts.sendVerificationCode(phoneNumber));
        case 'accounts:signInWithPhoneNumber':
          return c.json(accounts.signInWithPhoneNumber(sessionInfo, code));
        case 'accounts:lookup':
          // The client expects a list, though a token belongs to one user.
          return c.json({ users: [accounts.lookUp(idToken)] });
        case 'accounts:delete':
          accounts.delete(idToken);
          return c.json({});
        default:
          return c.notFound();
      }
    })
    .get('/identitytoolkit.googleapis.com/:version/:call{recaptcha.+}', (c) =>
      c.json({ recaptchaKey: 'projects/local/keys/none', recaptchaSiteKey: 'none' }),
    )
    .post('/securetoken.googleapis.com/v1/token', async (c) => {
      const { refresh_token } = await c.req.parseBody<{ refresh_token: string }>();
      const { localId, idToken, refreshToken, expiresIn } = accounts.refresh(refresh_token);
      // This endpoint answers in snake case, and the ID token doubles as the access token.
      return c.json({
        user_id: localId,
        id_token: idToken,
        access_token: idToken,
        refresh_token: refreshToken,
        expires_in: expiresIn,
        token_type: 'Bearer',
      });
    });
