/*
 * Lets customers list, start and consume their tickets. The middleware runs first, and each
 * handler takes the account from `c.var.customer`, never from the request, before it hands over to
 * `tickets`.
 */
import { Hono } from 'hono';
import type { Ticketing } from '../ticketing/ticketing';
import type { Customer, Customers } from './customers';

/** What somebody does with a ticket that they have. */
export const createTicketsApi = (customers: Customers, { tickets }: Ticketing) =>
  new Hono<{ Variables: { customer: Customer } }>()
    .use(customers.middleware)
    .get('/list', (c) => {
      const availability = c.req.query('availability');
      // A missing or other value gets 400, so `list` is called with one of these two only.
      return availability === 'Available' || availability === 'Historical'
        ? c.json({ fareContracts: tickets.list(c.var.customer.accountId, availability) })
        : c.json({ message: 'No such availability' }, 400);
    })
    .put('/start-time', async (c) => {
      tickets.start(c.var.customer.accountId, (await c.req.json()).fareContractId);
      return c.json({});
    })
    .post('/consume', async (c) => {
      tickets.consume(c.var.customer.accountId, (await c.req.json()).fareContractId);
      return c.json({});
    });
