import { z } from 'zod';
import { codeText, ifKnown, listUnlessNoneFits, orElse, textOf, timeText } from '@/core/api/readAnswer';
import type { Mode, TransportSubmode } from '@/core/journey-planner/enums';
import {
  BookingArrangementsSchema,
  DestinationDisplaySchema,
  JourneyPatternSchema,
  Notices,
  QuaySchema,
  Situations,
} from './callSchemas';

// A trip holds many calls, of which little is read.

export const LegPlaceSchema = z.object({
  name: z.string().optional(),
  latitude: z.number(),
  longitude: z.number(),
  quay: QuaySchema.optional(),
});

export const LegLineSchema = z.object({
  name: z.string().optional(),
  publicCode: codeText.optional(),
  transportSubmode: textOf<TransportSubmode>().optional(),
  /** Any text marks a line that runs on demand. */
  flexibleLineType: z.string().optional(),
  notices: Notices,
});

/** Where the traveller gets on or off. */
const LegCallSchema = z.object({
  stopPositionInPattern: z.number().optional(),
  cancellation: z.boolean().optional(),
  destinationDisplay: DestinationDisplaySchema.optional(),
  notices: Notices,
});

/** Tells how far the vehicle has come. */
const JourneyCallSchema = z.object({
  aimedDepartureTime: z.string(),
  /** Given once the vehicle has left. */
  actualDepartureTime: timeText.optional(),
  quay: z.object({ name: z.string().optional() }).optional(),
});

/** The change from this ride to the next. */
export const InterchangeSchema = z.object({
  guaranteed: z.boolean().default(false),
  staySeated: z.boolean().default(false),
  /** Seconds. */
  maximumWaitTime: z.number().optional(),
  toServiceJourney: z.object({ id: z.string() }).optional(),
});

/** One part of a trip: a ride, a walk, a bike ride. */
export const LegSchema = z.object({
  mode: textOf<Mode>(),
  transportSubmode: textOf<TransportSubmode>().optional(),
  /** Metres. */
  distance: z.number(),
  /** Seconds. */
  duration: z.number().optional(),
  aimedStartTime: timeText,
  expectedStartTime: timeText,
  aimedEndTime: timeText,
  expectedEndTime: timeText,
  realtime: z.boolean().default(false),
  line: LegLineSchema.optional(),
  authority: z
    .object({ id: z.string().optional(), name: z.string().optional(), url: z.string().optional() })
    .optional(),
  fromPlace: LegPlaceSchema,
  toPlace: LegPlaceSchema,
  fromEstimatedCall: LegCallSchema.optional(),
  toEstimatedCall: LegCallSchema.optional(),
  serviceJourney: z
    .object({ id: z.string(), notices: Notices, journeyPattern: JourneyPatternSchema.optional() })
    .optional(),
  /** Every call of the journey. */
  serviceJourneyEstimatedCalls: orElse(z.array(JourneyCallSchema).default([]), []),
  /** The calls between boarding and alighting. */
  intermediateEstimatedCalls: orElse(z.array(z.object({ date: z.string().optional() })).default([]), []),
  situations: Situations,
  bookingArrangements: BookingArrangementsSchema.optional(),
  interchangeTo: ifKnown(InterchangeSchema),
  /** An encoded polyline. */
  pointsOnLink: ifKnown(z.object({ points: z.string().optional() })),
  /** Present when the leg is ridden on a city bike. */
  rentedBike: z.unknown().optional(),
});

/** One suggested trip. */
export const TripPatternSchema = z.object({
  legs: z.array(LegSchema).nonempty(),
  expectedStartTime: timeText,
  expectedEndTime: timeText,
  /** Seconds. */
  duration: z.number(),
  /** Metres. */
  walkDistance: ifKnown(z.number()),
  /** Fetches this trip again. */
  compressedQuery: z.string().optional(),
});

export const TripPatterns = listUnlessNoneFits(TripPatternSchema);

export const TripSearchAnswerSchema = z.object({
  trip: z
    .object({
      tripPatterns: TripPatterns.optional(),
      nextPageCursor: z.string().optional(),
      previousPageCursor: z.string().optional(),
    })
    .optional(),
});
