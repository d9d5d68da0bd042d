import type { AxiosRequestConfig } from 'axios';
import { listUnlessNoneFits, readAnswer } from '@/core/api/readAnswer';
import { get, post } from '@/core/api/requests';
import { stringifyUrl } from '@/core/api/stringifyUrl';
import { toQueryString } from '@/core/api/toQueryString';
import { onlyUniques } from '@/core/utils/onlyUniques';
import { EstimatedCallSchema } from '@/domain/transit/callSchemas';
import type {
  DeparturesQuery,
  DeparturesRealtimeData,
  DeparturesRealtimeQuery,
  FavouriteDeparturesQuery,
  NearestStopsQuery,
  StopPlaceGroup,
} from '@/domain/transit/callTypes';
import {
  DeparturesRealtimeSchema,
  DeparturesSchema,
  FavouriteDeparturesSchema,
  NearestStopsSchema,
  StopsDetailsSchema,
} from '@/domain/transit/departureSchemas';
import type { FavoriteDeparture } from '@/features/favorites/types';

const BASE_URL = 'bff/v2/departures';

/** The next departures of some quays; of the favourites among them, if any are given. */
export async function getDepartures(
  query: DeparturesQuery,
  favorites?: FavoriteDeparture[],
  options?: AxiosRequestConfig,
) {
  const url = stringifyUrl(`${BASE_URL}/departures`, toQueryString({ ...query }));
  const { quays } = readAnswer(DeparturesSchema, await post(url, { favorites }, options));
  // Judged as one list: a quay without departures must not hide that those of the others can't be read.
  const calls = quays.flatMap(({ estimatedCalls }) => estimatedCalls);
  return readAnswer(listUnlessNoneFits(EstimatedCallSchema), calls);
}

/** When departures are expected now. */
export async function getRealtimeDepartures(
  query: DeparturesRealtimeQuery,
  options?: AxiosRequestConfig,
): Promise<DeparturesRealtimeData> {
  if (query.quayIds.length === 0) return {};
  const parameters = toQueryString({
    ...query,
    quayIds: query.quayIds.filter(onlyUniques),
    lineIds: query.lineIds?.filter(onlyUniques),
  });
  return readAnswer(
    DeparturesRealtimeSchema,
    await get(stringifyUrl(`${BASE_URL}/realtime`, parameters), options),
  );
}

/** The same for favourite departures that are already known. */
export const getStopPlaceGroupRealtime = (
  groups: StopPlaceGroup[],
  query: Omit<DeparturesRealtimeQuery, 'quayIds' | 'timeRange'>,
  options?: AxiosRequestConfig,
) => {
  const quayIds = groups.flatMap(({ quays }) => quays).map(({ quay }) => quay.id);
  return getRealtimeDepartures({ limit: 100, ...query, quayIds }, options);
};

/** The next departures of favourite lines, by stop place, quay and line. Null when there are no favourites. */
export async function getFavouriteDepartures(
  favorites: FavoriteDeparture[] | undefined,
  query: FavouriteDeparturesQuery,
  options?: AxiosRequestConfig,
) {
  if (!favorites?.length) return null;
  const lines = favorites.map(({ id: _id, visibleOnDashboard: _visibleOnDashboard, ...line }) => line);
  const url = stringifyUrl('/bff/v2/departure-favorites', toQueryString({ ...query }));
  return readAnswer(FavouriteDeparturesSchema, (await post(url, { favorites: lines }, options)) ?? {});
}

export async function getNearestStops(query: NearestStopsQuery, options?: AxiosRequestConfig) {
  const url = stringifyUrl(`${BASE_URL}/stops-nearest`, toQueryString({ ...query }));
  return readAnswer(NearestStopsSchema, await get(url, options));
}

/** Stop places with their quays. */
export async function getStopsDetails({ ids }: { ids: string[] }, options?: AxiosRequestConfig) {
  const url = stringifyUrl(`${BASE_URL}/stops-details`, toQueryString({ ids }));
  return readAnswer(StopsDetailsSchema, await get(url, options));
}
