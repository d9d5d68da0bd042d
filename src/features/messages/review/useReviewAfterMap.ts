import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { useDoOnceWhen } from '@/core/utils/useDoOnceWhen';
import { useInAppReviewFlow } from './useInAppReviewFlow';

/** Asks for a review when the traveller comes back from a map that showed a vehicle. Call the result when it opens. */
export function useReviewAfterMap(hasLiveVehicle = true) {
  const { requestReview } = useInAppReviewFlow();
  const isFocused = useIsFocused();
  const hasOpenedMap = useRef(false);
  useDoOnceWhen(() => {
    if (hasOpenedMap.current && hasLiveVehicle) requestReview();
    hasOpenedMap.current = false;
  }, isFocused);
  return () => {
    hasOpenedMap.current = true;
  };
}
