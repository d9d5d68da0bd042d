/** How a ticket is paid, as the operator numbers it. The names are those of the configuration, capitalised. */
export enum PaymentType {
  Vipps = 2,
  Visa = 3,
  Mastercard = 4,
  Amex = 5,
}

export type PaymentApp = 'Vipps';

interface PaymentMethod {
  name: string;
  /** The app that it is paid in, if not on a page. */
  app: PaymentApp | undefined;
  /** Whether the traveller can have it kept for the next purchase. */
  canBeStored: boolean;
}

/** By type. One that is newer than this app, such as a stored card's, finds nothing. */
export const paymentMethods: Record<number, PaymentMethod> = {
  [PaymentType.Vipps]: { name: 'Vipps', app: 'Vipps', canBeStored: false },
  [PaymentType.Visa]: { name: 'Visa', app: undefined, canBeStored: true },
  [PaymentType.Mastercard]: { name: 'MasterCard', app: undefined, canBeStored: true },
  [PaymentType.Amex]: { name: 'American Express', app: undefined, canBeStored: true },
} satisfies Record<PaymentType, PaymentMethod>;

/** Reads "vipps" and "VISA". */
export function findPaymentType(name: string): PaymentType | undefined {
  const types: Record<string, unknown> = PaymentType;
  const type = types[name.charAt(0).toUpperCase() + name.slice(1).toLowerCase()];
  return typeof type === 'number' ? type : undefined;
}
