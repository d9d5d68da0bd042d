import { renderHook, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { PaymentType } from '@/core/payment/PaymentType';
import { operator } from '@/testing/renderRoutes';
import { Surroundings } from '@/testing/Surroundings';
import { readSavedPaymentMethod, saveLastUsedRecurringPaymentOrType } from './savedPaymentMethods';
import type { RecurringPayment } from './types';
import { usePreviousPaymentMethods } from './usePreviousPaymentMethods';

const { Vipps, Visa } = PaymentType;
const card = {
  id: 7,
  payment_type: Visa,
  masked_pan: '1234',
  expires_at: '2099-01-01T00:00:00Z',
} satisfies RecurringPayment;

beforeEach(() => localStorage.clear());

test.each([
  { name: 'Vipps', paidWith: [Vipps], isOffered: true },
  { name: 'Vipps, which is no longer offered', paidWith: [Vipps], paymentTypes: [Visa], isOffered: false },
  { name: 'a stored card', paidWith: [Visa, 7], isOffered: true },
  { name: 'a card that has been removed', paidWith: [Visa, 7], cards: [], isOffered: false },
  {
    name: 'a card that has expired',
    paidWith: [Visa, 7],
    cards: [{ ...card, expires_at: '2020-01-01T00:00:00Z' }],
    isOffered: false,
  },
  { name: 'what somebody else paid with', paidWith: [Vipps], payer: 'ola', isOffered: false },
])('last time: $name', async ({ paidWith, payer = 'kari', cards = [card], isOffered, paymentTypes }) => {
  let listed = [{ ...card, expires_at: cards[0]?.expires_at ?? card.expires_at }];
  operator.mockImplementation(async () => listed);
  const [paymentType, cardId] = paidWith;
  await saveLastUsedRecurringPaymentOrType(payer, paymentType, cardId);
  listed = cards;

  const { result } = renderHook(usePreviousPaymentMethods, {
    wrapper: ({ children }) => (
      <Surroundings
        auth={{ userId: 'kari', authenticationType: 'phone' }}
        configuration={{ paymentTypes: paymentTypes ?? [Vipps, Visa] }}
      >
        {children}
      </Surroundings>
    ),
  });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.previousPaymentMethod?.paymentType).toBe(isOffered ? paymentType : undefined);
  expect(result.current.previousPaymentMethod?.recurringCard?.id).toBe(isOffered ? cardId : undefined);
});

test('two purchases that end at once are both remembered, also after a damaged text', async () => {
  localStorage.setItem('@ORV_saved_payment_methods', '{');
  await Promise.all([
    saveLastUsedRecurringPaymentOrType('kari', Vipps),
    saveLastUsedRecurringPaymentOrType('ola', Visa),
  ]);
  expect(await readSavedPaymentMethod('kari')).toMatchObject({ paymentType: Vipps });
  expect(await readSavedPaymentMethod('ola')).toMatchObject({ paymentType: Visa });
});
