import { z } from 'zod';
import { ifKnown, timeText } from '@/core/api/readAnswer';
import type { PaymentType } from '@/core/payment/PaymentType';

/** A payment card that the ticket service keeps for the customer. */
export const RecurringPaymentType = z.object({
  id: z.number(),
  /** It may be newer than this app. */
  payment_type: ifKnown(z.custom<PaymentType>((value) => typeof value === 'number')),
  /** The last digits of its number. */
  masked_pan: ifKnown(z.string()),
  expires_at: ifKnown(timeText),
});
export type RecurringPayment = z.infer<typeof RecurringPaymentType>;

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
