import { z } from 'zod';
import { codeText, ifKnown, listUnlessNoneFits, textOf, timeText } from '@/core/api/readAnswer';
import type { TransportMode, TransportSubmode } from '@/core/journey-planner/enums';
import {
  BookingArrangementsSchema,
  DestinationDisplaySchema,
  Notices,
  QuaySchema,
  Situations,
  StopPlaceSchema,
} from './callSchemas';

/** Where the operator lists nothing, nothing leaves. */
export const DeparturesSchema = z.object({
  quays: listUnlessNoneFits(z.object({ estimatedCalls: z.array(z.unknown()).default([]) })).default([]),
});

const NewTimeSchema = z.object({
  timeData: z.object({
    aimedDepartureTime: z.string().optional(),
    expectedDepartureTime: timeText,
    realtime: z.boolean().default(false),
  }),
});

/** By quay, then by service journey. Without a new time that fits, the one that is known holds. */
export const DeparturesRealtimeSchema = z.record(
  z.string(),
  ifKnown(z.object({ departures: z.record(z.string(), ifKnown(NewTimeSchema)) })),
);

export const GroupedDepartureSchema = z.object({
  serviceJourneyId: z.string(),
  /** The day that the service journey belongs to. */
  serviceDate: z.string(),
  aimedTime: timeText,
  /** When it is expected to leave. */
  time: timeText,
  realtime: z.boolean().optional(),
  cancellation: z.boolean().optional(),
  stopPositionInPattern: z.number(),
  situations: Situations,
  notices: Notices,
  bookingArrangements: BookingArrangementsSchema.optional(),
});

/** The departures of one variation of a line at a quay. */
export const DepartureGroupSchema = z.object({
  lineInfo: z
    .object({
      lineId: z.string(),
      lineNumber: codeText.optional(),
      /** Only there to find favourites that were saved by this name. */
      lineName: z.string().optional(),
      destinationDisplay: DestinationDisplaySchema.optional(),
      transportMode: textOf<TransportMode>().optional(),
      transportSubmode: textOf<TransportSubmode>().optional(),
    })
    .optional(),
  departures: listUnlessNoneFits(GroupedDepartureSchema).default([]),
});

export const QuayGroupSchema = z.object({
  quay: QuaySchema,
  group: listUnlessNoneFits(DepartureGroupSchema).default([]),
});

export const StopPlaceGroupSchema = z.object({
  stopPlace: StopPlaceSchema.pick({ id: true, latitude: true, longitude: true }),
  quays: listUnlessNoneFits(QuayGroupSchema).default([]),
});

export const FavouriteDeparturesSchema = z.object({
  data: listUnlessNoneFits(StopPlaceGroupSchema).default([]),
});

export const NearestStopPlaceNodeSchema = z.object({
  /** Metres. */
  distance: ifKnown(z.number()),
  place: StopPlaceSchema.optional(),
});

export const NearestStopsSchema = z.object({
  nearest: z
    .object({
      edges: listUnlessNoneFits(z.object({ node: NearestStopPlaceNodeSchema.optional() })).optional(),
    })
    .optional(),
});

export const StopsDetailsSchema = z.object({ stopPlaces: listUnlessNoneFits(StopPlaceSchema).default([]) });
