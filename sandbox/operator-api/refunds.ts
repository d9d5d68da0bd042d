import { Hono } from 'hono';
import type { Ticketing } from '../ticketing/ticketing';
import type { Customer, Customers } from './customers';

export const createRefundsApi = (customers: Customers, { tickets, payments }: Ticketing) =>
  new Hono<{ Variables: { customer: Customer } }>()
    .use(customers.middleware)
    .get('/options/:orderId', (c) =>
      c.json({ is_refundable: tickets.isRefundable(c.var.customer.accountId, c.req.param('orderId')) }),
    )
    .post('/', async (c) => {
      const { orderId } = await c.req.json();
      tickets.refund(c.var.customer.accountId, orderId);
      payments.payBack(orderId);
      return c.json({});
    });
