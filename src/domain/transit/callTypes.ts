import type { LanguageAndTextType } from '@/core/configuration/types';
import type {
  BookingMethod,
  PurchaseWhen,
  TransportMode,
  TransportSubmode,
} from '@/core/journey-planner/enums';
import type { DestinationDisplay } from '@/features/favorites/types';

/** When the traveller wants to leave or arrive. With "now", `date` is when that was chosen. */
export interface SearchTime {
  option: 'now' | 'departure' | 'arrival';
  date: string;
}

/** Browsing departures, choosing favourites among them, or the sheet of the map. */
export type StopPlacesMode = 'Departure' | 'Favourite' | 'Map';

/** A disruption message. */
export interface Situation {
  id: string;
  /** The publisher's number: the same for a disruption that touches several things. */
  situationNumber?: string;
  reportType?: string;
  summary?: LanguageAndTextType[];
  description?: LanguageAndTextType[];
  advice?: LanguageAndTextType[];
  infoLinks?: { uri?: string; label?: string }[];
  validityPeriod?: ValidityPeriod;
}

export interface ValidityPeriod {
  startTime?: string;
  endTime?: string;
}

/** A remark on a line, a journey or a call. */
export interface Notice {
  id: string;
  text?: string;
}

export interface StopPlace {
  id: string;
  name: string;
  description?: string;
  latitude?: number;
  longitude?: number;
  transportMode?: TransportMode[];
  /** Missing when only the id and the name are known. */
  quays?: Quay[];
}

export interface Quay {
  id: string;
  name: string;
  publicCode?: string;
  description?: string;
  situations: Situation[];
  latitude?: number;
  longitude?: number;
  tariffZones?: { id: string }[];
  /** Given for quays of trips and service journeys. */
  stopPlace?: StopPlace;
}

export interface Line {
  id: string;
  publicCode: string;
  transportMode: TransportMode;
  transportSubmode?: TransportSubmode;
  notices: Notice[];
}

/** One call of a service journey at a quay. */
export interface EstimatedCall {
  /** The day that the service journey belongs to. */
  date: string;
  aimedDepartureTime: string;
  expectedDepartureTime: string;
  /** Given once the vehicle has left, for calls of trips and service journeys. */
  actualDepartureTime?: string;
  realtime: boolean;
  cancellation: boolean;
  predictionInaccurate?: boolean;
  stopPositionInPattern: number;
  quay: Quay;
  destinationDisplay: DestinationDisplay;
  serviceJourney: {
    id: string;
    transportMode: TransportMode;
    transportSubmode?: TransportSubmode;
    line: Line;
    notices?: Notice[];
    journeyPattern?: { notices: Notice[] };
  };
  situations: Situation[];
  notices: Notice[];
  bookingArrangements?: BookingArrangements;
}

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

export interface BookingContact {
  phone?: string;
  url?: string;
}

/** How and until when a departure on demand is booked. */
export interface BookingArrangements {
  bookWhen?: PurchaseWhen;
  /** "HH:mm:ss" in Oslo. */
  latestBookingTime?: string;
  /** ISO 8601 duration. */
  minimumBookingPeriod?: string;
  bookingMethods?: BookingMethod[];
  bookingContact?: BookingContact;
}

export interface DeparturesQuery {
  ids: string[];
  numberOfDepartures: number;
  startTime: string;
  limitPerLine?: number;
  /** Seconds. */
  timeRange: number;
}

export interface Departures {
  quays?: { estimatedCalls?: EstimatedCall[] }[];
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

export interface DepartureTimeData {
  aimedDepartureTime: string;
  expectedDepartureTime: string;
  realtime: boolean;
}

/** By quay, then by service journey. */
export type DeparturesRealtimeData = Record<
  string,
  { departures: Record<string, { timeData: DepartureTimeData }> }
>;

export interface FavouriteDeparturesQuery {
  limitPerLine: number;
  startTime: string;
  includeCancelledTrips: boolean;
}

export interface FavouriteDepartures {
  data: StopPlaceGroup[];
}

export interface StopPlaceGroup {
  stopPlace: StopPlace;
  quays: QuayGroup[];
}

export interface QuayGroup {
  quay: Quay;
  group: DepartureGroup[];
}

/** The departures of one variation of a line at a quay. */
export interface DepartureGroup {
  lineInfo?: DepartureLineInfo;
  departures: GroupedDeparture[];
}

export interface DepartureLineInfo {
  lineId: string;
  lineNumber: string;
  /** Only there to find favourites that were saved by this name. */
  lineName?: string;
  destinationDisplay?: DestinationDisplay;
  transportMode: TransportMode;
  transportSubmode?: TransportSubmode;
  quayId: string;
}

export interface GroupedDeparture {
  serviceJourneyId: string;
  /** The day that the service journey belongs to. */
  serviceDate: string;
  aimedTime: string;
  /** When it is expected to leave. */
  time: string;
  realtime?: boolean;
  cancellation?: boolean;
  stopPositionInPattern: number;
  situations: Situation[];
  notices?: Notice[];
  bookingArrangements?: BookingArrangements;
}

export interface NearestStopsQuery {
  latitude: number;
  longitude: number;
  count: number;
  /** Metres. */
  distance: number;
}

export interface NearestStopPlaceNode {
  /** Metres. */
  distance?: number;
  place?: StopPlace;
}

export interface NearestStops {
  nearest?: { edges?: { node?: NearestStopPlaceNode }[] };
}

export interface StopsDetails {
  stopPlaces?: StopPlace[];
}
