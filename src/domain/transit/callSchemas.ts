import { z } from 'zod';
import { listOfWhatFits, orElse, textOf, timeText } from '@/core/api/readAnswer';
import { LanguageAndTextTypeArray } from '@/core/configuration/schemas/languageAndText';
import type {
  BookingMethod,
  PurchaseWhen,
  TransportMode,
  TransportSubmode,
} from '@/core/journey-planner/enums';

// What the operator tells of stops and of what leaves from them.

/** A disruption message. */
export const SituationSchema = z.object({
  id: z.string().default(''),
  /** The publisher's number: the same for a disruption that touches several things. */
  situationNumber: z.string().optional(),
  reportType: z.string().optional(),
  summary: LanguageAndTextTypeArray.optional(),
  description: LanguageAndTextTypeArray.optional(),
  advice: LanguageAndTextTypeArray.optional(),
  infoLinks: z.array(z.object({ uri: z.string().optional(), label: z.string().optional() })).optional(),
  validityPeriod: z.object({ startTime: timeText.optional(), endTime: timeText.optional() }).optional(),
});
export const Situations = listOfWhatFits(SituationSchema).default([]);

/** A remark on a line, a journey or a call. */
export const NoticeSchema = z.object({ id: z.string().default(''), text: z.string().optional() });
export const Notices = listOfWhatFits(NoticeSchema).default([]);

/** What stands on the front of the vehicle. */
export const DestinationDisplaySchema = z.object({
  frontText: z.string().optional(),
  via: z.array(z.string()).optional(),
});

/** How and until when a departure on demand is booked. */
export const BookingArrangementsSchema = z.object({
  bookWhen: textOf<PurchaseWhen>().optional(),
  /** "HH:mm:ss" in Oslo. */
  latestBookingTime: z.string().optional(),
  /** ISO 8601 duration. */
  minimumBookingPeriod: z.string().optional(),
  bookingMethods: z.array(textOf<BookingMethod>()).optional(),
  bookingContact: z.object({ phone: z.string().optional(), url: z.string().optional() }).optional(),
});

const StopPlaceName = z.object({ id: z.string(), name: z.string() });

export const QuaySchema = z.object({
  id: z.string(),
  name: z.string().default(''),
  publicCode: z.string().optional(),
  description: z.string().optional(),
  situations: Situations,
  latitude: z.number().optional(),
  longitude: z.number().optional(),
  tariffZones: orElse(z.array(z.object({ id: z.string() })).optional(), undefined),
  /** Given for quays of trips and service journeys. */
  stopPlace: orElse(StopPlaceName.optional(), undefined),
});

export const StopPlaceSchema = StopPlaceName.extend({
  description: z.string().optional(),
  latitude: z.number().optional(),
  longitude: z.number().optional(),
  transportMode: z.array(textOf<TransportMode>()).optional(),
  /** Missing when only the id and the name are known. */
  quays: listOfWhatFits(QuaySchema).optional(),
});

export const LineSchema = z.object({
  id: z.string(),
  publicCode: z.string().default(''),
  transportMode: textOf<TransportMode>().default('unknown'),
  transportSubmode: textOf<TransportSubmode>().optional(),
  notices: Notices,
});

export const JourneyPatternSchema = z.object({ notices: Notices });

/** One call of a service journey at a quay. */
export const CallSchema = z.object({
  /** The day that the service journey belongs to. */
  date: z.string(),
  aimedDepartureTime: timeText,
  expectedDepartureTime: timeText,
  realtime: z.boolean().default(false),
  cancellation: z.boolean().default(false),
  stopPositionInPattern: z.number(),
  destinationDisplay: DestinationDisplaySchema.optional(),
  situations: Situations,
  notices: Notices,
  bookingArrangements: BookingArrangementsSchema.optional(),
});

/** One that a list of departures tells of. */
export const EstimatedCallSchema = CallSchema.extend({
  predictionInaccurate: z.boolean().optional(),
  quay: z.object({ id: z.string() }),
  serviceJourney: z.object({
    id: z.string(),
    transportMode: textOf<TransportMode>().optional(),
    transportSubmode: textOf<TransportSubmode>().optional(),
    line: LineSchema,
    notices: Notices,
    journeyPattern: JourneyPatternSchema.optional(),
  }),
});
