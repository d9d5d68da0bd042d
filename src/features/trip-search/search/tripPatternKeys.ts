import { logToBugsnag } from '@/core/error-reporting/errorReporting';
import type { TripPattern, TripPatternWithKey } from '@/domain/transit/tripTypes';

/** Trips that set out together and stop at the same places are the same to the traveller. */
export function addKey(tripPattern: TripPattern): TripPatternWithKey {
  const firstRide = tripPattern.legs.find(({ serviceJourney }) => serviceJourney);
  const stops = tripPattern.legs.map(({ toPlace }) => `${toPlace.longitude}${toPlace.latitude}`);
  return { ...tripPattern, key: (firstRide?.aimedStartTime ?? '') + stops.join('-') };
}

/** Pages may overlap. */
export function removeDuplicates(tripPatterns: TripPatternWithKey[]) {
  const kept = new Map<string, TripPatternWithKey>();
  for (const tripPattern of tripPatterns) {
    const original = kept.get(tripPattern.key);
    if (!original) kept.set(tripPattern.key, tripPattern);
    else {
      logToBugsnag('Removed duplicate tripPattern from search results', { original, duplicate: tripPattern });
    }
  }
  return [...kept.values()];
}
