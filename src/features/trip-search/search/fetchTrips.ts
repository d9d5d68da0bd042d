/*
 * Collects trips for a search, page by page, and reports the growing list after each page. A
 * caller continues an earlier search by passing what was found before as `start`, whose cursor
 * then takes the place of the search time. Nothing is returned: results leave through `onPage`,
 * and a failure is thrown after the earlier pages have been reported.
 */
import type { AxiosRequestConfig } from 'axios';
import { logToBugsnag } from '@/core/error-reporting/errorReporting';
import type { Location } from '@/core/location/types';
import { tripsSearch } from '@/domain/transit/tripsApi';
import type { SearchTime, TripPatternWithKey, TripsQuery } from '@/domain/transit/tripTypes';
import type { FiltersSelection } from '../filters/filtersSelection';
import { type JourneyModes, createQuery } from './createQuery';
import { addKey, removeDuplicates } from './tripPatternKeys';

export interface TripSearch {
  from: Location;
  to: Location;
  searchTime: SearchTime;
  filters: FiltersSelection | undefined;
  journeyModes: JourneyModes;
}

/** The trips that a search has found, and where its next page begins. */
export interface FoundTrips {
  tripPatterns: TripPatternWithKey[];
  cursor?: string;
}

/**
 * `newTrips` is a goal that the last page may overshoot, as pages are kept whole; `requests` is a
 * firm ceiling.
 */
interface Limits {
  newTrips: number;
  requests: number;
}

/** Asks for page after page, until there are enough new trips. `onPage` gets all that is found so far. */
export async function fetchTrips(
  { from, to, searchTime, filters, journeyModes }: TripSearch,
  start: FoundTrips,
  limits: Limits,
  onPage: (found: FoundTrips) => void,
  options: AxiosRequestConfig,
) {
  const isArrival = searchTime.option === 'arrival';
  let { tripPatterns, cursor } = start;
  // Counts from what the caller brought along: with 10 trips at the start and a limit of 8, it
  // goes on until there are 18.
  const needsMore = () => tripPatterns.length - start.tripPatterns.length < limits.newTrips;

  for (let requests = 0; needsMore() && requests < limits.requests; requests++) {
    // Without a cursor, a second request would ask for the first page again.
    if (requests > 0 && !cursor) break;
    const page = cursor ? { cursor } : { searchTime };
    const query = createQuery(from, to, page, isArrival, filters, journeyModes);
    leaveTrace(query);
    const { trip } = await tripsSearch(query, options);
    if (!trip?.tripPatterns) throw new Error('The answer to a trip search has no trips');

    // The older trips go first, so they keep their places and a repeated one does not count as
    // new.
    tripPatterns = removeDuplicates([...tripPatterns, ...trip.tripPatterns.map(addKey)]);
    // Whoever wants to arrive by a certain time looks at earlier trips next.
    cursor = isArrival ? trip.previousPageCursor : trip.nextPageCursor;
    onPage({ tripPatterns, cursor });
  }
}

const leaveTrace = (query: TripsQuery) =>
  logToBugsnag('searching', {
    fromLocation: query.from,
    toLocation: query.to,
    arriveBy: query.arriveBy,
    when: query.when ?? '',
    cursor: query.cursor ?? '',
    transferSlack: query.transferSlack ?? '',
    transferPenalty: query.transferPenalty ?? '',
    waitReluctance: query.waitReluctance ?? '',
    walkReluctance: query.walkReluctance ?? '',
    walkSpeed: query.walkSpeed ?? '',
  });
