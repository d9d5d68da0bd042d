import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { ONE_MINUTE_MS, ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useClockReading } from '@/core/utils/useClockReading';
import { getServiceJourneyWithEstimatedCalls } from '@/domain/transit/serviceJourneyApi';

const LONGEST_WAIT_MS = 15 * ONE_SECOND_MS;

/** A journey as it is now, for as long as the screen is open, also while the phone is in a pocket. */
export function useTravelAidDataQuery(serviceJourneyId: string, serviceDate: string) {
  const queryClient = useQueryClient();
  const queryKey = ['travelAidData', serviceJourneyId, serviceDate];
  const [openedAt] = useState(Date.now);
  const { data, dataUpdatedAt, errorUpdatedAt } = useQuery({
    queryKey,
    queryFn: () =>
      getServiceJourneyWithEstimatedCalls(serviceJourneyId, serviceDate, { timeout: LONGEST_WAIT_MS }),
    retry: false,
    refetchInterval: 5 * ONE_SECOND_MS,
    refetchIntervalInBackground: true,
  });
  // Also during each new try: the spinner in place of the error would take the screen reader with it.
  const isAnswerLost = errorUpdatedAt >= Math.max(dataUpdatedAt, openedAt);
  // One lost answer does no harm. After more of them the time on screen is a guess. What is only old, as when the screen
  // opens again, stays until the first answer.
  const isOutdated = useClockReading(() => isAnswerLost && Date.now() - dataUpdatedAt > LONGEST_WAIT_MS);
  // Older still, as after a while in a pocket, it would lead to the wrong stop: the spinner stands in for it.
  const isUseless = useClockReading(() => Date.now() - dataUpdatedAt > ONE_MINUTE_MS);
  const usedData = isUseless ? undefined : data;
  return {
    data: usedData,
    status: isOutdated ? 'error' : usedData ? 'success' : 'pending',
    /** Begins anew, so that whoever asks for it sees that something happens. */
    refetch: () => queryClient.resetQueries({ queryKey }),
  };
}
