import { useRef, useState } from 'react';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { storage } from '@/core/storage/storage';
import { parseParamAsInt } from '@/core/utils/parseParamAsInt';
import { useAppStateStatus } from '@/core/utils/useAppStateStatus';
import { useDoOnceWhen } from '@/core/utils/useDoOnceWhen';
import { useBeaconsContext } from '@/features/travel-habits/BeaconsContext';
import { type LoadedOnboardingSection, getOnboardingSectionIsOnboarded } from './onboardingSections';

export const shareTravelHabitsSessionCountKey = '@ORV_share_travel_habits_session_count_v2';

/**
 * Nobody is asked about travel habits before having used the app a few times. It counts those times, so
 * only one component may use it.
 */
export function useShouldShowShareTravelHabitsScreen(sections: LoadedOnboardingSection[]) {
  const { isBeaconsSupported, isConsentGranted } = useBeaconsContext();
  const { delay_share_travel_habits_screen_by_sessions_count: threshold } = useRemoteConfigContext();
  const isActive = useAppStateStatus() === 'active';
  const { sessionCount, countSession } = useSessionCount();

  const isEligible =
    isBeaconsSupported &&
    getOnboardingSectionIsOnboarded(sections, 'userCreation') &&
    !getOnboardingSectionIsOnboarded(sections, 'shareTravelHabits');
  useDoOnceWhen(countSession, isEligible && isActive);

  return isEligible && !isConsentGranted && sessionCount > threshold;
}

/** Read from the store once in a run of the app, and 0 until the first session of the run is counted. */
function useSessionCount() {
  const [sessionCount, setSessionCount] = useState(0);
  const latestCount = useRef<Promise<number>>(undefined);

  const countSession = async () => {
    latestCount.current = (latestCount.current ?? readSessionCount()).then((count) => count + 1);
    const count = await latestCount.current;
    setSessionCount(count);
    await storage.set(shareTravelHabitsSessionCountKey, JSON.stringify(count));
  };
  return { sessionCount, countSession };
}

const readSessionCount = async () =>
  parseParamAsInt(await storage.get(shareTravelHabitsSessionCountKey)) ?? 0;
