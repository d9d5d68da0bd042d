import { type RefObject, useEffect, useRef, useState } from 'react';
import { type AuthStatus, useAuthContext } from '@/core/auth/AuthContext';
import {
  type FirestoreConfigStatus,
  useFirestoreConfigurationContext,
} from '@/core/configuration/FirestoreConfigurationContext';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useMobileTokenContext } from '@/domain/mobile-token/MobileTokenContext';
import { useIsLoadingAppState } from './useIsLoadingAppState';

export type LoadingBoundaryStatus = 'loading' | 'timeout' | 'success';

/** What is told of a start that takes too long. */
export interface LoadingParams {
  userId?: string;
  isLoadingAppState: boolean;
  authStatus: AuthStatus;
  firestoreConfigStatus: FirestoreConfigStatus;
  remoteConfigIsLoaded: boolean;
}

interface LoadingState {
  status: LoadingBoundaryStatus;
  userId?: string;
  /** Whether there is a user, and any settings: with these the app is of use, whatever else is missing. */
  isUsable: boolean;
  /** Starts whatever is missing anew, once the time is up. */
  retry: () => void;
  paramsRef: RefObject<LoadingParams>;
}

export function useLoadingState(timeoutMs: number): LoadingState {
  const { userId, authStatus, retryAuth } = useAuthContext();
  const { firestoreConfigStatus, resubscribeFirestoreConfig } = useFirestoreConfigurationContext();
  const { isLoaded: remoteConfigIsLoaded } = useRemoteConfigContext();
  const { nativeToken } = useMobileTokenContext();
  const isLoadingAppState = useIsLoadingAppState();

  const params = { userId, isLoadingAppState, authStatus, firestoreConfigStatus, remoteConfigIsLoaded };
  const hasConfiguration = firestoreConfigStatus === 'success';
  // Whoever has a travel token has been here before, and need not wait until the operator knows them again.
  const isUserKnown = authStatus === 'authenticated' || nativeToken !== undefined;
  const hasAll = !isLoadingAppState && isUserKnown && hasConfiguration && remoteConfigIsLoaded;
  const isUsable = userId !== undefined && (hasConfiguration || remoteConfigIsLoaded);

  const [wait, setWait] = useState({ userId, isOver: false });
  // Another user gets the full time, and so does whatever goes missing later.
  if (wait.userId !== userId || (wait.isOver && hasAll)) setWait({ userId, isOver: false });
  const isOver = wait.isOver && wait.userId === userId;
  const status = hasAll ? 'success' : isOver ? 'timeout' : 'loading';

  const paramsRef = useRef(params);
  useEffect(() => {
    paramsRef.current = params;
  });

  useEffect(() => {
    if (status !== 'loading') return;
    const timer = setTimeout(() => setWait((held) => ({ ...held, isOver: true })), timeoutMs);
    return () => clearTimeout(timer);
  }, [status, timeoutMs]);

  const retry = () => {
    if (status === 'loading') return;
    setWait({ userId, isOver: false });
    if (authStatus !== 'authenticated') retryAuth();
    if (firestoreConfigStatus === 'loading') resubscribeFirestoreConfig();
  };

  return { status, userId, isUsable, retry, paramsRef };
}
