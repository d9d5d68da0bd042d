import { parseIfNeeded } from '@/core/utils/dates';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import type { StopPlacesMode } from '@/domain/transit/callTypes';

const THREE_HOURS = 3 * 60 * 60;
const ONE_WEEK = 7 * 24 * 60 * 60;

/** Choosing favourites shows each variation of a line once. */
export const getLimitOfDeparturesPerLineByMode = (mode: StopPlacesMode) =>
  mode === 'Favourite' ? 1 : undefined;

/** How many seconds of departures to ask for. */
export const getTimeRangeByMode = (mode: StopPlacesMode, startTime?: string) =>
  mode === 'Favourite' ? ONE_WEEK : getSecondsUntilMidnightOrMinimum(startTime, THREE_HOURS);

/** Until the day ends on the phone's own clock. */
export function getSecondsUntilMidnightOrMinimum(startTime?: string, minimum = 0) {
  if (!startTime) return minimum;
  const start = parseIfNeeded(startTime);
  const midnight = new Date(start);
  midnight.setDate(start.getDate() + 1);
  midnight.setHours(0, 0, 0);
  return Math.max(Math.trunc((+midnight - +start) / ONE_SECOND_MS), minimum);
}
