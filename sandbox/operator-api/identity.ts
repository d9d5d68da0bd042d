import { Hono } from 'hono';
import type { Accounts } from '../firebase/auth/accounts';
import type { SmsCodes } from './smsCodes';
import type { VippsLogins } from './vippsLogins';

export const createIdentityApi = (accounts: Accounts, smsCodes: SmsCodes, vippsLogins: VippsLogins) =>
  new Hono()
    .post('/sms', async (c) => {
      const { phoneNumber } = await c.req.json();
      return smsCodes.send(phoneNumber) ? c.body(null, 204) : c.json({ error_code: 'BAD_REQUEST' }, 400);
    })
    .post('/sms/verify', async (c) => {
      const { phoneNumber, code } = await c.req.json();
      const verdict = smsCodes.verify(phoneNumber, code);
      if (verdict === 'OK') return c.text(accounts.createCustomToken(phoneNumber));
      return c.json({ error_code: verdict }, verdict === 'TOO_MANY_TRIES' ? 429 : 400);
    })
    .get('/vipps/authorization-url', (c) => {
      const callbackUrl = encodeURIComponent(c.req.query('callbackUrl') ?? '');
      return c.text(`${new URL(c.req.url).origin}/vipps?callbackUrl=${callbackUrl}`);
    })
    .post('/vipps/user-custom-token', async (c) => {
      const phoneNumber = vippsLogins.complete(await c.req.json());
      return phoneNumber
        ? c.text(accounts.createCustomToken(phoneNumber))
        : c.json({ error_code: 'BAD_REQUEST' }, 400);
    });
