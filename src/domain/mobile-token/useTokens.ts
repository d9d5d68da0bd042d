import { useAuthContext } from '@/core/auth/AuthContext';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useAppStateStatus } from '@/core/utils/useAppStateStatus';
import { useDoOnceWhen } from '@/core/utils/useDoOnceWhen';
import { useInterval } from '@/core/utils/useInterval';
import { randomUuid } from '@/platform/randomUuid';
import { getMobileTokenStatus, getStatusAfterTimeout } from './getMobileTokenStatus';
import { getReadStatus } from './readStatus';
import { useIsInspected } from './useIsInspected';
import { useListRemoteTokensQuery } from './useListRemoteTokensQuery';
import { useLoadNativeTokenQuery } from './useLoadNativeTokenQuery';
import { RENEWAL_CHECK_PERIOD_MS, usePreemptiveRenewTokenMutation } from './usePreemptiveRenewTokenMutation';
import { useReportTokenStatus } from './useReportTokenStatus';
import { useSecureContainerQuery } from './useSecureContainerQuery';
import { useStoredTokenQuery } from './useStoredTokenQuery';
import { useTokenTimeout } from './useTokenTimeout';
import { useValidateToken } from './useValidateToken';

/** Loads, checks and renews the tokens, each step once the one before it has succeeded. */
export function useTokens(isWanted: boolean, traceId: string) {
  const { userId, authStatus } = useAuthContext();
  const config = useRemoteConfigContext();
  const hasUser = isWanted && userId !== undefined;
  const isOn = hasUser && authStatus === 'authenticated';

  const { data: storedToken } = useStoredTokenQuery(hasUser, userId);
  const nativeQuery = useLoadNativeTokenQuery(isOn, userId, traceId);
  const nativeToken = nativeQuery.data ?? storedToken ?? undefined;
  const nativeTokenStatus = getReadStatus(nativeQuery);
  useReportTokenStatus(nativeTokenStatus, nativeToken, traceId);

  const containerQuery = useSecureContainerQuery(nativeToken);
  const secureContainer = containerQuery.data;
  const listQuery = useListRemoteTokensQuery(
    isOn && !!secureContainer,
    nativeToken?.tokenId,
    secureContainer,
  );
  const tokens = listQuery.data ?? [];

  const { isRenewingOrResetting, isTryingAgain, startAnew } = useValidateToken(
    nativeToken,
    listQuery,
    traceId,
  );

  useDoOnceWhen(() => {
    startAnew();
    const failedStep = [nativeQuery, containerQuery].find(({ error }) => error);
    const step = failedStep ?? listQuery;
    if (isOn && step.isFetched) void step.refetch();
  }, useAppStateStatus() === 'active');

  const { mutate: renewAheadOfTime } = usePreemptiveRenewTokenMutation(userId);
  useInterval(
    () => renewAheadOfTime({ token: nativeQuery.data, traceId: randomUuid() }),
    [nativeQuery.data?.tokenId],
    RENEWAL_CHECK_PERIOD_MS,
    false,
    true,
  );

  // Without the proof there is no list.
  const remoteTokensStatus = getReadStatus(containerQuery) === 'error' ? 'error' : getReadStatus(listQuery);
  const settledStatus = getMobileTokenStatus(
    {
      nativeTokenStatus,
      remoteTokensStatus,
      isRenewingOrResetting,
      ...useIsInspected(nativeToken, listQuery, isTryingAgain),
    },
    config,
  );
  const hasTimedOut = useTokenTimeout(settledStatus);
  const status = hasTimedOut ? getStatusAfterTimeout(config) : settledStatus;
  const readings = {
    nativeTokenStatus,
    nativeTokenError: nativeQuery.error,
    remoteTokensStatus,
    remoteTokenError: listQuery.error,
  };
  return { status, tokens, nativeToken, secureContainer, readings, startAnew };
}
