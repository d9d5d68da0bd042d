import type { Feature } from 'geojson';
import { z } from 'zod';
import { FormFactor } from './enums';
import { scootersOnMap } from './mapItemKinds';

/** What the map's vector tiles say of shared vehicles. */
const pointFeatureOf = <Properties extends z.ZodType>(properties: Properties) =>
  z.object({
    type: z.literal('Feature'),
    geometry: z.object({
      type: z.literal('Point'),
      coordinates: z.union([
        z.tuple([z.number().min(-180).max(180), z.number().min(-90).max(90)]),
        z.tuple([z.number().min(-180).max(180), z.number().min(-90).max(90), z.number()]),
      ]),
    }),
    properties,
  });

export const VehiclePropertiesSchema = z.object({
  id: z.string(),
  system_id: z.string(),
  count: z.number(),
  vehicle_type_form_factor: z.enum(FormFactor),
});

export const ClusterOfVehiclesPropertiesSchema = z.strictObject({
  count: z.number(),
  vehicle_type_form_factor: z.enum(FormFactor),
});

export const VehicleFeatureSchema = pointFeatureOf(VehiclePropertiesSchema);

export const VehiclesClusteredFeatureSchema = pointFeatureOf(
  z.union([VehiclePropertiesSchema, ClusterOfVehiclesPropertiesSchema]),
);

export const StationFeatureSchema = pointFeatureOf(
  z.object({
    id: z.string(),
    system_id: z.string(),
    vehicle_type_form_factor: z.enum(FormFactor),
    num_vehicles_available: z.number(),
    capacity: z.number(),
    is_virtual_station: z.boolean(),
  }),
);

const hasFormFactor = ({ properties }: Feature, ...formFactors: FormFactor[]) =>
  formFactors.includes(properties?.vehicle_type_form_factor);

export const isClusterOfVehicles = (properties: unknown) =>
  ClusterOfVehiclesPropertiesSchema.safeParse(properties).success;

const isVehicleFeature = (feature: Feature) => VehicleFeatureSchema.safeParse(feature).success;

export const isVehiclesClusteredFeature = (feature: Feature) =>
  VehiclesClusteredFeatureSchema.safeParse(feature).success;

export const isStation = (feature: Feature) => StationFeatureSchema.safeParse(feature).success;

export const isScooter = (feature: Feature) =>
  isVehicleFeature(feature) && hasFormFactor(feature, ...scootersOnMap);

/** Also true of several bicycles drawn as one. */
export const isBicycle = (feature: Feature) =>
  isVehiclesClusteredFeature(feature) && hasFormFactor(feature, FormFactor.Bicycle) && !isStation(feature);

export const isBikeStation = (feature: Feature) =>
  isStation(feature) && hasFormFactor(feature, FormFactor.Bicycle);

export const isCarStation = (feature: Feature) =>
  isStation(feature) && hasFormFactor(feature, FormFactor.Car);
