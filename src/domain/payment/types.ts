import type { PaymentType } from '@/core/payment/PaymentType';

/** A payment card that the ticket service keeps for the customer. */
export interface RecurringPayment {
  id: number;
  payment_type: PaymentType;
  /** The last digits of its number. */
  masked_pan: string;
  expires_at: string;
}

export enum SavedPaymentMethodType {
  /** Vipps, or a card that is typed in while paying. */
  Normal = 'normal',
  /** A stored card. */
  Recurring = 'recurring',
}

/** A way to pay, as the traveller chooses it and the phone remembers it. */
export interface SavedPaymentMethod {
  savedType: SavedPaymentMethodType;
  paymentType: PaymentType;
  recurringCard?: RecurringPayment;
}
