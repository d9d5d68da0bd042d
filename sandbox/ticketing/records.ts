import type { PaymentType } from '../../src/core/payment/PaymentType';
import type * as app from '../../src/domain/ticketing/types';

/** What a ticket allows one traveller. */
export type TravelRight = Omit<app.TravelRight, 'direction'> & {
  direction?: `${app.TravelRightDirection}`;
};

/** A ticket, as the app finds it among its owner's documents. */
export type FareContract = Omit<app.FareContract, 'travelRights'> & {
  purchasedBy: string;
  travelRights: TravelRight[];
};

export const ContractState = { notActivated: 1, activated: 2, cancelled: 3, refunded: 4 };

export const RightStatus = { reserved: 1, activated: 5, cancelled: 20, refunded: 21 };

/** As the app numbers them, by the names that tickets have. */
export const PAYMENT_TYPES = { VIPPS: 2, VISA: 3, MASTERCARD: 4, AMEX: 5 } satisfies Record<
  Uppercase<keyof typeof PaymentType>,
  PaymentType
>;
