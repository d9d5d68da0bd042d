import type { AxiosError, AxiosRequestConfig } from 'axios';
import { readAnswer } from '@/core/api/readAnswer';
import { post as request } from '@/core/api/requests';
import { logToBugsnag } from '@/core/error-reporting/errorReporting';
import { TripPatterns, TripPatternSchema, TripSearchAnswerSchema } from './tripSchemas';
import type { NonTransitTripsQuery, TripPlace, TripsQuery } from './tripTypes';

/** Finds trips by public transport, page by page. */
export async function tripsSearch(query: TripsQuery, options?: AxiosRequestConfig) {
  const answer = readAnswer(TripSearchAnswerSchema, await post('bff/v2/trips', toBody(query), options));
  logToBugsnag('results', { patterns: answer.trip?.tripPatterns ?? 'none' });
  return answer;
}

/** Finds trips on foot and by bicycle. */
export const nonTransitTripSearch = async (query: NonTransitTripsQuery, options?: AxiosRequestConfig) =>
  readAnswer(TripPatterns, await post('bff/v2/trips/non-transit', toBody(query), options));

/** Fetches a trip as it is now. */
export async function singleTripSearch(compressedQuery: string | undefined, options?: AxiosRequestConfig) {
  if (!compressedQuery) return undefined;
  // What is known of the trip holds until there is an answer that can be read.
  return readAnswer(TripPatternSchema, await post('/bff/v2/singleTrip', { compressedQuery }, options));
}

const toBody = <Query extends TripsQuery | NonTransitTripsQuery>(query: Query) => ({
  ...query,
  from: toPlaceBody(query.from),
  to: toPlaceBody(query.to),
});

const toPlaceBody = ({ name, coordinates, place }: TripPlace) => ({ name, coordinates, place });

const post = (url: string, body: object, options?: AxiosRequestConfig) =>
  request(url, body, { ...options, skipErrorLogging: isGone });

/** A trip that runs no more is no failure of the app. */
const isGone = (failure: AxiosError) => failure.response?.status === 410;
