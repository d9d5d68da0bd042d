import { useQuery } from '@tanstack/react-query';
import type { AxiosRequestConfig } from 'axios';
import { client } from '@/core/api/client';
import { stringifyUrl } from '@/core/api/stringifyUrl';
import { toQueryString } from '@/core/api/toQueryString';
import { VehicleStatusEnumeration } from '@/core/journey-planner/enums';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useIsFocusedAndActive } from '@/core/utils/useIsFocusedAndActive';
import type { VehicleWithPosition } from '../serviceJourneyTypes';

/** Where the vehicles of these journeys are, as long as the traveller can see the screen. */
export function useGetServiceJourneyVehiclesQuery(serviceJourneyIds: string[], enabled = true) {
  const isVisible = useIsFocusedAndActive();
  return useQuery({
    queryKey: ['serviceJourneyVehicles', ...serviceJourneyIds],
    queryFn: ({ signal }) => getServiceJourneyVehicles(serviceJourneyIds, { signal }),
    enabled: enabled && isVisible,
    refetchInterval: 20 * ONE_SECOND_MS,
    initialData: [],
    // There is nothing to follow of a cancelled journey.
    select: (vehicles) =>
      vehicles?.filter(({ vehicleStatus }) => vehicleStatus !== VehicleStatusEnumeration.Cancelled),
  });
}

/** Null when no journey is asked for. */
export async function getServiceJourneyVehicles(
  serviceJourneyIds: string[] | undefined,
  options?: AxiosRequestConfig,
) {
  if (!serviceJourneyIds?.length) return null;
  const url = stringifyUrl('/bff/v2/vehicles/service-journeys', toQueryString({ serviceJourneyIds }));
  return (await client.get<VehicleWithPosition[]>(url, options)).data;
}
