import { useAuthContext } from '@/core/auth/AuthContext';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useDoOnceWhen } from '@/core/utils/useDoOnceWhen';
import { useInterval } from '@/core/utils/useInterval';
import { isStateKnown } from '@/domain/mobility/ride';
import { useActiveShmoBookingQuery } from '@/domain/mobility/useActiveShmoBookingQuery';
import { useRide } from '@/domain/mobility/useRide';

const RETRY_INTERVAL_MS = 15 * ONE_SECOND_MS;

/**
 * Asks for the traveller's trip whenever they come to the map: it may have begun on another phone. It asks again and
 * again while nobody knows, while one may begin late, and while one is in a state that the app doesn't know.
 */
export function useFreshActiveBooking(isInFront: boolean) {
  const { authenticationType } = useAuthContext();
  const { isShmoDeepIntegrationEnabled } = useFeatureTogglesContext();
  const { refetch, isError } = useActiveShmoBookingQuery();
  const ride = useRide();
  const isUncertain = isError || ride?.state === 'starting' || (ride && !isStateKnown(ride.booking));
  const isWanted = isInFront && isShmoDeepIntegrationEnabled && authenticationType === 'phone';

  const read = () => refetch({ cancelRefetch: false });
  useDoOnceWhen(read, isWanted);
  useInterval(read, [], RETRY_INTERVAL_MS, !isWanted || !isUncertain);
}
