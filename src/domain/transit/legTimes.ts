import { Mode } from '@/core/journey-planner/enums';
import { secondsBetween } from '@/core/utils/dates';
import type { Leg, TripPattern } from './tripTypes';

export const TIME_LIMIT_IN_MINUTES = 3;

const SIGNIFICANT_SECONDS = 30;
const SIGNIFICANT_DELAY_SECONDS = 60;

/** Whether this is little time to change in. */
export const timeIsShort = (seconds: number) => seconds / 60 <= TIME_LIMIT_IN_MINUTES;

export const significantWalkTime = (seconds = 0) => seconds > SIGNIFICANT_SECONDS;
export const significantWaitTime = (seconds = 0) => seconds > SIGNIFICANT_SECONDS;

export type TimeRepresentationType = 'no-realtime' | 'no-significant-difference' | 'significant-difference';

interface TimeValues {
  missingRealTime?: boolean;
  aimedTime: string;
  expectedTime?: string;
}

/** Whether a time is shown as planned, as expected, or as both. */
export function getTimeRepresentationType({
  missingRealTime,
  aimedTime,
  expectedTime = aimedTime,
}: TimeValues): TimeRepresentationType {
  if (missingRealTime) return 'no-realtime';
  return Math.abs(secondsBetween(aimedTime, expectedTime)) <= SIGNIFICANT_DELAY_SECONDS
    ? 'no-significant-difference'
    : 'significant-difference';
}

/** The legs worth showing: a few steps to the next vehicle are not, unless one waits there. */
export const getFilteredLegsByWalkOrWaitTime = (tripPattern?: Pick<TripPattern, 'legs'>) =>
  tripPattern?.legs?.filter((leg, index, legs) => {
    if (leg.mode !== Mode.Foot || significantWalkTime(leg.duration)) return true;
    const next = legs[index + 1];
    return !!next && significantWaitTime(secondsBetween(leg.expectedEndTime, next.expectedStartTime));
  }) ?? [];

/** Whether there is little time between some leg and the next. */
export const hasShortWaitTime = (legs: Leg[]) =>
  legs.slice(1).some((leg, index) => {
    const seconds = secondsBetween(legs[index]!.expectedEndTime, leg.expectedStartTime);
    return seconds > 0 && timeIsShort(seconds);
  });

/** Whether the traveller may miss a ride that doesn't wait for the one before it. */
export function hasShortWaitTimeAndNotGuaranteedCorrespondence(legs: Leg[]) {
  let previousEndTime: string | undefined;
  let isGuaranteed: boolean | undefined;
  for (const leg of legs) {
    if (leg.mode !== Mode.Foot) {
      const isShort =
        !!previousEndTime && timeIsShort(secondsBetween(previousEndTime, leg.expectedStartTime));
      if (isShort && isGuaranteed === false) return true;
      isGuaranteed = leg.interchangeTo?.guaranteed ?? false;
    }
    previousEndTime = leg.expectedEndTime;
  }
  return false;
}
