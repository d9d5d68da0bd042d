import { getTimeRepresentationType } from '../legTimes';
import type { Leg } from '../types';

/** Whether a vehicle leaves so much earlier or later than planned that both times are told. */
export const isSignificantDifference = ({ realtime, aimedStartTime, expectedStartTime }: Leg) =>
  getTimeRepresentationType({
    missingRealTime: !realtime,
    aimedTime: aimedStartTime,
    expectedTime: expectedStartTime,
  }) === 'significant-difference';
