/*
 * Gives up to two translated reasons for an empty result, the one about the places before the one
 * about the time. Each finder returns undefined when it has nothing to say, and those are dropped
 * before translation, so the list may be empty.
 */
import type { Location } from '@/core/location/types';
import type { TranslatedText } from '@/core/translations/commons';
import { TripSearchTexts } from '@/core/translations/TripSearchTexts';
import { isInThePast } from '@/core/utils/dates';
import { isDefined } from '@/core/utils/isDefined';
import type { SearchTime } from '@/domain/transit/tripTypes';
import { coordinatesAreEqual, isValidTripLocations } from '@/features/location/location';

const reasons = TripSearchTexts.searchState.noResultReason;

/** Why a search may find nothing. */
export const computeNoResultReasons = (
  t: (text: TranslatedText) => string,
  searchTime: SearchTime,
  from?: Location,
  to?: Location,
) => [findPlaceReason(from, to), findTimeReason(searchTime)].filter(isDefined).map(t);

function findPlaceReason(from?: Location, to?: Location) {
  // A missing place gives no reason, as there is nothing to compare yet.
  if (!from || !to || isValidTripLocations(from, to)) return undefined;
  return coordinatesAreEqual(from.coordinates, to.coordinates)
    ? reasons.IdenticalLocations
    : reasons.CloseLocations;
}

function findTimeReason({ option, date }: SearchTime) {
  // "Now" is left out before its date is even looked at.
  if (option === 'now' || !isInThePast(date)) return undefined;
  return option === 'arrival' ? reasons.PastArrivalTime : reasons.PastDepartureTime;
}
