import { useQuery } from '@tanstack/react-query';
import { ONE_HOUR_MS } from '@/core/utils/timeConstants';
import { getStopsDetails } from './departuresApi';

/** Stop places with their quays, which rarely change. */
export const useStopsDetailsDataQuery = (ids: string[]) =>
  useQuery({
    queryKey: ['stopDetailsData', ids],
    queryFn: () => getStopsDetails({ ids }),
    enabled: ids.length > 0,
    staleTime: ONE_HOUR_MS,
    gcTime: ONE_HOUR_MS,
  });
