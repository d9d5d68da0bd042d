import { type PropsWithChildren, createContext, useContext, useEffect, useRef, useState } from 'react';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useInterval } from '@/core/utils/useInterval';
import * as service from '@/platform/firebase/remoteConfig';
import { getConfig } from './getConfig';
import { type RemoteConfig, defaultRemoteConfig } from './remoteConfig';
import { reportFetchFailure } from './reportFetchFailure';

const MINIMUM_FETCH_INTERVAL_MS = 6 * 60 * 60 * 1000;
const FIRST_RETRY_DELAY_MS = 1000;
const MAX_RETRY_DELAY_MS = 30_000;

type FetchState = {
  config: Omit<RemoteConfig, 'feedback_questions'> & {
    /** Parsed, but not checked. */
    feedback_questions: unknown;
  };
  /** Whether these are the operator's values: at first those of the last run, if there was one. */
  isLoaded: boolean;
  isFailing: boolean;
};

export type RemoteConfigContextState = FetchState['config'] &
  Pick<FetchState, 'isLoaded'> & {
    /** Fetches at once, however fresh the values are. */
    refresh: () => Promise<void>;
  };

export const RemoteConfigContext = createContext<RemoteConfigContextState | undefined>(undefined);

export function RemoteConfigContextProvider({ children }: PropsWithChildren) {
  const [{ config, isLoaded, isFailing }, setFetchState] = useState<FetchState>({
    config: withParsedQuestions(defaultRemoteConfig),
    isLoaded: false,
    isFailing: false,
  });
  const [retryDelay, setRetryDelay] = useState(FIRST_RETRY_DELAY_MS);
  const runningRefresh = useRef<Promise<void>>(undefined);

  const take = (fetched: FetchState['config'] | undefined) =>
    setFetchState((held) =>
      fetched ? { config: fetched, isLoaded: true, isFailing: false } : { ...held, isFailing: true },
    );

  useEffect(() => {
    const { kept, fetched } = earlyStart ?? start();
    earlyStart = undefined;
    void kept.then((config) =>
      setFetchState((held) => (config && !held.isLoaded ? { ...held, config, isLoaded: true } : held)),
    );
    fetched.then(take).catch(notifyBugsnag);
  }, []);

  useInterval(
    () => {
      void fetchConfig().then(take);
      setRetryDelay((delay) => Math.min(delay * 2, MAX_RETRY_DELAY_MS));
    },
    [],
    retryDelay,
    !isFailing,
  );

  const refresh = () => {
    // A second one at the same time would take the interval of the first for the usual one.
    const running =
      runningRefresh.current ??
      fetchIgnoringInterval()
        .then(take)
        .finally(() => {
          runningRefresh.current = undefined;
        });
    runningRefresh.current = running;
    return running;
  };

  return <RemoteConfigContext value={{ ...config, isLoaded, refresh }}>{children}</RemoteConfigContext>;
}

export function useRemoteConfigContext() {
  const state = useContext(RemoteConfigContext);
  if (!state) throw new Error('useRemoteConfig must be used within a RemoteConfigContextProvider');
  return state;
}

let earlyStart: ReturnType<typeof start> | undefined;

/** Before anything is drawn: the first screen waits for the answer. */
export function fetchConfigEarly() {
  earlyStart = start();
  earlyStart.fetched.catch(() => undefined);
}

/** Gives what the last run has left, for whoever has no network, and what the operator says now. */
function start() {
  const isSetUp = setUp();
  return {
    kept: isSetUp.then(readKeptConfig).catch(() => undefined),
    fetched: isSetUp.then(fetchConfig),
  };
}

async function setUp() {
  await service.setMinimumFetchInterval(MINIMUM_FETCH_INTERVAL_MS);
  await service.setDefaults(defaultRemoteConfig);
}

const readKeptConfig = async () =>
  (await service.hasFetchedValues()) ? withParsedQuestions(await getConfig()) : undefined;

/** Never rejects: a failure is reported, and gives nothing. */
async function fetchConfig() {
  try {
    await service.fetchAndActivate();
    return withParsedQuestions(await getConfig());
  } catch (error) {
    reportFetchFailure(error);
    return undefined;
  }
}

async function fetchIgnoringInterval() {
  const usualInterval = await service.getMinimumFetchInterval();
  await service.setMinimumFetchInterval(0);
  const config = await fetchConfig();
  await service.setMinimumFetchInterval(usualInterval);
  console.warn('Force-refreshed Remote Config');
  return config;
}

function withParsedQuestions(config: RemoteConfig): FetchState['config'] {
  const text = config.feedback_questions;
  try {
    return { ...config, feedback_questions: text ? JSON.parse(text) : [] };
  } catch (error) {
    console.warn('Error parsing this json:', text, error);
    return { ...config, feedback_questions: [] };
  }
}
