import { z } from 'zod';
import { ifKnown, listUnlessNoneFits, readAnswer } from '@/core/api/readAnswer';
import { get } from '@/core/api/requests';
import { stringifyUrl } from '@/core/api/stringifyUrl';
import { toQueryString } from '@/core/api/toQueryString';
import type { TransportMode, TransportSubmode } from '@/core/journey-planner/enums';
import { OWN_AUTHORITY_ID } from '../ticketsForLegs';

/** A place that boat tickets are sold to and from. */
export const HarborSchema = z.object({
  /** That of its stop place. */
  id: z.string(),
  name: z.string(),
  latitude: ifKnown(z.number()),
  longitude: ifKnown(z.number()),
});

/** All harbours that boats of these kinds call at. */
export const getStopPlacesByMode = (
  transportModes: TransportMode[],
  transportSubmodes: TransportSubmode[],
  signal?: AbortSignal,
) => getHarbors('mode', { transportModes, transportSubmodes }, signal);

/** The harbours that one gets to from this one. */
export const getStopPlaceConnections = (fromStopPlaceId: string, signal?: AbortSignal) =>
  getHarbors('connections', { fromStopPlaceId }, signal);

async function getHarbors(kind: string, query: Record<string, string | string[]>, signal?: AbortSignal) {
  const parameters = toQueryString({ authorities: OWN_AUTHORITY_ID, ...query });
  const answer = await get(stringifyUrl(`/bff/v2/stop-places/${kind}`, parameters), { signal });
  return readAnswer(listUnlessNoneFits(HarborSchema), answer ?? []);
}
