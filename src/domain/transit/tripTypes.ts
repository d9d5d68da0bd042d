import type { TravelSearchPreferenceParameter } from '@/core/configuration/types';
import type { Mode, StreetMode, TransportMode, TransportSubmode } from '@/core/journey-planner/enums';
import type { Coordinates } from '@/features/location/types';
import type { BookingArrangements, EstimatedCall, Notice, Quay, Situation } from './callTypes';

export type { SearchTime } from './callTypes';

/** One suggested trip. */
export interface TripPattern {
  legs: Leg[];
  expectedStartTime: string;
  expectedEndTime: string;
  /** Seconds. */
  duration: number;
  /** Metres. */
  walkDistance: number;
  /** Fetches this trip again. */
  compressedQuery?: string;
}

/** The search gives each trip that it shows a key of its own. */
export type TripPatternWithKey = TripPattern & { key: string };

/** One part of a trip: a ride, a walk, a bike ride. */
export interface Leg {
  mode: Mode;
  transportSubmode?: TransportSubmode;
  /** Metres. */
  distance: number;
  /** Seconds. */
  duration?: number;
  aimedStartTime: string;
  expectedStartTime: string;
  aimedEndTime: string;
  expectedEndTime: string;
  realtime: boolean;
  line?: LegLine;
  authority?: { id: string; name: string; url?: string };
  fromPlace: LegPlace;
  toPlace: LegPlace;
  fromEstimatedCall?: EstimatedCall;
  toEstimatedCall?: EstimatedCall;
  serviceJourney?: { id: string; notices: Notice[]; journeyPattern?: { notices: Notice[] } };
  /** Every call of the journey. */
  serviceJourneyEstimatedCalls: EstimatedCall[];
  /** The calls between boarding and alighting. */
  intermediateEstimatedCalls: EstimatedCall[];
  situations: Situation[];
  bookingArrangements?: BookingArrangements;
  interchangeTo?: Interchange;
  /** An encoded polyline. */
  pointsOnLink?: { points?: string };
  /** Present when the leg is ridden on a city bike. */
  rentedBike?: unknown;
}

export interface LegLine {
  name?: string;
  publicCode?: string;
  transportSubmode?: TransportSubmode;
  /** Any text marks a line that runs on demand. */
  flexibleLineType?: string;
  notices: Notice[];
}

export interface LegPlace {
  name?: string;
  latitude: number;
  longitude: number;
  quay?: Quay;
}

/** The change from this ride to the next. */
export interface Interchange {
  guaranteed: boolean;
  staySeated: boolean;
  /** Seconds. */
  maximumWaitTime?: number;
  toServiceJourney?: { id: string };
}

/** Where a search starts or ends. */
export interface TripPlace {
  name: string;
  coordinates: Coordinates;
  /** The id of the stop that is meant; without it the coordinates count. */
  place?: string;
}

type Preferences = { [Preference in TravelSearchPreferenceParameter]?: number };

export interface TripsQuery extends Preferences {
  from: TripPlace;
  to: TripPlace;
  when?: string;
  arriveBy: boolean;
  cursor?: string;
  modes: TripModes;
}

export interface TripModes {
  accessMode?: StreetMode;
  directMode?: StreetMode;
  egressMode?: StreetMode;
  transportModes?: { transportMode?: TransportMode; transportSubModes?: TransportSubmode[] }[];
}

export interface NonTransitTripsQuery {
  from: TripPlace;
  to: TripPlace;
  when: string;
  arriveBy: boolean;
  walkSpeed?: number;
  directModes: StreetMode[];
}

export interface TripSearchAnswer {
  trip?: {
    tripPatterns?: TripPattern[];
    nextPageCursor?: string;
    previousPageCursor?: string;
  };
}
