import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { getRide } from './ride';
import { getRememberedRideOptions } from './rideMemory';

/** The scooter ride that the traveller has begun and not ended yet, as far as anybody knows. */
export function useRide() {
  const { userId = '' } = useAuthContext();
  const { isShmoDeepIntegrationEnabled } = useFeatureTogglesContext();
  const isEnabled = isShmoDeepIntegrationEnabled && userId !== '';
  const { data } = useQuery({ ...getRememberedRideOptions(userId), enabled: isEnabled });
  return isEnabled ? getRide(data) : undefined;
}

/** Gives a way to find it at a press, which may come before `useRide` has read what the phone remembers. */
export function useFindRide() {
  const queryClient = useQueryClient();
  const { userId = '' } = useAuthContext();
  const { isShmoDeepIntegrationEnabled } = useFeatureTogglesContext();
  return async () =>
    isShmoDeepIntegrationEnabled
      ? getRide(await queryClient.fetchQuery(getRememberedRideOptions(userId)))
      : undefined;
}

/** What `useRide` tells, once it has begun for certain. */
export function useRunningTrip() {
  const ride = useRide();
  return ride?.state === 'running' ? ride.booking : undefined;
}
