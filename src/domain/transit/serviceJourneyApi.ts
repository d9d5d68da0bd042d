import type { AxiosRequestConfig } from 'axios';
import { z } from 'zod';
import { listOfWhatFits, readAnswer } from '@/core/api/readAnswer';
import { get } from '@/core/api/requests';
import { stringifyUrl } from '@/core/api/stringifyUrl';
import { toQueryString } from '@/core/api/toQueryString';
import { ServiceJourneyMapInfoSchema, ServiceJourneySchema, VehicleSchema } from './serviceJourneySchemas';

const getUrl = (serviceJourneyId: string, resource: string, query: Parameters<typeof toQueryString>[0]) =>
  stringifyUrl(
    `bff/v2/servicejourney/${encodeURIComponent(serviceJourneyId)}/${resource}`,
    toQueryString(query),
  );

/** The route of a journey; what lies outside the two quays is faded. */
export async function getServiceJourneyMapLegs(
  serviceJourneyId: string,
  fromQuayId?: string | null,
  toQuayId?: string | null,
) {
  const url = getUrl(serviceJourneyId, 'polyline', { fromQuayId, toQuayId });
  return readAnswer(ServiceJourneyMapInfoSchema, (await get(url)) ?? {});
}

/** A journey with all its calls. */
export async function getServiceJourneyWithEstimatedCalls(
  serviceJourneyId: string,
  serviceDate: string,
  options?: AxiosRequestConfig,
) {
  const url = getUrl(serviceJourneyId, 'calls', { date: serviceDate });
  return readAnswer(z.object({ value: ServiceJourneySchema }), await get(url, options)).value;
}

/** Where the vehicles of these journeys are. Null when no journey is asked for. */
export async function getServiceJourneyVehicles(
  serviceJourneyIds: string[] | undefined,
  options?: AxiosRequestConfig,
) {
  if (!serviceJourneyIds?.length) return null;
  const url = stringifyUrl('/bff/v2/vehicles/service-journeys', toQueryString({ serviceJourneyIds }));
  return readAnswer(listOfWhatFits(VehicleSchema), (await get(url, options)) ?? []);
}
