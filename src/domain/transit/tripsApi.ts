import type { AxiosError, AxiosRequestConfig } from 'axios';
import { demandAnswer, post as request } from '@/core/api/requests';
import { logToBugsnag } from '@/core/error-reporting/errorReporting';
import type { NonTransitTripsQuery, TripPattern, TripPlace, TripSearchAnswer, TripsQuery } from './tripTypes';

/** Finds trips by public transport, page by page. */
export async function tripsSearch(query: TripsQuery, options?: AxiosRequestConfig) {
  const answer = await post<TripSearchAnswer>('bff/v2/trips', toBody(query), options);
  logToBugsnag('results', { patterns: answer.trip?.tripPatterns ?? 'none' });
  return answer;
}

/** Finds trips on foot and by bicycle. */
export const nonTransitTripSearch = (query: NonTransitTripsQuery, options?: AxiosRequestConfig) =>
  post<TripPattern[]>('bff/v2/trips/non-transit', toBody(query), options);

/** Fetches a trip as it is now. */
export async function singleTripSearch(compressedQuery: string | undefined, options?: AxiosRequestConfig) {
  if (!compressedQuery) return undefined;
  const trip = await post<TripPattern>('/bff/v2/singleTrip', { compressedQuery }, options);
  // What is known of the trip holds until the next answer.
  if (!trip.legs?.length) throw new Error('The operator answered a trip without legs');
  return trip;
}

const toBody = <Query extends TripsQuery | NonTransitTripsQuery>(query: Query) => ({
  ...query,
  from: toPlaceBody(query.from),
  to: toPlaceBody(query.to),
});

const toPlaceBody = ({ name, coordinates, place }: TripPlace) => ({ name, coordinates, place });

const post = async <Answer>(url: string, body: object, options?: AxiosRequestConfig) =>
  demandAnswer(await request<Answer | null>(url, body, { ...options, skipErrorLogging: isGone }));

/** A trip that runs no more is no failure of the app. */
const isGone = (failure: AxiosError) => failure.response?.status === 410;
