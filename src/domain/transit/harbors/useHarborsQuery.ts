/*
 * Turns the transport modes of a ticket type into the journey planner's own values and loads
 * harbours with them through TanStack Query. A start harbour switches the request from a search by
 * mode to its connections. Results count as fresh for an hour, so screens that ask for the same
 * thing share one answer.
 */
import { useQuery } from '@tanstack/react-query';
import type { ProductTypeTransportModes } from '@/core/configuration/types';
import { TransportMode, TransportSubmode } from '@/core/journey-planner/enums';
import { enumFromString } from '@/core/utils/enumFromString';
import { isDefined } from '@/core/utils/isDefined';
import { onlyUniques } from '@/core/utils/onlyUniques';
import { ONE_HOUR_MS } from '@/core/utils/timeConstants';
import { getStopPlaceConnections, getStopPlacesByMode } from './harborsApi';

/** The harbours that one gets to from a harbour, or else all that the boats of a kind of ticket call at. */
export function useHarborsQuery(fromHarborId?: string, transportModes?: ProductTypeTransportModes[]) {
  // The water default holds only when transportModes is undefined; an empty array gives an empty
  // list of modes.
  const modes = transportModes
    ? pick(TransportMode, transportModes, ({ mode }) => mode)
    : [TransportMode.Water];
  const submodes = transportModes
    ? pick(TransportSubmode, transportModes, ({ subMode }) => subMode)
    : [TransportSubmode.HighSpeedPassengerService, TransportSubmode.HighSpeedVehicleService];
  return useQuery({
    queryKey: ['harbors', { connectionFrom: fromHarborId }, modes, submodes],
    // The signal aborts the request when the query is cancelled.
    queryFn: ({ signal }) =>
      fromHarborId
        ? getStopPlaceConnections(fromHarborId, signal)
        : getStopPlacesByMode(modes, submodes, signal),
    staleTime: ONE_HOUR_MS,
    gcTime: ONE_HOUR_MS,
  });
}

/** What the journey planner knows of these, each once. */
const pick = <Value extends string>(
  known: Record<string, Value>,
  transportModes: ProductTypeTransportModes[],
  read: (transportMode: ProductTypeTransportModes) => string | undefined,
) =>
  transportModes
    .map((transportMode) => enumFromString(known, read(transportMode)))
    .filter(isDefined)
    .filter(onlyUniques);
