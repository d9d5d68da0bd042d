import type { AxiosError, AxiosRequestConfig } from 'axios';
import { client } from '@/core/api/client';
import { logToBugsnag } from '@/core/error-reporting/errorReporting';
import type { NonTransitTripsQuery, TripPattern, TripPlace, TripSearchAnswer, TripsQuery } from './tripTypes';

/** Finds trips by public transport, page by page. */
export async function tripsSearch(query: TripsQuery, options?: AxiosRequestConfig) {
  const body = {
    to: toPlaceBody(query.to),
    from: toPlaceBody(query.from),
    when: query.when,
    arriveBy: query.arriveBy,
    cursor: query.cursor,
    transferSlack: query.transferSlack,
    transferPenalty: query.transferPenalty,
    waitReluctance: query.waitReluctance,
    walkReluctance: query.walkReluctance,
    walkSpeed: query.walkSpeed,
    modes: query.modes,
  };
  const answer = await post<TripSearchAnswer>('bff/v2/trips', body, options);
  logToBugsnag('results', { patterns: answer.trip?.tripPatterns ?? 'none' });
  return answer;
}

/** Finds trips on foot and by bicycle. */
export const nonTransitTripSearch = (query: NonTransitTripsQuery, options?: AxiosRequestConfig) =>
  post<TripPattern[]>(
    'bff/v2/trips/non-transit',
    {
      to: toPlaceBody(query.to),
      from: toPlaceBody(query.from),
      when: query.when,
      arriveBy: query.arriveBy,
      walkSpeed: query.walkSpeed,
      directModes: query.directModes,
    },
    options,
  );

/** Fetches a trip as it is now. */
export const singleTripSearch = async (compressedQuery: string | undefined, options?: AxiosRequestConfig) =>
  compressedQuery ? post<TripPattern>('/bff/v2/singleTrip', { compressedQuery }, options) : undefined;

const toPlaceBody = ({ name, coordinates, place }: TripPlace) => ({ name, coordinates, place });

async function post<Answer>(url: string, body: object, options?: AxiosRequestConfig) {
  const { data } = await client.post<Answer>(url, body, { ...options, skipErrorLogging: isGone });
  return data;
}

/** A trip that runs no more is no failure of the app. */
const isGone = (failure: AxiosError) => failure.response?.status === 410;
