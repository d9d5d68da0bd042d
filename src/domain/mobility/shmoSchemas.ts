import { z } from 'zod';
import { ifKnown, orElse, textOf } from '@/core/api/readAnswer';
import { FormFactor, type ShmoBookingState } from './enums';
import { VehiclePricingPlan } from './mobilitySchemas';

// Whoever is on a ride must be able to end it, so what only describes it may be missing or unreadable.

const unknownOperator = { id: '', name: '' };

export const AssetSchema = z.object({
  /** Also the vehicle's id in the mobility data. */
  id: ifKnown(z.string()),
  operator: orElse(z.object({ id: z.string(), name: orElse(z.string(), '') }), unknownOperator),
  stationId: ifKnown(z.string()),
  /** In percent. */
  stateOfCharge: ifKnown(z.number()),
  currentRangeKm: ifKnown(z.number()),
  formFactor: ifKnown(z.enum(FormFactor)),
});
export type Asset = z.infer<typeof AssetSchema>;

/** A scooter ride that was booked in the app. */
export const ShmoBookingSchema = z.object({
  /** Without it nobody could end the ride. */
  bookingId: z.string().min(1),
  /** A ride counts as running in a state that the app doesn't know, or isn't told. */
  state: ifKnown(textOf<ShmoBookingState>()),
  pricingPlan: ifKnown(VehiclePricingPlan),
  departureTime: ifKnown(z.coerce.date()),
  arrivalTime: ifKnown(z.coerce.date()),
  pricing: orElse(z.object({ currentAmount: ifKnown(z.number()), finalAmount: ifKnown(z.number()) }), {}),
  asset: orElse(AssetSchema, { operator: unknownOperator }),
});
export type ShmoBooking = z.infer<typeof ShmoBookingSchema>;
