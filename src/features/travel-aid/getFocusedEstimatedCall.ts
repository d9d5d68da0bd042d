import { minutesBetween } from '@/core/utils/dates';
import type { ServiceJourneyCall } from '@/domain/transit/serviceJourneyTypes';

/** Where the vehicle is for a traveller who gets on at a certain stop. */
export const TravelAidStatus = {
  NotYetArrived: 0,
  /** It stands at the traveller's stop or a later one. */
  Arrived: 1,
  /** It has left the traveller's stop or a later one. */
  BetweenStops: 2,
  EndOfLine: 3,
  NoRealtime: 4,
  /** It should have started, and nobody has seen it. */
  NotGettingUpdates: 5,
} as const;
export type TravelAidStatus = (typeof TravelAidStatus)[keyof typeof TravelAidStatus];

export interface FocusedEstimatedCall {
  status: TravelAidStatus;
  /** The stop that matters now. */
  focusedEstimatedCall: ServiceJourneyCall;
}

const LONGEST_SILENCE_MINUTES = 2;

/** `calls` holds at least one call, in the order of the journey. */
export function getFocusedEstimatedCall(
  calls: ServiceJourneyCall[],
  fromStopPosition: number,
  now = Date.now(),
): FocusedEstimatedCall {
  const firstCall = calls[0]!;
  const boardingCall =
    calls.find(({ stopPositionInPattern }) => stopPositionInPattern === fromStopPosition) ?? firstCall;
  const lastPassedIndex = calls.findLastIndex(
    ({ actualArrivalTime, actualDepartureTime }) => actualArrivalTime || actualDepartureTime,
  );
  const lastPassedCall = calls[lastPassedIndex];
  const nextCall = calls[lastPassedIndex + 1];
  const { NotYetArrived, Arrived, BetweenStops, EndOfLine, NoRealtime, NotGettingUpdates } = TravelAidStatus;

  if (!boardingCall.realtime) return { status: NoRealtime, focusedEstimatedCall: boardingCall };
  if (!lastPassedCall) {
    const silence = minutesBetween(firstCall.aimedDepartureTime, new Date(now));
    const status = silence > LONGEST_SILENCE_MINUTES ? NotGettingUpdates : NotYetArrived;
    return { status, focusedEstimatedCall: boardingCall };
  }
  if (fromStopPosition > lastPassedCall.stopPositionInPattern) {
    return { status: NotYetArrived, focusedEstimatedCall: boardingCall };
  }
  if (!lastPassedCall.actualDepartureTime) return { status: Arrived, focusedEstimatedCall: lastPassedCall };
  return nextCall
    ? { status: BetweenStops, focusedEstimatedCall: nextCall }
    : { status: EndOfLine, focusedEstimatedCall: lastPassedCall };
}
