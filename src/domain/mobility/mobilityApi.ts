import type { AxiosRequestConfig } from 'axios';
import { get, getIfAny, post } from '@/core/api/requests';
import { stringifyUrl } from '@/core/api/stringifyUrl';
import { toQueryString } from '@/core/api/toQueryString';
import type { Language } from '@/core/translations/commons';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import type { Coordinates } from '@/features/location/types';
import { type Asset, AssetSchema, type ShmoBooking, ShmoBookingSchema } from './shmoSchemas';
import type {
  InitShmoOneStopBookingBody,
  MobilityArea,
  MobilityBikeStation,
  MobilityCarStation,
  MobilityVehicle,
  ParkingViolationReport,
  SendShmoBookingEventBody,
  SendSupportRequestBody,
  SystemGeofencingZones,
  VehicleQrLookupResult,
  ViolationsReportingInit,
} from './types';

type Query = Parameters<typeof toQueryString>[0];

/** What anybody may know. */
const getData = <Answer>(path: string, query: Query, options?: AxiosRequestConfig) =>
  getIfAny<Answer>(stringifyUrl(`/bff/v2/mobility/${path}`, toQueryString(query)), options);

/** An empty list of operators stands for all of them. */
interface VehiclesRequest extends MobilityArea {
  includeBicycles: boolean;
  bicycleOperators: string[];
  includeScooters: boolean;
  scooterOperators: string[];
}
interface Vehicles {
  bicycles?: MobilityVehicle[];
  scooters?: MobilityVehicle[];
}

export async function getVehicles(request: VehiclesRequest, options?: AxiosRequestConfig): Promise<Vehicles> {
  if (!request.includeBicycles && !request.includeScooters) return {};
  const query = { ...request, range: Math.ceil(request.range) };
  return (await getData<Vehicles>('vehicles_v2', query, options)) ?? {};
}

export async function getVehicle(vehicleId: string, options?: AxiosRequestConfig) {
  const answer = await getData<{ vehicles?: MobilityVehicle[] }>('vehicle', { ids: vehicleId }, options);
  return answer?.vehicles?.[0] ?? null;
}

interface StationsRequest extends MobilityArea {
  includeBicycles: boolean;
  bicycleOperators: string[];
  includeCars: boolean;
  carOperators: string[];
}
interface Stations {
  bicycles?: MobilityBikeStation[];
  cars?: MobilityCarStation[];
}

export async function getStations(request: StationsRequest, options?: AxiosRequestConfig): Promise<Stations> {
  if (!request.includeBicycles && !request.includeCars) return {};
  const query = { ...request, range: Math.ceil(request.range) };
  return (await getData<Stations>('stations_v2', query, options)) ?? {};
}

const getStation = async <Station>(kind: 'bike' | 'car', ids: string, options?: AxiosRequestConfig) =>
  (await getData<{ stations?: Station[] }>(`station/${kind}`, { ids }, options))?.stations?.[0] ?? null;

export const getBikeStation = (stationId: string, options?: AxiosRequestConfig) =>
  getStation<MobilityBikeStation>('bike', stationId, options);

export const getCarStation = (stationId: string, options?: AxiosRequestConfig) =>
  getStation<MobilityCarStation>('car', stationId, options);

/** Where the vehicles of these systems may be ridden and left. */
export async function getGeofencingZones(systemIds: string[], options?: AxiosRequestConfig) {
  if (systemIds.length === 0) return null;
  type Answer = { geofencingZones?: SystemGeofencingZones[] };
  return (await getData<Answer>('geofencing-zones', { systemIds }, options))?.geofencingZones ?? null;
}

/** For what somebody waits for before a busy screen, or on a ride that costs money. */
const quickly: AxiosRequestConfig = { timeout: 10 * ONE_SECOND_MS };

const asTraveller = (language: Language, options?: AxiosRequestConfig): AxiosRequestConfig => ({
  ...options,
  authWithIdToken: true,
  headers: { 'Accept-Language': language, ...options?.headers },
});

/** The ride that the traveller is on; null between rides. */
export async function getActiveShmoBooking(
  language: Language,
  options?: AxiosRequestConfig,
): Promise<ShmoBooking | null> {
  const answer = await getIfAny(
    '/mobility/v1/bookings/active',
    asTraveller(language, { ...quickly, ...options }),
  );
  return answer ? ShmoBookingSchema.parse(answer) : null;
}

export const getShmoBooking = async (
  bookingId: string,
  language: Language,
  options?: AxiosRequestConfig,
): Promise<ShmoBooking> =>
  ShmoBookingSchema.parse(
    await get(`/mobility/v1/bookings/${bookingId}`, asTraveller(language, { ...quickly, ...options })),
  );

export const initShmoOneStopBooking = async (
  body: InitShmoOneStopBookingBody,
  language: Language,
): Promise<ShmoBooking> =>
  ShmoBookingSchema.parse(await post('/mobility/v1/bookings/one-stop', body, asTraveller(language)));

export const sendShmoBookingEvent = async (
  bookingId: string,
  event: SendShmoBookingEventBody,
  language: Language,
): Promise<ShmoBooking> =>
  ShmoBookingSchema.parse(
    await post(`/mobility/v1/bookings/${bookingId}/event`, event, asTraveller(language)),
  );

export const getAssetFromQrCode = async (
  query: Coordinates & { qrCodeUrl: string },
  language: Language,
  options?: AxiosRequestConfig,
): Promise<Asset> => {
  const path = stringifyUrl('/mobility/v1/asset/qr', toQueryString({ ...query }));
  return AssetSchema.parse(await get(path, asTraveller(language, { ...quickly, ...options })));
};

export const sendSupportRequest = (body: SendSupportRequestBody, language: Language, operatorId: string) =>
  post('/mobility/v1/support', body, asTraveller(language, { headers: { 'Operator-Id': operatorId } }));

export const initViolationsReporting = (query: { lat: string; lng: string }, options?: AxiosRequestConfig) =>
  getData<ViolationsReportingInit>('violations-reporting/init', query, options);

export const lookupVehicleByQr = (query: { qr: string }, options?: AxiosRequestConfig) =>
  getData<VehicleQrLookupResult>('violations-reporting/vehicle', query, { ...quickly, ...options });

export const sendViolationsReport = (report: ParkingViolationReport, options?: AxiosRequestConfig) =>
  post('/bff/v2/mobility/violations-reporting/report', report, options);
