import { useQuery, useQueryClient } from '@tanstack/react-query';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { getServiceJourneyWithEstimatedCalls } from '@/domain/transit/serviceJourneyApi';

/** A journey as it is now, for as long as the screen is open, also while the phone is in a pocket. */
export function useTravelAidDataQuery(serviceJourneyId: string, serviceDate: string) {
  const queryClient = useQueryClient();
  const queryKey = ['travelAidData', serviceJourneyId, serviceDate];
  const { data, status, errorUpdateCount } = useQuery({
    queryKey,
    queryFn: () => getServiceJourneyWithEstimatedCalls(serviceJourneyId, serviceDate),
    refetchInterval: 5 * ONE_SECOND_MS,
    refetchIntervalInBackground: true,
  });
  // Else each new try would put the spinner in place of the error, and take the screen reader with it.
  const hasNeverSucceeded = !data && errorUpdateCount > 0;
  return {
    data,
    status: hasNeverSucceeded ? 'error' : status,
    /** Begins anew, so that whoever asks for it sees that something happens. */
    refetch: () => queryClient.resetQueries({ queryKey }),
  };
}
