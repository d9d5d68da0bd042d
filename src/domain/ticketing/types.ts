import type { PaymentType } from '@/core/payment/PaymentType';

export enum FareContractState {
  Unspecified = 0,
  NotActivated = 1,
  Activated = 2,
  Cancelled = 3,
  Refunded = 4,
  Moved = 5,
  Expired = 6,
  Archived = 7,
}

export interface UsedAccess {
  startDateTime: Date;
  endDateTime: Date;
}

/** What a ticket allows: one traveller's journeys from one time to another. */
export interface TravelRight {
  id: string;
  customerAccountId?: string;
  status: number;
  fareProductRef: string;
  startDateTime: Date;
  endDateTime: Date;
  userProfileRef?: string;
  authorityRef: string;
  tariffZoneRefs?: string[];
  maximumNumberOfAccesses?: number;
  numberOfUsedAccesses?: number;
  usedAccesses?: UsedAccess[];
}

/** A bought ticket. */
export interface FareContract {
  created: Date;
  id: string;
  customerAccountId: string;
  purchasedBy?: string;
  orderId: string;
  paymentType: string[];
  qrCode?: string;
  state: FareContractState;
  totalAmount: string;
  totalTaxAmount: string;
  travelRights: TravelRight[];
  version: string;
}

/** A purchase whose payment is under way or failed. */
export interface Reservation {
  created: Date;
  orderId: string;
  paymentId: number;
  transactionId: number;
  paymentType: PaymentType;
  paymentStatus?: string;
  url?: string;
  customerAccountId?: string;
}

export interface CustomerProfile {
  id: string;
  debug?: boolean;
  subAccounts?: string[];
}
