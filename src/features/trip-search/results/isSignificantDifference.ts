import { getTimeRepresentationType } from '@/domain/transit/legTimes';
import type { Leg } from '@/domain/transit/tripTypes';

/** Whether a vehicle leaves so much earlier or later than planned that both times are told. */
export const isSignificantDifference = ({ realtime, aimedStartTime, expectedStartTime }: Leg) =>
  getTimeRepresentationType({
    missingRealTime: !realtime,
    aimedTime: aimedStartTime,
    expectedTime: expectedStartTime,
  }) === 'significant-difference';
