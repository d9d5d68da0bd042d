import { z } from 'zod';
import { FormFactor, ShmoBookingState } from './enums';

/** What a ride costs from one minute on. A negative rate is a discount; the interval 0 is charged once. */
const PricingSegment = z.object({
  start: z.int(),
  end: z.int().optional(),
  interval: z.int(),
  rate: z.number(),
});
export type PricingSegment = z.infer<typeof PricingSegment>;

const ShmoPricingPlan = z.object({
  currency: z.string(),
  price: z.number(),
  perMinPricing: z.array(PricingSegment).optional(),
});
export type ShmoPricingPlan = z.infer<typeof ShmoPricingPlan>;

export const AssetSchema = z.object({
  /** Also the vehicle's id in the mobility data. */
  id: z.string().optional(),
  operator: z.object({ id: z.string(), name: z.string() }),
  stationId: z.string().optional(),
  licensePlate: z.string().optional(),
  /** In percent. */
  stateOfCharge: z.int().optional(),
  currentRangeKm: z.int().optional(),
  formFactor: z.enum(FormFactor).optional(),
});
export type Asset = z.infer<typeof AssetSchema>;

/** A scooter ride that was booked in the app. */
export const ShmoBookingSchema = z.object({
  bookingId: z.uuid(),
  state: z.enum(ShmoBookingState),
  orderId: z.string(),
  pricingPlan: ShmoPricingPlan,
  departureTime: z.coerce.date().optional(),
  arrivalTime: z.coerce.date().optional(),
  pricing: z.object({ currentAmount: z.number(), finalAmount: z.number().optional() }),
  asset: AssetSchema,
  comment: z.string().optional(),
});
export type ShmoBooking = z.infer<typeof ShmoBookingSchema>;
