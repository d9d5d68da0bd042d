import { z } from 'zod';
import { codeText, ifKnown, textOf, timeText } from '@/core/api/readAnswer';
import type {
  Mode,
  TransportMode,
  TransportSubmode,
  VehicleStatusEnumeration,
} from '@/core/journey-planner/enums';
import { CallSchema, JourneyPatternSchema, LineSchema, Notices, QuaySchema } from './callSchemas';

const CoordinatesSchema = z.object({ latitude: z.number(), longitude: z.number() });
const MapEnd = ifKnown(z.union([CoordinatesSchema, z.tuple([z.number(), z.number()])]));

/** A piece of route. It is drawn like the leg of a trip. */
export const MapLegSchema = z.object({
  mode: textOf<Mode>().optional(),
  transportSubmode: textOf<TransportSubmode>().optional(),
  /** Drawn pale: the vehicle passes here before or after the traveller's ride. */
  faded: z.boolean().optional(),
  /** An encoded polyline. */
  pointsOnLink: z.object({ points: z.string().optional() }).optional(),
  line: z.object({ flexibleLineType: z.string().optional() }).optional(),
});

/** The route of a service journey. */
export const ServiceJourneyMapInfoSchema = z.object({
  mapLegs: z.array(MapLegSchema).default([]),
  start: MapEnd,
  stop: MapEnd,
});

export const ServiceJourneyCallSchema = CallSchema.extend({
  quay: QuaySchema,
  forBoarding: z.boolean().default(true),
  forAlighting: z.boolean().default(true),
  /** The first call may be without it. */
  expectedArrivalTime: timeText.optional(),
  actualArrivalTime: timeText.optional(),
  /** Given once the vehicle has left. */
  actualDepartureTime: timeText.optional(),
});

export const ServiceJourneySchema = z.object({
  id: z.string(),
  publicCode: codeText.optional(),
  transportMode: textOf<TransportMode>().optional(),
  transportSubmode: textOf<TransportSubmode>().optional(),
  line: LineSchema.extend({ authority: z.object({ id: z.string().optional() }).optional() }),
  notices: Notices,
  journeyPattern: JourneyPatternSchema.optional(),
  estimatedCalls: z.array(ServiceJourneyCallSchema).optional(),
});

/** A vehicle and where it was last seen. */
export const VehicleSchema = z.object({
  serviceJourney: z.object({ id: z.string() }),
  location: CoordinatesSchema.optional(),
  /** Degrees, clockwise from north. */
  bearing: z.number().optional(),
  lastUpdated: z.string(),
  vehicleStatus: textOf<VehicleStatusEnumeration>().optional(),
});
