import type { z } from 'zod';
import type { TravelSearchPreferenceParameter } from '@/core/configuration/types';
import type { StreetMode, TransportMode, TransportSubmode } from '@/core/journey-planner/enums';
import type { Coordinates } from '@/core/location/types';
import type {
  InterchangeSchema,
  LegLineSchema,
  LegPlaceSchema,
  LegSchema,
  TripPatternSchema,
} from './tripSchemas';

export type { SearchTime } from './callTypes';

export type TripPattern = z.infer<typeof TripPatternSchema>;

/** The search gives each trip that it shows a key of its own. */
export type TripPatternWithKey = TripPattern & { key: string };

export type Leg = z.infer<typeof LegSchema>;
export type LegLine = z.infer<typeof LegLineSchema>;
export type LegPlace = z.infer<typeof LegPlaceSchema>;
export type Interchange = z.infer<typeof InterchangeSchema>;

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
