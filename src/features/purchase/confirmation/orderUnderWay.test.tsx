import { expect, test } from 'vitest';
import { PaymentType } from '@/core/payment/PaymentType';
import { SavedPaymentMethodType } from '@/domain/payment/types';
import type { FareContract } from '@/domain/ticketing/types';
import { type OrderUnderWay, getOrderStatus } from './orderUnderWay';

const begunAt = Date.UTC(2026, 0, 1, 12);

/** Nobody has told its id. */
const order: OrderUnderWay = {
  begunAt,
  accountId: 'kari',
  earlierOrderIds: [],
  paymentMethod: { savedType: SavedPaymentMethodType.Normal, paymentType: PaymentType.Visa },
};

test.each([
  { ticket: 'that they have bought', facts: { purchasedBy: 'kari' }, status: 'paid' },
  { ticket: 'that somebody gave them', facts: { purchasedBy: 'ola' }, status: 'unseen' },
  { ticket: 'of a scooter ride', facts: { bookingId: 'ride' }, status: 'unseen' },
])('to whoever gets a ticket $ticket, an order without an answer is $status', ({ facts, status }) => {
  const ticket: Partial<FareContract> = {
    orderId: 'new',
    customerAccountId: 'kari',
    created: new Date(begunAt + 1000),
    ...facts,
  };
  const purchases = {
    fareContracts: [ticket as FareContract],
    sentFareContracts: [],
    reservations: [],
    ticketOrderIds: new Set(['new']),
  };
  expect(getOrderStatus(order, purchases)).toBe(status);
});
