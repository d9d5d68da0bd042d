import { useQuery } from '@tanstack/react-query';
import type { Token } from '@/platform/mobile-token/types';
import { mobileTokenClient } from './mobileTokenClient';
import { MOBILE_TOKEN_QUERY_KEY } from './queryKeys';

/** With what the phone proves to the token service which token it holds. */
export const useSecureContainerQuery = (token?: Token) =>
  useQuery({
    queryKey: [MOBILE_TOKEN_QUERY_KEY, 'secureContainer', token?.tokenId],
    queryFn: () => mobileTokenClient.encode(token!),
    enabled: token !== undefined,
    staleTime: Infinity,
    retry: false,
  });
