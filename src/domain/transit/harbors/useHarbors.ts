import { useQuery } from '@tanstack/react-query';
import { client } from '@/core/api/client';
import { stringifyUrl } from '@/core/api/stringifyUrl';
import { toQueryString } from '@/core/api/toQueryString';
import { TransportMode, TransportSubmode } from '@/core/journey-planner/enums';
import { ONE_HOUR_MS } from '@/core/utils/timeConstants';
import type { Harbor } from '@/features/purchase/types';
import { OWN_AUTHORITY_ID } from '../ticketsForLegs';

const modes = [TransportMode.Water];
const submodes = [TransportSubmode.HighSpeedPassengerService, TransportSubmode.HighSpeedVehicleService];

/** The harbours that boat tickets are sold for; none until they have come. */
export function useHarbors() {
  const { data = [] } = useQuery({
    queryKey: ['harbors', { connectionFrom: undefined }, modes, submodes],
    queryFn: ({ signal }) => getStopPlacesByMode(modes, submodes, signal),
    staleTime: ONE_HOUR_MS,
    gcTime: ONE_HOUR_MS,
  });
  return { data };
}

async function getStopPlacesByMode(
  transportModes: TransportMode[],
  transportSubmodes: TransportSubmode[],
  signal: AbortSignal,
) {
  const query = toQueryString({ authorities: OWN_AUTHORITY_ID, transportModes, transportSubmodes });
  return (await client.get<Harbor[]>(stringifyUrl('/bff/v2/stop-places/mode', query), { signal })).data;
}
