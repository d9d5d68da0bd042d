import type {
  Mode,
  TransportMode,
  TransportSubmode,
  VehicleStatusEnumeration,
} from '@/core/journey-planner/enums';
import type { Coordinates } from '@/features/location/types';
import type { EstimatedCall, Line, Notice } from './callTypes';
import type { Leg, LegPlace } from './tripTypes';

/** Where the map puts a label. A pair is longitude, then latitude. */
export type MapPosition = Coordinates | LegPlace | [longitude: number, latitude: number];

/** The route of a service journey. */
export interface ServiceJourneyMapInfo {
  mapLegs: MapLeg[];
  start?: MapPosition;
  stop?: MapPosition;
}

/** A piece of route. It is drawn like the leg of a trip. */
export interface MapLeg {
  mode: Mode;
  transportSubmode?: TransportSubmode;
  /** Drawn pale: the vehicle passes here before or after the traveller's ride. */
  faded?: boolean;
  /** An encoded polyline. */
  pointsOnLink?: { points?: string };
  line?: { flexibleLineType?: string };
}

export interface ServiceJourneyCall extends EstimatedCall {
  forBoarding: boolean;
  forAlighting: boolean;
  expectedArrivalTime: string;
  actualArrivalTime?: string;
}

export interface ServiceJourneyWithEstimatedCalls {
  id: string;
  publicCode?: string;
  transportMode: TransportMode;
  transportSubmode?: TransportSubmode;
  line: Line & { authority?: { id: string } };
  notices: Notice[];
  journeyPattern?: { notices: Notice[] };
  estimatedCalls?: ServiceJourneyCall[];
}

/** A vehicle and where it was last seen. */
export interface VehicleWithPosition {
  serviceJourney: { id: string };
  location?: Coordinates;
  /** Degrees, clockwise from north. */
  bearing?: number;
  lastUpdated: string;
  vehicleStatus?: VehicleStatusEnumeration;
}

/** What the travel map shows: a whole trip, or one ride with its vehicle. */
export interface TravelDetailsMapParams {
  legs: Leg[] | MapLeg[];
  fromPlace?: MapPosition;
  toPlace?: MapPosition;
  vehicleWithPosition?: VehicleWithPosition;
  mode?: Mode | TransportMode;
  subMode?: TransportSubmode;
}
