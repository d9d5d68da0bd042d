import type { AxiosRequestConfig } from 'axios';
import { get, getIfAny } from '@/core/api/requests';
import { stringifyUrl } from '@/core/api/stringifyUrl';
import { toQueryString } from '@/core/api/toQueryString';
import type {
  ServiceJourneyMapInfo,
  ServiceJourneyWithEstimatedCalls,
  VehicleWithPosition,
} from './serviceJourneyTypes';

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
): Promise<ServiceJourneyMapInfo> {
  const url = getUrl(serviceJourneyId, 'polyline', { fromQuayId, toQuayId });
  return { mapLegs: [], ...(await getIfAny<ServiceJourneyMapInfo>(url)) };
}

/** A journey with all its calls. */
export async function getServiceJourneyWithEstimatedCalls(
  serviceJourneyId: string,
  serviceDate: string,
  options?: AxiosRequestConfig,
) {
  const url = getUrl(serviceJourneyId, 'calls', { date: serviceDate });
  return (await get<{ value: ServiceJourneyWithEstimatedCalls }>(url, options)).value;
}

/** Where the vehicles of these journeys are. Null when no journey is asked for. */
export async function getServiceJourneyVehicles(
  serviceJourneyIds: string[] | undefined,
  options?: AxiosRequestConfig,
) {
  if (!serviceJourneyIds?.length) return null;
  const url = stringifyUrl('/bff/v2/vehicles/service-journeys', toQueryString({ serviceJourneyIds }));
  return getIfAny<VehicleWithPosition[]>(url, options);
}
