import type { z } from 'zod';
import type { UserProfile } from '@/core/configuration/types';
import type {
  CustomerProfileType,
  FareContractType,
  ReservationType,
  TravelRightType,
  UsedAccessType,
} from './schemas';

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

export enum TravelRightStatus {
  UNSPECIFIED = 0,
  RESERVED = 1,
  ORDERED = 2,
  PAID_FOR = 3,
  UNUSED = 4,
  ACTIVATED = 5,
  PARTIALLY_USED = 6,
  USED = 7,
  ARCHIVED = 8,
  OTHER = 9,
  CANCELLED = 20,
  REFUNDED = 21,
}

export enum TravelRightDirection {
  Unspecified = '0',
  Both = '1',
  Forwards = '2',
  Backwards = '3',
}

export type UsedAccess = z.infer<typeof UsedAccessType>;

/** What a ticket allows: one traveller's journeys from one time to another. */
export type TravelRight = z.infer<typeof TravelRightType>;

/** A bought ticket. */
export type FareContract = z.infer<typeof FareContractType>;

/** A purchase whose payment is under way or failed. */
export type Reservation = z.infer<typeof ReservationType>;

export type CustomerProfile = z.infer<typeof CustomerProfileType>;

export interface AvailabilityStatus {
  availability: 'available' | 'historical' | 'invalid';
  status: 'valid' | 'upcoming' | 'expired' | 'empty' | 'refunded' | 'cancelled' | 'unspecified' | 'invalid';
}

/** What a ticket shows. One for several journeys is "inactive" between two of them. */
export type ValidityStatus =
  | 'refunded'
  | 'cancelled'
  | 'sent'
  | 'valid'
  | 'upcoming'
  | 'expired'
  | 'inactive';

export type ReservationStatus = 'approved' | 'rejected' | 'reserving';

/** How many travel in a category, such as "adult". */
export type UserProfileWithCount = UserProfile & { count: number };

/** Whom a ticket is bought for, when it is somebody else. */
export interface TicketRecipient {
  accountId: string;
  name?: string;
  phoneNumber: string;
}
