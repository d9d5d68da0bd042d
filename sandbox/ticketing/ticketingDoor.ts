/*
 * Answers the control requests that give tickets, list receipts and payments, settle a waiting
 * payment and set the ticket delay. Bodies are checked by readWish against a schema and then
 * passed on to the shared ticketing object, which holds the state.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { createUserId, toAccountId } from '../data/customers';
import { PhoneNumber, readWish, withKeys } from '../readWish';
import { giveTickets } from './giveTickets';
import type { Ticketing } from './ticketing';
import { type TicketKind, ticketKinds } from './ticketKinds';

/**
 * The kinds are read from the table itself, so a new entry there is accepted here at once.
 */
const Gift = withKeys({
  phoneNumber: PhoneNumber.optional(),
  /** For somebody without a phone number, as `users` lists them. */
  userId: z.string().optional(),
  kind: z.enum(Object.keys(ticketKinds) as TicketKind[]).default('single'),
  startsInMinutes: z.number().optional(),
  endsInMinutes: z.number().optional(),
  count: z.number().optional(),
}).refine(({ phoneNumber, userId }) => phoneNumber || userId, 'Name a phoneNumber or a userId');

/** What may become of a payment that waits. */
const PaymentAnswer = z.enum(['CAPTURE', 'REJECT', 'CANCEL']);

/** The part of the control door for tickets and payments. */
export const createTicketingDoor = (ticketing: Ticketing, now: () => Date) =>
  new Hono()
    .post('/tickets', async (c) => {
      // A given userId wins over the phone number. Without one, the check in Gift has made sure
      // that there is a phone number to derive it from.
      const { phoneNumber = '', userId = createUserId(phoneNumber), ...gift } = await readWish(c, Gift);
      return c.json(giveTickets(ticketing.tickets, toAccountId(userId), { ...gift, now: now() }));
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
      const status = await readWish(c, PaymentAnswer);
      // A falsy result becomes a 409 in plain text, while success repeats the status as JSON.
      return ticketing.payments.answer(c.req.param('orderId'), status)
        ? c.json(status)
        : c.text('This payment does not wait for an answer\n', 409);
    })
    .put('/ticket-delay', async (c) => {
      ticketing.payments.ticketDelay = await readWish(c, z.number());
      return c.json(ticketing.payments.ticketDelay);
    });
