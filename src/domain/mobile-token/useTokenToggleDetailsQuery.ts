import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { ONE_MINUTE_MS } from '@/core/utils/timeConstants';
import { useMobileTokenContext } from './MobileTokenContext';
import { GET_TOKEN_TOGGLE_DETAILS_QUERY_KEY, MOBILE_TOKEN_QUERY_KEY } from './queryKeys';
import type { TokenToggleDetails } from './schemas';

/** How often inspection may still move this month. */
export function useTokenToggleDetailsQuery() {
  const isFocused = useIsFocused();
  const { mobileTokenStatus, getTokenToggleDetails } = useMobileTokenContext();
  return useQuery({
    queryKey: [MOBILE_TOKEN_QUERY_KEY, GET_TOKEN_TOGGLE_DETAILS_QUERY_KEY],
    queryFn: async () => getToggleLimits(await getTokenToggleDetails()),
    enabled: isFocused && mobileTokenStatus !== 'loading',
    staleTime: ONE_MINUTE_MS,
    gcTime: ONE_MINUTE_MS,
  });
}

/** Without a maximum there is no number of moves left. */
export const getToggleLimits = ({ toggleMaxLimit, toggledCount = Infinity }: TokenToggleDetails = {}) => ({
  toggleLimit: toggleMaxLimit ? Math.max(toggleMaxLimit - toggledCount, 0) : undefined,
  maxToggleLimit: toggleMaxLimit,
});
