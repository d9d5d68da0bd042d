import type { Feature, FeatureCollection, Geometry } from 'geojson';
import type { LanguageAndTextType, OperatorBenefit } from '@/core/configuration/types';
import type { Coordinates } from '@/features/location/types';
import type { FormFactor, PropulsionType, ShmoBookingEventType } from './enums';
import type { PricingSegment } from './shmoSchemas';

export type { Asset, PricingSegment, ShmoBooking, ShmoPricingPlan } from './shmoSchemas';
export type { SendSupportRequestBody, SupportRequestInput } from './supportRequest';

/** Which firms' vehicles of one kind the map shows. */
export interface OperatorFilter {
  showAll: boolean;
  operators: string[];
}

/** A kind without an entry shows nothing. */
export type MobilityFilter = Partial<Record<FormFactor, OperatorFilter>>;

/** What the traveller wants to see on the map. */
export interface MapFilter {
  mobility: MobilityFilter;
}

/** The circle for which vehicles and stations are loaded. */
export interface MobilityArea {
  lat: number;
  lon: number;
  /** In metres. */
  range: number;
}

export interface MobilityTranslatedString {
  translation: LanguageAndTextType[];
}

type LinkByPhone = Partial<Record<'ios' | 'android', string>>;

/** A firm's vehicles of one place. */
export interface MobilitySystem {
  id: string;
  name: MobilityTranslatedString;
  operator: { id: string; name: MobilityTranslatedString };
  rentalApps?: Partial<Record<'ios' | 'android', { storeUri?: string }>>;
  brandAssets?: { brandImageUrl?: string; brandImageUrlDark?: string };
}

export interface VehiclePricingPlan {
  /** What unlocking costs, in kroner. */
  price: number;
  perMinPricing?: Pick<PricingSegment, 'rate'>[];
  perKmPricing?: Pick<PricingSegment, 'rate'>[];
}

interface MobilityItem {
  id: string;
  lat: number;
  lon: number;
  system: MobilitySystem;
  /** They open it in the operator's own app. */
  rentalUris?: LinkByPhone;
}

/** A scooter or bicycle that stands in the street. */
export interface MobilityVehicle extends MobilityItem {
  vehicleType: { id: string; formFactor: FormFactor; propulsionType: PropulsionType };
  pricingPlan: VehiclePricingPlan;
  currentFuelPercent?: number;
  currentRangeMeters: number;
}

export interface AvailableVehicles {
  vehicleType: { id: string; formFactor: FormFactor; vehicleImage?: string };
  count: number;
}

interface MobilityStation extends MobilityItem {
  __typename: 'Station';
  name: MobilityTranslatedString;
  capacity: number;
  numDocksAvailable?: number;
  vehicleTypesAvailable?: AvailableVehicles[];
}
export type MobilityBikeStation = MobilityStation;
export type MobilityCarStation = MobilityStation;

/** Of the rules for a vehicle, the first one counts. */
export interface GeofencingZoneRule {
  /** Any type, unless given. */
  vehicleTypeIds?: string[];
  /** Whether a ride may start and end here. */
  rideAllowed?: boolean;
  rideThroughAllowed?: boolean;
  maximumSpeedKph?: number | string;
  /** Vehicles are to be left at stations. */
  stationParking?: boolean;
}

export interface GeofencingZoneProperties {
  rules?: GeofencingZoneRule[];
  /** Polygons of rings, in place of the geometry's own coordinates. */
  polylineEncodedMultiPolygon?: string[][];
}

export type GeofencingZone<Properties = GeofencingZoneProperties> = Feature<Geometry, Properties>;

export interface SystemGeofencingZones<Properties = GeofencingZoneProperties> {
  geojson?: FeatureCollection<Geometry, Properties>;
}

/** What an operator gives to travellers with certain tickets. */
export type GivenBenefit = OperatorBenefit & { operatorId: string };

export interface InitShmoOneStopBookingBody {
  /** The stored card that pays. */
  recurringPaymentId: number;
  /** Where the traveller stands. */
  coordinates: Coordinates;
  assetId?: string;
  operatorId: string;
}

export type SendShmoBookingEventBody =
  | { event: typeof ShmoBookingEventType.START_FINISHING }
  | {
      event: typeof ShmoBookingEventType.FINISH;
      fileName: string;
      fileType: string;
      /** The photo in base64, without a prefix. */
      fileData: string;
    };

export interface ViolationsReportingProvider {
  id: number;
  name: string;
  image?: { base64: string };
}

export interface ParkingViolation {
  code: string;
}

export interface ViolationsReportingInit {
  violations?: ParkingViolation[];
  providers?: ViolationsReportingProvider[];
}

export interface VehicleQrLookupResult {
  provider_id: number;
  vehicle_id: string;
}

export interface ParkingViolationReport {
  appId?: string;
  /** In base64, without a prefix. */
  image: string;
  imageType: string;
  latitude: number;
  longitude: number;
  providerId?: number;
  qr?: string;
  violations: string[];
  timestamp: string;
}
