import { z } from 'zod';
import { codeText, ifKnown, listOfWhatFits, textOf, timeText } from '@/core/api/readAnswer';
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
  situationNumber: codeText.optional(),
  reportType: z.string().optional(),
  summary: ifKnown(LanguageAndTextTypeArray),
  description: ifKnown(LanguageAndTextTypeArray),
  advice: ifKnown(LanguageAndTextTypeArray),
  infoLinks: ifKnown(z.array(z.object({ uri: z.string().optional(), label: z.string().optional() }))),
  validityPeriod: z.object({ startTime: timeText.optional(), endTime: timeText.optional() }).optional(),
});
export const Situations = listOfWhatFits(SituationSchema).default([]);

/** A remark on a line, a journey or a call. */
export const NoticeSchema = z.object({ id: z.string().default(''), text: z.string().optional() });
export const Notices = listOfWhatFits(NoticeSchema).default([]);

/** What stands on the front of the vehicle. */
export const DestinationDisplaySchema = z.object({
  frontText: z.string().optional(),
  via: ifKnown(z.array(z.string())),
});

/** How and until when a departure on demand is booked. */
export const BookingArrangementsSchema = z.object({
  bookWhen: textOf<PurchaseWhen>().optional(),
  /** "HH:mm:ss" in Oslo. */
  latestBookingTime: z.string().optional(),
  /** ISO 8601 duration. */
  minimumBookingPeriod: z.string().optional(),
  bookingMethods: z.array(textOf<BookingMethod>()).optional(),
  bookingContact: z.object({ phone: codeText.optional(), url: z.string().optional() }).optional(),
});

const StopPlaceName = z.object({ id: z.string(), name: z.string() });

export const QuaySchema = z.object({
  id: z.string(),
  name: z.string().default(''),
  publicCode: codeText.optional(),
  description: ifKnown(z.string()),
  situations: Situations,
  latitude: ifKnown(z.number()),
  longitude: ifKnown(z.number()),
  tariffZones: ifKnown(z.array(z.object({ id: z.string() }))),
  /** Given for quays of trips and service journeys. */
  stopPlace: ifKnown(StopPlaceName),
});

export const StopPlaceSchema = StopPlaceName.extend({
  description: ifKnown(z.string()),
  latitude: ifKnown(z.number()),
  longitude: ifKnown(z.number()),
  transportMode: ifKnown(z.array(textOf<TransportMode>())),
  /** Missing when only the id and the name are known. */
  quays: listOfWhatFits(QuaySchema).optional(),
});

export const LineSchema = z.object({
  id: z.string(),
  publicCode: codeText.default(''),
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
  predictionInaccurate: ifKnown(z.boolean()),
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
