import { secondsBetween } from '@/core/utils/dates';
import type { Leg } from '@/domain/transit/tripTypes';
import { getPlaceName } from './getPlaceName';

export interface Wait {
  mustWaitForNextLeg: boolean;
  waitTimeInSeconds: number;
}

/** The time between a leg and the next one; nothing after the last. */
export function legWaitDetails(index: number, legs: Leg[]): Wait | undefined {
  const [leg, nextLeg] = [legs[index], legs[index + 1]];
  if (!leg || !nextLeg) return undefined;
  const waitTimeInSeconds = secondsBetween(leg.expectedEndTime, nextLeg.expectedStartTime);
  return { mustWaitForNextLeg: waitTimeInSeconds > 0, waitTimeInSeconds };
}

/** The line that the traveller changes to, and where they get on. */
export interface InterchangeDetails {
  publicCode: string;
  fromPlace: string;
}

export function getInterchangeDetails(
  legs: Leg[],
  serviceJourneyId: string | undefined,
): InterchangeDetails | undefined {
  if (!serviceJourneyId) return undefined;
  const nextLeg = legs.find(({ line, serviceJourney }) => line && serviceJourney?.id === serviceJourneyId);
  const publicCode = nextLeg?.line?.publicCode;
  return publicCode ? { publicCode, fromPlace: getPlaceName(nextLeg.fromPlace) } : undefined;
}
