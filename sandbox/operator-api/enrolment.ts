import { Hono } from 'hono';
import type { Customers } from './customers';

/** The only invitation that is valid, and the test group that it leads to. */
const INVITE_KEY = 'fjord2025';
const GROUPS = ['fjord_testers'];

export const createEnrolmentApi = (customers: Customers) =>
  new Hono()
    .use(customers.middleware)
    .post('/group', (c) =>
      c.req.query('inviteKey') === INVITE_KEY
        ? c.json({ status: 'ok', groups: GROUPS })
        : c.json({ message: 'Unknown invitation' }, 422),
    );
