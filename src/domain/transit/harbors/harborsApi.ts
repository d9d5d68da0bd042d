import { getList } from '@/core/api/requests';
import { stringifyUrl } from '@/core/api/stringifyUrl';
import { toQueryString } from '@/core/api/toQueryString';
import type { TransportMode, TransportSubmode } from '@/core/journey-planner/enums';
import { OWN_AUTHORITY_ID } from '../ticketsForLegs';
import type { Harbor } from './types';

/** All harbours that boats of these kinds call at. */
export const getStopPlacesByMode = (
  transportModes: TransportMode[],
  transportSubmodes: TransportSubmode[],
  signal?: AbortSignal,
) => getHarbors('mode', { transportModes, transportSubmodes }, signal);

/** The harbours that one gets to from this one. */
export const getStopPlaceConnections = (fromStopPlaceId: string, signal?: AbortSignal) =>
  getHarbors('connections', { fromStopPlaceId }, signal);

const getHarbors = (kind: string, query: Record<string, string | string[]>, signal?: AbortSignal) =>
  getList<Harbor>(
    stringifyUrl(`/bff/v2/stop-places/${kind}`, toQueryString({ authorities: OWN_AUTHORITY_ID, ...query })),
    { signal },
  );
