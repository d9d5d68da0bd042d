import { Hono } from 'hono';
import { createUserId, toAccountId } from '../data/customers';
import type { Tickets } from '../ticketing/tickets';
import type { TravelTokens } from './travelTokens';

/** What may become of a token without the phone's doing. */
const events = {
  /** Inspection has moved to it from another phone. */
  'taken-over': { isInspectable: true },
  expired: { validTo: 0 },
  refused: { state: 'removed' },
} as const;

/** The part of the control door for phones, travel cards and their inspection. */
export const createTravelTokenDoor = (tokens: TravelTokens, tickets: Tickets) =>
  new Hono()
    .get('/travel-tokens', (c) => c.json(tokens.list().map(({ key: _key, ...token }) => token)))
    .post('/travel-tokens', async (c) => {
      const { phoneNumber, userId = createUserId(phoneNumber), ...token } = await c.req.json();
      const { id } = tokens.add({ accountId: toAccountId(userId), state: 'active', ...token });
      return c.json(id);
    })
    .put('/travel-tokens/:id', async (c) => {
      const event: keyof typeof events = await c.req.json();
      const token = tokens.find(c.req.param('id'));
      if (!token || !(event in events)) {
        return c.text(`Name a token, and one of these: ${Object.keys(events).join(', ')}\n`, 400);
      }
      tokens.change(token, events[event]);
      return c.body(null, 204);
    })
    .post('/inspections', async (c) => {
      const code: string = await c.req.json();
      return c.json(tickets.inspect(code) ?? tokens.inspect(code));
    });
