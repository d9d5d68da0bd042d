import { Hono } from 'hono';
import type { OfferReservation, OfferSearchKind } from '../../src/domain/ticketing/offerTypes';
import { listRecentPurchases } from '../ticketing/recentPurchases';
import type { Ticketing } from '../ticketing/ticketing';
import type { Customer, Customers } from './customers';

export const createPurchasesApi = (customers: Customers, { tickets, offers, payments }: Ticketing) =>
  new Hono<{ Variables: { customer: Customer } }>()
    .use(customers.middleware)
    .post('/search/:kind{zones|stop-places|authority}', async (c) =>
      c.json(
        offers.search(c.var.customer.accountId, c.req.param('kind') as OfferSearchKind, await c.req.json()),
      ),
    )
    .post('/reserve', async (c) => {
      const { url, orderId, paymentId, transactionId, cardId } = payments.reserve(
        c.var.customer,
        await c.req.json(),
        new URL(c.req.url).origin,
      );
      return c.json<OfferReservation>({
        url,
        order_id: orderId,
        payment_id: paymentId,
        transaction_id: transactionId,
        recurring_payment_id: cardId,
      });
    })
    .put('/payments/:paymentId/transactions/:transactionId/cancel', (c) => {
      const payment = payments.find(Number(c.req.param('transactionId')));
      const isOwn =
        payment?.accountId === c.var.customer.accountId &&
        payment.paymentId === Number(c.req.param('paymentId'));
      if (!payment || !isOwn) return c.json({ message: 'No such payment' }, 404);
      return payments.answer(payment.orderId, 'CANCEL') || payment.status === 'REJECT'
        ? c.body(null, 204)
        : c.json({ message: 'The payment is completed' }, 409);
    })
    .get('/recent', (c) => c.json(listRecentPurchases(tickets, c.var.customer.accountId)));
