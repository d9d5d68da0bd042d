import { type QueryClient, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { isOperatorTimeInDoubt } from '@/core/api/operatorTime';
import { storage } from '@/core/storage/storage';
import { useServerTimeReading } from '@/core/time/TimeContext';
import { RemoteTokenStateError } from '@/platform/mobile-token/tokenErrors';
import type { Token } from '@/platform/mobile-token/types';
import { MOBILE_TOKEN_QUERY_KEY } from './queryKeys';
import type { ListReading } from './useValidateToken';

/** The phone keeps the id of its token for as long as that one counts in inspection. */
const INSPECTED_TOKEN_KEY = '@ORV_inspected_token';
const QUERY_KEY = [MOBILE_TOKEN_QUERY_KEY, 'inspectedToken'];

/**
 * Whether this phone counts in inspection: by the account's list, and until that is read, by what it said last. Only
 * the list takes inspection away, no long wait, failed read or renewal. And whether inspectors refuse its code all the
 * same, since the token has run out or is turned down, or may do so: a newer one may be in its place, or the code may
 * carry a wrong time.
 */
export function useIsInspected(
  token: Token | undefined,
  { data, error, dataUpdatedAt }: ListReading,
  isTryingAgain: boolean,
) {
  const queryClient = useQueryClient();
  const { data: lastInspectedId } = useQuery({
    queryKey: QUERY_KEY,
    queryFn: async () => (await storage.get(INSPECTED_TOKEN_KEY)) ?? null,
    staleTime: Infinity,
  });
  const tokenId = token?.tokenId;
  const isListed = data?.some(({ isThisDevice, isInspectable }) => isThisDevice && isInspectable);
  const isTurnedDown = error instanceof RemoteTokenStateError;
  const verdict = isTurnedDown ? undefined : isListed;
  const hasRunOut = useServerTimeReading((now) => !!token && now >= token.validityEnd);
  const isTimeInDoubt = useServerTimeReading(isOperatorTimeInDoubt);
  // While one renewal fails after the other the doubt stays: else the two codes would take turns on the screen.
  const isPerhapsReplaced = !!token?.doubtfulSince && (isTryingAgain || token.doubtfulSince >= dataUpdatedAt);

  useEffect(() => {
    // Without a network the next start could not tell.
    if (isTurnedDown) void storage.remove(INSPECTED_TOKEN_KEY);
    else if (tokenId && verdict !== undefined) keepInspectedId(queryClient, verdict ? tokenId : null);
  }, [queryClient, tokenId, isTurnedDown, verdict]);

  return {
    isThisDeviceInspectable: tokenId !== undefined && (verdict ?? tokenId === lastInspectedId),
    isCodeRefused: isTurnedDown || hasRunOut,
    isCodeInDoubt: isPerhapsReplaced || isTimeInDoubt,
  };
}

/** What was said of the old one holds for the one in its place. */
export function replaceInspectedToken(queryClient: QueryClient, old: Token, renewed: Token) {
  if (queryClient.getQueryData(QUERY_KEY) === old.tokenId) keepInspectedId(queryClient, renewed.tokenId);
}

function keepInspectedId(queryClient: QueryClient, tokenId: string | null) {
  queryClient.setQueryData(QUERY_KEY, tokenId);
  void (tokenId ? storage.set(INSPECTED_TOKEN_KEY, tokenId) : storage.remove(INSPECTED_TOKEN_KEY));
}
