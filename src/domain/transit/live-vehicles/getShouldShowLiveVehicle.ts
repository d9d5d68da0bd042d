import { minutesBetween } from '@/core/utils/dates';
import type { EstimatedCall } from '../callTypes';

const MINUTES_BEFORE_START = 10;

/** Whether the vehicle is on its way to the first stop, or beyond. */
export function getShouldShowLiveVehicle(
  estimatedCalls: Pick<EstimatedCall, 'aimedDepartureTime'>[],
  isRealtimeMapEnabled: boolean,
) {
  const start = estimatedCalls[0]?.aimedDepartureTime;
  return isRealtimeMapEnabled && !!start && minutesBetween(start, new Date()) > -MINUTES_BEFORE_START;
}
