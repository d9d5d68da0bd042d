import { Hono } from 'hono';
import type { Ticketing } from '../ticketing/ticketing';

/** Sends receipts, to anybody who knows the order. */
export const createReceiptsApi = ({ tickets, receipts }: Ticketing) =>
  new Hono().post('/', async (c) => {
    const { order_id, order_version, email_address } = await c.req.json();
    const ticket = tickets.findOrder(order_id);
    return ticket?.version === String(order_version)
      ? c.json({ reference: receipts.send(ticket, email_address.trim()) })
      : c.json({ message: 'No such order' }, 404);
  });
