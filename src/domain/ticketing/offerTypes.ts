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

export interface OfferPrice {
  currency: string;
  amount_float: number;
  /** Before any discount. */
  original_amount_float?: number;
}

/** What one traveller of a kind would pay. */
export interface Offer {
  offer_id: string;
  /** The kind: a `userTypeString`. */
  traveller_id: string;
  fare_product: string;
  prices: OfferPrice[];
  valid_from?: string;
  valid_to?: string;
  /** The more somebody travels, the less they pay. `current` is their place among the steps. */
  flex_discount_ladder?: { current: number; steps: { discount: number }[] };
}

export interface OfferReservation {
  /** Where it is paid. Missing when a stored card has been charged at once. */
  url?: string;
  order_id: string;
  payment_id: number;
  transaction_id: number;
  recurring_payment_id?: number;
}

/** What the traveller bought lately, to buy it again. */
export interface BackendRecentFareContract {
  created_at: string;
  products: string[];
  /** How many of each kind travel. */
  users: Record<string, number | string>;
  zones?: string[];
  point_to_point_validity?: { fromPlace: string; toPlace: string };
  direction?: TravelRightDirection;
}
