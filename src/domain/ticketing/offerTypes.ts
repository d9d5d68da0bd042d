import { z } from 'zod';
import { ifKnown, textOf, timeText } from '@/core/api/readAnswer';
import type { TravelRightDirection } from './types';

/** What a price depends on: two stops, some zones, or only the operator. */
export type OfferSearchKind = 'stop-places' | 'zones' | 'authority';

export interface OfferSearchRequest {
  zones?: string[];
  from?: string;
  to?: string;
  is_on_behalf_of: boolean;
  travellers: { id: string; user_type: string; count: number }[];
  products: string[];
  /** The ticket starts at once without it. */
  travel_date?: string;
}

/** What one traveller of a kind would pay. */
export const OfferType = z.object({
  offer_id: z.string(),
  /** The kind: a `userTypeString`. */
  traveller_id: z.string(),
  fare_product: z.string(),
  prices: z.array(
    z.object({
      currency: z.string(),
      amount_float: z.number(),
      /** Before any discount. */
      original_amount_float: ifKnown(z.number()),
    }),
  ),
  valid_from: ifKnown(timeText),
  valid_to: ifKnown(timeText),
  /** The more somebody travels, the less they pay. `current` is their place among the steps. */
  flex_discount_ladder: ifKnown(
    z.object({ current: z.number(), steps: z.array(z.object({ discount: z.number() })) }),
  ),
});
export type Offer = z.infer<typeof OfferType>;

export const OfferReservationType = z.object({
  /** Where it is paid. Missing when a stored card has been charged at once. */
  url: z.string().optional(),
  order_id: z.string().min(1),
  payment_id: z.number(),
  transaction_id: z.number(),
  recurring_payment_id: ifKnown(z.number()),
});
export type OfferReservation = z.infer<typeof OfferReservationType>;

/** What the traveller bought lately, to buy it again. */
export const RecentFareContractType = z.object({
  created_at: timeText,
  products: z.array(z.string()),
  /** How many of each kind travel. */
  users: z.record(z.string(), z.union([z.number(), z.string()])),
  zones: z.array(z.string()).optional(),
  point_to_point_validity: ifKnown(z.object({ fromPlace: z.string(), toPlace: z.string() })),
  direction: ifKnown(textOf<TravelRightDirection>()),
});
export type BackendRecentFareContract = z.infer<typeof RecentFareContractType>;
