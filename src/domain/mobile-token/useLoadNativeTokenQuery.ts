import { useQuery } from '@tanstack/react-query';
import { loadNativeToken } from './loadNativeToken';
import { getNativeTokenKey } from './queryKeys';

/** This phone's own token. */
export const useLoadNativeTokenQuery = (enabled: boolean, userId: string | undefined, traceId: string) =>
  useQuery({
    queryKey: getNativeTokenKey(userId),
    queryFn: () => loadNativeToken(userId!, traceId),
    enabled,
    retry: false,
  });
