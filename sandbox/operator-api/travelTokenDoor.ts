/*
 * Lets whoever controls the sandbox list and add travel tokens, make events happen to them, and
 * inspect codes. Wishes are checked by `readWish` before they reach `tokens`, where all changes
 * are kept.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { createUserId, toAccountId } from '../data/customers';
import { PhoneNumber, readWish, withKeys } from '../readWish';
import type { Tickets } from '../ticketing/tickets';
import type { TravelTokens } from './travelTokens';

/** What may become of a token without the phone's doing. */
const events = {
  /** Inspection has moved to it from another phone. */
  'taken-over': { isInspectable: true },
  expired: { validTo: 0 },
  refused: { state: 'removed' },
} as const;
/**
 * Made from the keys of `events`, so each accepted name has its changes, and a new event needs an
 * entry there only.
 */
const Event = z.enum(Object.keys(events) as (keyof typeof events)[]);

const NewToken = withKeys({
  phoneNumber: PhoneNumber.default(''),
  userId: z.string().optional(),
  name: z.string(),
  travelCardId: z.string().optional(),
});

/** The part of the control door for phones, travel cards and their inspection. */
export const createTravelTokenDoor = (tokens: TravelTokens, tickets: Tickets) =>
  new Hono()
    .get('/travel-tokens', (c) => c.json(tokens.list().map(({ key: _key, ...token }) => token)))
    .post('/travel-tokens', async (c) => {
      // `phoneNumber` must stand before `userId`, whose default is worked out from it when none is
      // given.
      const { phoneNumber, userId = createUserId(phoneNumber), ...token } = await readWish(c, NewToken);
      // No phone will activate this token, so it starts as active, and `add` settles at once
      // whether it counts in inspection.
      const { id } = tokens.add({ accountId: toAccountId(userId), state: 'active', ...token });
      return c.json(id);
    })
    .put('/travel-tokens/:id', async (c) => {
      const event = await readWish(c, Event);
      // `find` sees active tokens only: after `refused` a token gets 404 here, while an expired
      // one can still be changed.
      const token = tokens.find(c.req.param('id'));
      if (!token) return c.text('There is no such token: "travel-tokens" lists them all\n', 404);
      tokens.change(token, events[event]);
      return c.json(event);
    })
    .post('/inspections', async (c) => {
      const code = await readWish(c, z.string());
      // Travel tokens are tried only when `tickets` has no answer for the code.
      return c.json(tickets.inspect(code) ?? tokens.inspect(code));
    });
