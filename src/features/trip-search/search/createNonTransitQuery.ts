/*
 * Builds the query for trips that use no public transport, such as a walk. Of the traveller's
 * filters it takes the walking speed and nothing else.
 */
import type { StreetMode } from '@/core/journey-planner/enums';
import type { Location } from '@/core/location/types';
import type { NonTransitTripsQuery, SearchTime } from '@/domain/transit/tripTypes';
import type { FiltersSelection } from '../filters/filtersSelection';
import { getValue } from './createQuery';

export function createNonTransitQuery(
  from: Location,
  to: Location,
  { searchTime }: { searchTime: SearchTime },
  arriveBy: boolean,
  filters: FiltersSelection | undefined,
  directModes: StreetMode[],
): NonTransitTripsQuery {
  // Stays undefined without such a preference. The check further down is on the preference, not on
  // its value, so a speed of 0 would still be sent.
  const walkSpeed = filters?.travelSearchPreferences?.find(({ type }) => type === 'walkSpeed');
  return {
    from: { ...from, place: getVenueId(from) },
    to: { ...to, place: getVenueId(to) },
    when: searchTime.date,
    arriveBy,
    walkSpeed: walkSpeed && getValue(walkSpeed),
    directModes,
  };
}

/** A town is no place to walk to, so it counts as its middle. */
const getVenueId = (location: Location) =>
  location.resultType === 'search' && location.layer === 'venue' ? location.id : undefined;
