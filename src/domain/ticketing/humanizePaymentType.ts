import { type PaymentType, findPaymentType, paymentMethods } from '@/core/payment/PaymentType';

/** Empty when it is not known. */
export const humanizePaymentType = (paymentType?: PaymentType) =>
  paymentMethods[paymentType ?? 0]?.name ?? '';

/** Reads the names that tickets have, in any case. "apple_pay" becomes "Apple Pay". */
export const humanizePaymentTypeString = (text: string) =>
  humanizePaymentType(findPaymentType(text)) || toStartCase(text);

const toStartCase = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{Mark}/gu, '')
    .replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2')
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');
