import { PaymentType } from '@/core/payment/PaymentType';

const names: Partial<Record<string, string>> = {
  vipps: 'Vipps',
  visa: 'Visa',
  mastercard: 'MasterCard',
  amex: 'American Express',
};

/** Empty when it is not known. */
export const humanizePaymentType = (paymentType?: PaymentType) =>
  names[PaymentType[paymentType ?? 0]?.toLowerCase() ?? ''] ?? '';

/** Reads the names that tickets have, in any case. "apple_pay" becomes "Apple Pay". */
export const humanizePaymentTypeString = (text: string) => names[text.toLowerCase()] ?? toStartCase(text);

const toStartCase = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{Mark}/gu, '')
    .replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2')
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');
