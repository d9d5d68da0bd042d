import type { OperatorBenefit } from '@/core/configuration/types';
import type { Coordinates } from '@/core/location/types';
import type { FormFactor, ShmoBookingEventType } from './enums';

export type {
  AvailableVehicles,
  GeofencingZone,
  GeofencingZoneRule,
  MobilityBikeStation,
  MobilityCarStation,
  MobilitySystem,
  MobilityTranslatedString,
  MobilityVehicle,
  ParkingViolation,
  SystemGeofencingZones,
  VehiclePricingPlan,
  VehicleQrLookupResult,
  ViolationsReportingInit,
  ViolationsReportingProvider,
} from './mobilitySchemas';
export type { Asset, ShmoBooking } from './shmoSchemas';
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
