import type { Reservation } from './types';

export type PaymentState = 'open' | 'paid' | 'refused' | 'given up';

const states: Record<string, PaymentState | undefined> = {
  CAPTURE: 'paid',
  REJECT: 'refused',
  CANCEL: 'given up',
  CREDIT: 'given up',
};

/** What has become of a payment. One whose state this app doesn't know may still be paid. */
export const getPaymentState = ({ paymentStatus = '' }: Pick<Reservation, 'paymentStatus'>): PaymentState =>
  states[paymentStatus] ?? 'open';
