import type { z } from 'zod';
import type { Mode, TransportMode, TransportSubmode } from '@/core/journey-planner/enums';
import type { Coordinates } from '@/core/location/types';
import type {
  MapLegSchema,
  ServiceJourneyCallSchema,
  ServiceJourneyMapInfoSchema,
  ServiceJourneySchema,
  VehicleSchema,
} from './serviceJourneySchemas';
import type { Leg, LegPlace } from './tripTypes';

export type MapLeg = z.infer<typeof MapLegSchema>;
export type ServiceJourneyMapInfo = z.infer<typeof ServiceJourneyMapInfoSchema>;
export type ServiceJourneyCall = z.infer<typeof ServiceJourneyCallSchema>;
export type ServiceJourneyWithEstimatedCalls = z.infer<typeof ServiceJourneySchema>;
export type VehicleWithPosition = z.infer<typeof VehicleSchema>;

/** Where the map puts a label. A pair is longitude, then latitude. */
export type MapPosition = Coordinates | LegPlace | [longitude: number, latitude: number];

/** What the travel map shows: a whole trip, or one ride with its vehicle. */
export interface TravelDetailsMapParams {
  legs: Leg[] | MapLeg[];
  fromPlace?: MapPosition;
  toPlace?: MapPosition;
  vehicleWithPosition?: VehicleWithPosition;
  mode?: Mode | TransportMode;
  subMode?: TransportSubmode;
}
