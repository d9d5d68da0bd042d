import type { AxiosRequestConfig } from 'axios';
import { z } from 'zod';
import { listOfWhatFits, textOf } from '@/core/api/readAnswer';
import type { FormFactor } from '@/domain/mobility/enums';
import { getMobilityData } from '@/domain/mobility/mobilityApi';
import { AvailableVehicles, place } from '@/domain/mobility/mobilitySchemas';

/** The circle for which vehicles and stations are loaded. */
export interface MobilityArea {
  lat: number;
  lon: number;
  /** In metres. */
  range: number;
}

/** All that is known of thousands would make the map halt. */
const VehicleOnMap = z.object({
  ...place,
  vehicleType: z.object({ formFactor: textOf<FormFactor>() }),
  currentFuelPercent: z.number().optional(),
});
export type VehicleOnMap = z.infer<typeof VehicleOnMap>;

const VehiclesSchema = z.object({
  bicycles: listOfWhatFits(VehicleOnMap).optional(),
  scooters: listOfWhatFits(VehicleOnMap).optional(),
});

const StationOnMap = z.object({
  ...place,
  __typename: z.string().optional(),
  vehicleTypesAvailable: z.array(AvailableVehicles).optional(),
});
export type StationOnMap = z.infer<typeof StationOnMap>;

const StationsSchema = z.object({
  bicycles: listOfWhatFits(StationOnMap).optional(),
  cars: listOfWhatFits(StationOnMap).optional(),
});

/** An empty list of operators stands for all of them. */
interface VehiclesRequest extends MobilityArea {
  includeBicycles: boolean;
  bicycleOperators: string[];
  includeScooters: boolean;
  scooterOperators: string[];
}

export async function getVehicles(
  request: VehiclesRequest,
  options?: AxiosRequestConfig,
): Promise<z.infer<typeof VehiclesSchema>> {
  if (!request.includeBicycles && !request.includeScooters) return {};
  const query = { ...request, range: Math.ceil(request.range) };
  return (await getMobilityData(VehiclesSchema, 'vehicles_v2', query, options)) ?? {};
}

interface StationsRequest extends MobilityArea {
  includeBicycles: boolean;
  bicycleOperators: string[];
  includeCars: boolean;
  carOperators: string[];
}

export async function getStations(
  request: StationsRequest,
  options?: AxiosRequestConfig,
): Promise<z.infer<typeof StationsSchema>> {
  if (!request.includeBicycles && !request.includeCars) return {};
  const query = { ...request, range: Math.ceil(request.range) };
  return (await getMobilityData(StationsSchema, 'stations_v2', query, options)) ?? {};
}
