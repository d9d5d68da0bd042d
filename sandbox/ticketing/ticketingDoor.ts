import { Hono } from 'hono';
import { createUserId, toAccountId } from '../data/customers';
import { giveTickets } from './giveTickets';
import type { PaymentStatus } from './payments';
import type { Ticketing } from './ticketing';
import { type TicketKind, ticketKinds } from './ticketKinds';

interface Gift {
  phoneNumber?: string;
  /** For somebody without a phone number, as `users` lists them. */
  userId?: string;
  kind?: TicketKind;
  startsInMinutes?: number;
  endsInMinutes?: number;
  count?: number;
}

/** The part of the control door for tickets and payments. */
export const createTicketingDoor = (ticketing: Ticketing, now: () => Date) =>
  new Hono()
    .post('/tickets', async (c) => {
      const gift = await c.req.json<Gift>();
      const { phoneNumber, userId = phoneNumber && createUserId(phoneNumber), kind = 'single' } = gift;
      if (!userId || !(kind in ticketKinds)) {
        return c.text(
          `Name a phone number, and one of these kinds: ${Object.keys(ticketKinds).join(', ')}\n`,
          400,
        );
      }
      const tickets = giveTickets(ticketing.tickets, toAccountId(userId), { ...gift, kind, now: now() });
      return c.json(tickets);
    })
    .get('/receipts', (c) => c.json(ticketing.receipts.list()))
    .get('/payments', (c) =>
      c.json(
        ticketing.payments.list().map(({ lines, ...payment }) => ({
          ...payment,
          products: lines.map(({ offer, count }) => ({ id: offer.productId, count })),
        })),
      ),
    )
    .put('/payments/:orderId', async (c) => {
      const status = await c.req.json<PaymentStatus>();
      return ticketing.payments.answer(c.req.param('orderId'), status)
        ? c.body(null, 204)
        : c.text('This payment does not wait for an answer\n', 409);
    })
    .put('/ticket-delay', async (c) => {
      ticketing.payments.ticketDelay = await c.req.json();
      return c.body(null, 204);
    });
