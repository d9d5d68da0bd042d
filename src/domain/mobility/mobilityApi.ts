import type { AxiosRequestConfig } from 'axios';
import type { z } from 'zod';
import { readAnswer } from '@/core/api/readAnswer';
import { get, post } from '@/core/api/requests';
import { stringifyUrl } from '@/core/api/stringifyUrl';
import { toQueryString } from '@/core/api/toQueryString';
import type { Coordinates } from '@/core/location/types';
import type { Language } from '@/core/translations/commons';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import {
  GeofencingZonesSchema,
  StationSchema,
  VehicleQrLookupResultSchema,
  VehicleSchema,
  ViolationsReportingInitSchema,
} from './mobilitySchemas';
import { AssetSchema, ShmoBookingSchema } from './shmoSchemas';
import type {
  InitShmoOneStopBookingBody,
  ParkingViolationReport,
  SendShmoBookingEventBody,
  SendSupportRequestBody,
} from './types';

type Query = Parameters<typeof toQueryString>[0];

/** What anybody may know. Nothing when there is no answer in it. */
export async function getMobilityData<Schema extends z.ZodType>(
  schema: Schema,
  path: string,
  query: Query,
  options?: AxiosRequestConfig,
) {
  const answer = await get(stringifyUrl(`/bff/v2/mobility/${path}`, toQueryString(query)), options);
  return answer ? readAnswer(schema, answer) : undefined;
}

export async function getVehicle(vehicleId: string, options?: AxiosRequestConfig) {
  const answer = await getMobilityData(VehicleSchema, 'vehicle', { ids: vehicleId }, options);
  return answer?.vehicles?.[0] ?? null;
}

const getStation = async (kind: 'bike' | 'car', ids: string, options?: AxiosRequestConfig) =>
  (await getMobilityData(StationSchema, `station/${kind}`, { ids }, options))?.stations?.[0] ?? null;

export const getBikeStation = (stationId: string, options?: AxiosRequestConfig) =>
  getStation('bike', stationId, options);

export const getCarStation = (stationId: string, options?: AxiosRequestConfig) =>
  getStation('car', stationId, options);

/** Where the vehicles of these systems may be ridden and left. */
export async function getGeofencingZones(systemIds: string[], options?: AxiosRequestConfig) {
  if (systemIds.length === 0) return null;
  const answer = await getMobilityData(GeofencingZonesSchema, 'geofencing-zones', { systemIds }, options);
  return answer?.geofencingZones ?? null;
}

/** For what somebody waits for before a busy screen, or on a ride that costs money. */
const quickly: AxiosRequestConfig = { timeout: 10 * ONE_SECOND_MS };

const asTraveller = (language: Language, options?: AxiosRequestConfig): AxiosRequestConfig => ({
  ...options,
  authWithIdToken: true,
  headers: { 'Accept-Language': language, ...options?.headers },
});

/** The ride that the traveller is on; null between rides. */
export async function getActiveShmoBooking(language: Language, options?: AxiosRequestConfig) {
  const answer = await get('/mobility/v1/bookings/active', asTraveller(language, { ...quickly, ...options }));
  return answer ? readAnswer(ShmoBookingSchema, answer) : null;
}

export async function getShmoBooking(bookingId: string, language: Language, options?: AxiosRequestConfig) {
  const path = `/mobility/v1/bookings/${encodeURIComponent(bookingId)}`;
  return readAnswer(ShmoBookingSchema, await get(path, asTraveller(language, { ...quickly, ...options })));
}

export const initShmoOneStopBooking = async (body: InitShmoOneStopBookingBody, language: Language) =>
  readAnswer(ShmoBookingSchema, await post('/mobility/v1/bookings/one-stop', body, asTraveller(language)));

export async function sendShmoBookingEvent(
  bookingId: string,
  event: SendShmoBookingEventBody,
  language: Language,
) {
  const path = `/mobility/v1/bookings/${encodeURIComponent(bookingId)}/event`;
  return readAnswer(ShmoBookingSchema, await post(path, event, asTraveller(language)));
}

export async function getAssetFromQrCode(
  query: Coordinates & { qrCodeUrl: string },
  language: Language,
  options?: AxiosRequestConfig,
) {
  const path = stringifyUrl('/mobility/v1/asset/qr', toQueryString({ ...query }));
  return readAnswer(AssetSchema, await get(path, asTraveller(language, { ...quickly, ...options })));
}

export const sendSupportRequest = (body: SendSupportRequestBody, language: Language, operatorId: string) =>
  post('/mobility/v1/support', body, asTraveller(language, { headers: { 'Operator-Id': operatorId } }));

export const initViolationsReporting = (query: { lat: string; lng: string }, options?: AxiosRequestConfig) =>
  getMobilityData(ViolationsReportingInitSchema, 'violations-reporting/init', query, options);

export const lookupVehicleByQr = (query: { qr: string }, options?: AxiosRequestConfig) =>
  getMobilityData(VehicleQrLookupResultSchema, 'violations-reporting/vehicle', query, {
    ...quickly,
    ...options,
  });

export const sendViolationsReport = (report: ParkingViolationReport, options?: AxiosRequestConfig) =>
  post('/bff/v2/mobility/violations-reporting/report', report, options);
