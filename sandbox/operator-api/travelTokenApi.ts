/*
 * Gives a phone its token in two steps and lets it be renewed in two more. `init` adds a pending
 * token, which `activate` makes active; `renew` adds a pending successor, which `complete`
 * activates while the old one is removed. Renewing, completing and listing need a signature from
 * the token the phone holds, whereas the other routes go by the logged-in customer alone. All
 * state lives in `tokens`.
 */
import { Hono } from 'hono';
import type { ListedToken } from '../../src/domain/mobile-token/schemas';
import type { Customer, Customers } from './customers';
import { refuseToken } from './refuseToken';
import type { TravelTokens } from './travelTokens';

type TravelToken = ReturnType<TravelTokens['add']>;

/**
 * Of the three answers this alone carries the key, which the phone needs for signing.
 */
const toPending = ({ id, key }: TravelToken) => ({ pendingTokenDetails: { tokenId: id, key } });

const toActive = ({ id, validFrom, validTo }: TravelToken) => ({
  activeTokenDetails: { tokenId: id, validityStart: validFrom, validityEnd: validTo },
});

/**
 * A token without device details gets no extra fields, as spreading undefined adds nothing.
 */
const toListed = ({ id, name, travelCardId, device, isInspectable }: TravelToken): ListedToken => ({
  id,
  name,
  type: `ENT:TypeOfTravelDocument:${travelCardId ? 'DesfireTravelCard' : 'MobileApplication'}`,
  allowedActions: isInspectable ? ['TOKEN_ACTION_TICKET_INSPECTION'] : [],
  keyValues: travelCardId ? [{ key: 'travelCardId', value: travelCardId }] : [],
  ...device,
});

/** Issues travel tokens to phones, and moves inspection from one to the other. */
export function createTravelTokenApi(customers: Customers, tokens: TravelTokens) {
  const list = (accountId: string) => ({ tokens: tokens.list(accountId).map(toListed) });
  /** The token that the phone proves to hold. */
  const findSigner = (accountId: string, signed = '') => {
    // A missing header or a wrong signature leaves `token` undefined, which is refused just like a
    // token of another account. The state is not looked at here, so callers that need an active
    // token must check it themselves.
    const { token } = tokens.readSignature(signed) ?? {};
    return token?.accountId === accountId ? token : refuseToken('not-found');
  };

  return new Hono<{ Variables: { customer: Customer } }>()
    .use(customers.middleware)
    .post('/v4/init', async (c) => {
      const { name, deviceInfo } = await c.req.json();
      const { accountId } = c.var.customer;
      return c.json(toPending(tokens.add({ accountId, name, device: deviceInfo })));
    })
    .post('/v4/activate', async (c) => {
      const { tokenId } = await c.req.json();
      return c.json(toActive(tokens.activate(c.var.customer.accountId, tokenId)));
    })
    .post('/v4/renew', (c) => {
      const { id, accountId, name, state } = findSigner(
        c.var.customer.accountId,
        c.req.header('orv-signed-token'),
      );
      // Only the state is checked, not `validTo`, so a token that has run out can still be
      // renewed.
      if (state !== 'active') refuseToken('not-found');
      // `replacedId` ties the new token to the old one, so plain `activate` refuses it and only
      // `complete` can finish it.
      return c.json(toPending(tokens.add({ accountId, name, replacedId: id })));
    })
    .post('/v4/complete', async (c) => {
      const { accountId } = c.var.customer;
      const old = findSigner(accountId, c.req.header('orv-signed-token'));
      const { tokenId, deviceInfo } = await c.req.json();
      // When an app repeats this call, the old token is already removed but still signs, and
      // `activate` returns the active successor unchanged.
      const token = tokens.activate(accountId, tokenId, old.id);
      token.device = deviceInfo;
      return c.json(toActive(token));
    })
    .get('/v4/list', (c) => {
      const { accountId } = c.var.customer;
      const { state, validTo } = findSigner(accountId, c.req.header('orv-signed-token'));
      if (state !== 'active') refuseToken('not-found');
      // This comes after the check of the state, so a removed token is reported as not found even
      // if it has also run out.
      if (validTo < tokens.now().getTime()) refuseToken('must-be-renewed');
      return c.json(list(accountId));
    })
    .post('/v4/remove', async (c) => {
      tokens.remove(c.var.customer.accountId, (await c.req.json()).tokenId);
      return c.json({ removed: true });
    })
    .post('/v4/toggle', async (c) => {
      const { accountId } = c.var.customer;
      tokens.move(accountId, (await c.req.json()).tokenId);
      return c.json(list(accountId));
    })
    .get('/v4/toggle/details', (c) => c.json(tokens.countMoves(c.var.customer.accountId)));
}
