import type { z } from 'zod';
import type {
  BookingArrangementsSchema,
  EstimatedCallSchema,
  LineSchema,
  NoticeSchema,
  QuaySchema,
  SituationSchema,
  StopPlaceSchema,
} from './callSchemas';
import type {
  DepartureGroupSchema,
  DeparturesRealtimeSchema,
  GroupedDepartureSchema,
  NearestStopPlaceNodeSchema,
  NearestStopsSchema,
  QuayGroupSchema,
  StopPlaceGroupSchema,
} from './departureSchemas';

export type Situation = z.infer<typeof SituationSchema>;
export type ValidityPeriod = NonNullable<Situation['validityPeriod']>;
export type Notice = z.infer<typeof NoticeSchema>;
export type StopPlace = z.infer<typeof StopPlaceSchema>;
export type Quay = z.infer<typeof QuaySchema>;
export type Line = z.infer<typeof LineSchema>;
export type EstimatedCall = z.infer<typeof EstimatedCallSchema>;
export type BookingArrangements = z.infer<typeof BookingArrangementsSchema>;

export type DeparturesRealtimeData = z.infer<typeof DeparturesRealtimeSchema>;
export type StopPlaceGroup = z.infer<typeof StopPlaceGroupSchema>;
export type QuayGroup = z.infer<typeof QuayGroupSchema>;
export type DepartureGroup = z.infer<typeof DepartureGroupSchema>;
export type GroupedDeparture = z.infer<typeof GroupedDepartureSchema>;
export type NearestStops = z.infer<typeof NearestStopsSchema>;
export type NearestStopPlaceNode = z.infer<typeof NearestStopPlaceNodeSchema>;

/** When the traveller wants to leave or arrive. With "now", `date` is when that was chosen. */
export interface SearchTime {
  option: 'now' | 'departure' | 'arrival';
  date: string;
}

/** Browsing departures, choosing favourites among them, or the sheet of the map. */
export type StopPlacesMode = 'Departure' | 'Favourite' | 'Map';

/** One departure at the traveller's stop, as screens hand it to each other. */
export interface ServiceJourneyDeparture {
  serviceJourneyId: string;
  /** The day that the service journey belongs to. */
  serviceDate: string;
  /** When it leaves the traveller's stop. */
  date: string;
  fromStopPosition: number;
  toStopPosition?: number;
  isTripCancelled?: boolean;
}

export interface DeparturesQuery {
  ids: string[];
  numberOfDepartures: number;
  startTime: string;
  limitPerLine?: number;
  /** Seconds. */
  timeRange: number;
}

export interface DeparturesRealtimeQuery {
  quayIds: string[];
  startTime: string;
  limit?: number;
  limitPerLine?: number;
  /** Seconds. */
  timeRange?: number;
  lineIds?: string[];
}

export interface FavouriteDeparturesQuery {
  limitPerLine: number;
  startTime: string;
  includeCancelledTrips: boolean;
}

export interface NearestStopsQuery {
  latitude: number;
  longitude: number;
  count: number;
  /** Metres. */
  distance: number;
}
