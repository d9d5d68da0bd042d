import { z } from 'zod';
import { orElse, textOf } from '@/core/api/readAnswer';
import { FormFactor, type ShmoBookingState } from './enums';
import { VehiclePricingPlan } from './mobilitySchemas';

/** Describes a ride that costs: whoever is on it must be able to end it, also when this can't be read. */
const detail = <Type extends z.ZodType>(type: Type) => orElse(type.optional(), undefined);

const unknownOperator = { id: '', name: '' };

export const AssetSchema = z.object({
  /** Also the vehicle's id in the mobility data. */
  id: detail(z.string()),
  operator: orElse(z.object({ id: z.string(), name: orElse(z.string(), '') }), unknownOperator),
  stationId: detail(z.string()),
  /** In percent. */
  stateOfCharge: detail(z.number()),
  currentRangeKm: detail(z.number()),
  formFactor: detail(z.enum(FormFactor)),
});
export type Asset = z.infer<typeof AssetSchema>;

/** A scooter ride that was booked in the app. */
export const ShmoBookingSchema = z.object({
  /** Without it nobody could end the ride. */
  bookingId: z.string().min(1),
  /** A ride counts as running in a state that the app doesn't know, or isn't told. */
  state: detail(textOf<ShmoBookingState>()),
  pricingPlan: detail(VehiclePricingPlan),
  departureTime: detail(z.coerce.date()),
  arrivalTime: detail(z.coerce.date()),
  pricing: orElse(z.object({ currentAmount: detail(z.number()), finalAmount: detail(z.number()) }), {}),
  asset: orElse(AssetSchema, { operator: unknownOperator }),
});
export type ShmoBooking = z.infer<typeof ShmoBookingSchema>;
