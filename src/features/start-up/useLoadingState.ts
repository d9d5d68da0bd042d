import { type RefObject, useEffect, useRef, useState } from 'react';
import { type AuthStatus, useAuthContext } from '@/core/auth/AuthContext';
import {
  type FirestoreConfigStatus,
  useFirestoreConfigurationContext,
} from '@/core/configuration/FirestoreConfigurationContext';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useIsLoadingAppState } from './useIsLoadingAppState';

export type LoadingBoundaryStatus = 'loading' | 'timeout' | 'success';

/** What every screen needs before it can be drawn. */
export interface LoadingParams {
  userId?: string;
  isLoadingAppState: boolean;
  authStatus: AuthStatus;
  firestoreConfigStatus: FirestoreConfigStatus;
  remoteConfigIsLoaded: boolean;
}

interface LoadingState {
  status: LoadingBoundaryStatus;
  /** Starts whatever is missing anew, once the time is up. */
  retry: () => void;
  paramsRef: RefObject<LoadingParams>;
}

export function useLoadingState(timeoutMs: number): LoadingState {
  const { userId, authStatus, retryAuth } = useAuthContext();
  const { firestoreConfigStatus, resubscribeFirestoreConfig } = useFirestoreConfigurationContext();
  const { isLoaded: remoteConfigIsLoaded } = useRemoteConfigContext();
  const isLoadingAppState = useIsLoadingAppState();

  const params = { userId, isLoadingAppState, authStatus, firestoreConfigStatus, remoteConfigIsLoaded };
  const hasAll = isComplete(params);

  const [wait, setWait] = useState({ userId, isOver: false });
  // Another user gets the full time, and so does whatever goes missing later.
  if (wait.userId !== userId || (wait.isOver && hasAll)) setWait({ userId, isOver: false });
  const status = hasAll ? 'success' : wait.isOver ? 'timeout' : 'loading';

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

  return { status, retry, paramsRef };
}

const isComplete = (params: LoadingParams) =>
  !params.isLoadingAppState &&
  params.authStatus === 'authenticated' &&
  params.firestoreConfigStatus === 'success' &&
  params.remoteConfigIsLoaded;
