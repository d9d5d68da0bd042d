import { useCallback } from 'react';
import { usePollableResource } from '@/core/utils/usePollableResource';
import { singleTripSearch } from '@/domain/transit/tripsApi';
import type { TripPattern } from '@/domain/transit/tripTypes';

/** The trip as it was found, and from then on as it is now. */
export function useCurrentTripPatternWithUpdates(tripPattern: TripPattern) {
  // Each new function starts a new load.
  const fetch = useCallback(
    async (signal: AbortSignal) =>
      (await singleTripSearch(tripPattern.compressedQuery, { signal })) ?? tripPattern,
    [tripPattern],
  );
  const [updatedTripPattern, , , error] = usePollableResource(fetch, {
    initialValue: tripPattern,
    pollingTimeInSeconds: 20,
    pollOnFocus: true,
  });
  return { updatedTripPattern, error };
}
