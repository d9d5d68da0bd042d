import { z } from 'zod';
import { listOfWhatFits, textOf } from '@/core/api/readAnswer';
import { LanguageAndTextTypeArray } from '@/core/configuration/schemas/languageAndText';
import type { FormFactor, PropulsionType } from './enums';

/** What anybody may know of shared vehicles. What only describes them may be missing. */

export const place = { id: z.string(), lat: z.number(), lon: z.number() };

export const AvailableVehicles = z.object({
  vehicleType: z.object({
    id: z.string(),
    formFactor: textOf<FormFactor>(),
    vehicleImage: z.string().optional(),
  }),
  count: z.number(),
});
export type AvailableVehicles = z.infer<typeof AvailableVehicles>;

const MobilityTranslatedString = z.object({ translation: LanguageAndTextTypeArray });
export type MobilityTranslatedString = z.infer<typeof MobilityTranslatedString>;

const onPhones = <Schema extends z.ZodType>(schema: Schema) =>
  z.object({ ios: schema.optional(), android: schema.optional() });

/** A firm's vehicles of one place. */
const MobilitySystem = z.object({
  id: z.string(),
  name: MobilityTranslatedString.optional(),
  operator: z.object({ id: z.string(), name: MobilityTranslatedString.optional() }),
  rentalApps: onPhones(z.object({ storeUri: z.string().optional() })).optional(),
  brandAssets: z
    .object({ brandImageUrl: z.string().optional(), brandImageUrlDark: z.string().optional() })
    .optional(),
});
export type MobilitySystem = z.infer<typeof MobilitySystem>;

const rental = {
  system: MobilitySystem,
  /** They open it in the operator's own app. */
  rentalUris: onPhones(z.string()).optional(),
};

const Rates = z.array(z.object({ rate: z.number() }));

export const VehiclePricingPlan = z.object({
  /** What unlocking costs, in kroner. */
  price: z.number(),
  perMinPricing: Rates.optional(),
  perKmPricing: Rates.optional(),
});
export type VehiclePricingPlan = z.infer<typeof VehiclePricingPlan>;

/** A scooter or bicycle that stands in the street. */
const MobilityVehicle = z.object({
  ...place,
  ...rental,
  vehicleType: z.object({
    id: z.string(),
    formFactor: textOf<FormFactor>(),
    propulsionType: textOf<PropulsionType>().optional(),
  }),
  pricingPlan: VehiclePricingPlan,
  currentFuelPercent: z.number().optional(),
  currentRangeMeters: z.number().optional(),
});
export type MobilityVehicle = z.infer<typeof MobilityVehicle>;

export const VehicleSchema = z.object({ vehicles: listOfWhatFits(MobilityVehicle).optional() });

const MobilityStation = z.object({
  ...place,
  ...rental,
  name: MobilityTranslatedString.optional(),
  capacity: z.number().optional(),
  vehicleTypesAvailable: z.array(AvailableVehicles).optional(),
  numDocksAvailable: z.number().optional(),
});
export type MobilityBikeStation = z.infer<typeof MobilityStation>;
export type MobilityCarStation = MobilityBikeStation;

export const StationSchema = z.object({ stations: listOfWhatFits(MobilityStation).optional() });

/** Of the rules for a vehicle, the first one counts. */
const GeofencingZoneRule = z.object({
  /** Any type, unless given. */
  vehicleTypeIds: z.array(z.string()).optional(),
  /** Whether a ride may start and end here. */
  rideAllowed: z.boolean().optional(),
  rideThroughAllowed: z.boolean().optional(),
  maximumSpeedKph: z.union([z.number(), z.string()]).optional(),
  /** Vehicles are to be left at stations. */
  stationParking: z.boolean().optional(),
});
export type GeofencingZoneRule = z.infer<typeof GeofencingZoneRule>;

/** Outlines are long: a plain loop checks them in no time. */
const isOutline = (value: unknown) =>
  Array.isArray(value) &&
  value.every((rings) => Array.isArray(rings) && rings.every((ring) => typeof ring === 'string'));

const GeofencingZone = z.object({
  properties: z.object({
    rules: z.array(GeofencingZoneRule).optional(),
    /** Polygons of rings, in place of the geometry's own coordinates. */
    polylineEncodedMultiPolygon: z.custom<string[][]>(isOutline),
  }),
});
export type GeofencingZone = z.infer<typeof GeofencingZone>;

const SystemGeofencingZones = z.object({
  geojson: z.object({ features: listOfWhatFits(GeofencingZone) }).optional(),
});
export type SystemGeofencingZones = z.infer<typeof SystemGeofencingZones>;

export const GeofencingZonesSchema = z.object({
  geofencingZones: listOfWhatFits(SystemGeofencingZones).optional(),
});

const ParkingViolation = z.object({ code: z.string() });
export type ParkingViolation = z.infer<typeof ParkingViolation>;

const ViolationsReportingProvider = z.object({
  id: z.number(),
  name: z.string(),
  image: z.object({ base64: z.string() }).optional(),
});
export type ViolationsReportingProvider = z.infer<typeof ViolationsReportingProvider>;

export const ViolationsReportingInitSchema = z.object({
  violations: listOfWhatFits(ParkingViolation).default([]),
  providers: listOfWhatFits(ViolationsReportingProvider).default([]),
});
export type ViolationsReportingInit = z.infer<typeof ViolationsReportingInitSchema>;

export const VehicleQrLookupResultSchema = z.object({ provider_id: z.number(), vehicle_id: z.string() });
export type VehicleQrLookupResult = z.infer<typeof VehicleQrLookupResultSchema>;
