import { Hono } from 'hono';
import type { Ticketing } from '../ticketing/ticketing';
import type { Customer, Customers } from './customers';

export const createPaymentCardsApi = (customers: Customers, { cards }: Ticketing) =>
  new Hono<{ Variables: { customer: Customer } }>()
    .use(customers.middleware)
    .get('/', (c) => c.json(cards.list(c.var.customer.accountId)))
    .post('/', async (c) => {
      const { paymentRedirectUrl } = await c.req.json();
      const id = cards.register(c.var.customer.accountId);
      const query = new URLSearchParams({ redirectUrl: paymentRedirectUrl });
      return c.json({
        recurring_payment_id: id,
        terminal_url: `${new URL(c.req.url).origin}/payment/cards/${id}?${query}`,
      });
    })
    .delete('/:id', (c) =>
      cards.remove(c.var.customer.accountId, Number(c.req.param('id')))
        ? c.body(null, 204)
        : c.json({ message: 'No such card' }, 404),
    )
    .post('/:id/cancel', (c) => {
      const id = Number(c.req.param('id'));
      const card = cards.getOwn(c.var.customer.accountId, id);
      if (card?.isStored) return c.json({ message: 'The card is stored' }, 409);
      if (card) cards.remove(card.accountId, id);
      return c.json({});
    });
