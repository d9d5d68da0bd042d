import { useAuthContext } from '@/core/auth/AuthContext';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { useServerTimeReading } from '@/core/time/TimeContext';
import { isCanBeActivatedNowFareContract, isCanBeConsumedNowFareContract } from './ownership';
import type { FareContract } from './types';

/** Whether the traveller can start the ticket now, or a journey of their carnet. */
export function useStartOptions(fareContract: FareContract) {
  const { abtCustomerId } = useAuthContext();
  const { isActivateTicketNowEnabled } = useFeatureTogglesContext();
  return {
    canBeActivated: useServerTimeReading(
      (now) =>
        isActivateTicketNowEnabled && isCanBeActivatedNowFareContract(fareContract, now, abtCustomerId),
    ),
    canBeConsumed: useServerTimeReading((now) =>
      isCanBeConsumedNowFareContract(fareContract, now, abtCustomerId),
    ),
  };
}
