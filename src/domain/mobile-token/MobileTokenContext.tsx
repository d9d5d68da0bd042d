import { useQueryClient } from '@tanstack/react-query';
import { type PropsWithChildren, createContext, useContext, useState } from 'react';
import { useAuthContext } from '@/core/auth/AuthContext';
import { logToBugsnag } from '@/core/error-reporting/errorReporting';
import type { Token } from '@/platform/mobile-token/types';
import { randomUuid } from '@/platform/randomUuid';
import { createTokenDebugTools } from './createTokenDebugTools';
import { type ReadStatus, getIsInspectableFromStatus } from './getMobileTokenStatus';
import { runInTokenQueue } from './mobileTokenClient';
import { resetTokenQueries } from './renewToken';
import type { TokenToggleDetails } from './schemas';
import { tokenService } from './tokenService';
import type { MobileTokenStatus, RemoteToken } from './types';
import { useTokens } from './useTokens';
import { wipeToken } from './wipeToken';

export interface MobileTokenContextState {
  /** The account's phones and travel cards; none until they are known. */
  tokens: RemoteToken[];
  mobileTokenStatus: MobileTokenStatus;
  /** Whether tickets can be inspected on this phone, by whichever code. */
  isInspectable: boolean;
  /** Loads everything anew. */
  retry: () => void;
  /** Takes the token from the phone and the account. Rejects when it can't be removed. */
  clearTokenAtLogout: () => Promise<void>;
  /** Nothing when the operator doesn't answer. */
  getTokenToggleDetails: () => Promise<TokenToggleDetails | undefined>;
  /** This phone's own. */
  nativeToken?: Token;
  /** What this phone signs its requests with. */
  secureContainer?: string;
  debug: TokenDebug;
}

/** For the developers' screen. */
interface TokenDebug extends ReturnType<typeof createTokenDebugTools> {
  nativeTokenStatus: ReadStatus;
  nativeTokenError: unknown;
  remoteTokensStatus: ReadStatus;
  remoteTokenError: unknown;
  wipeToken: () => Promise<void>;
}

export const MobileTokenContext = createContext<MobileTokenContextState | undefined>(undefined);

/** Holds the travel token, by which one phone or card of the account is the one that counts in inspection. */
export function MobileTokenContextProvider({ children }: PropsWithChildren) {
  const queryClient = useQueryClient();
  const { userId } = useAuthContext();
  const [traceId] = useState(randomUuid);

  const [leavingUserId, setLeavingUserId] = useState<string>();
  if (leavingUserId && leavingUserId !== userId) setLeavingUserId(undefined);

  const { status, tokens, nativeToken, secureContainer, readings, startAnew } = useTokens(
    !leavingUserId,
    traceId,
  );

  const wipe = async () => {
    await runInTokenQueue(() => wipeToken([], randomUuid()));
    resetTokenQueries(queryClient);
  };

  const state: MobileTokenContextState = {
    tokens,
    mobileTokenStatus: status,
    isInspectable: getIsInspectableFromStatus(status),
    retry() {
      logToBugsnag('Retrying mobile token load');
      setLeavingUserId(undefined);
      startAnew();
      resetTokenQueries(queryClient);
    },
    async clearTokenAtLogout() {
      setLeavingUserId(userId);
      await wipe();
    },
    getTokenToggleDetails: () => tokenService.getTokenToggleDetails().catch(() => undefined),
    nativeToken,
    secureContainer,
    debug: {
      ...readings,
      ...createTokenDebugTools({ queryClient, userId, nativeToken, secureContainer }),
      wipeToken: wipe,
    },
  };
  return <MobileTokenContext value={state}>{children}</MobileTokenContext>;
}

export function useMobileTokenContext() {
  const state = useContext(MobileTokenContext);
  if (!state) {
    throw new Error('useMobileTokenContextState must be used within a MobileTokenContextProvider');
  }
  return state;
}
