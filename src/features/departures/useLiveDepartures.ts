import { useCallback, useEffect, useRef, useState } from 'react';
import { type HttpErrorType, getHttpErrorType } from '@/core/api/httpErrors';
import { type TimeoutRequest, createTimeoutRequest } from '@/core/api/useTimeoutRequest';
import { isInThePast } from '@/core/utils/dates';
import { ONE_MINUTE_MS, ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useInterval } from '@/core/utils/useInterval';
import { type ReducerOutcome, useReducerWithSideEffects } from '@/core/utils/useReducerWithSideEffects';
import type { DeparturesRealtimeData } from '@/domain/transit/callTypes';
import { animateNextChange } from '@/ui/components/sections/animateNextChange';

const FULL_REFRESH_MS = 10 * ONE_MINUTE_MS;

export interface DeparturesSource<Item> {
  /** Names what is asked for, where that can change. Departures of another subject are removed when a load fails. */
  subject?: string;
  /** Now, unless it names a later time. Departures of another time go as soon as these are asked for. */
  startTime?: string;
  load: (startTime: string, request: TimeoutRequest) => Promise<Item[]>;
  /** Asks only for new expected times, which is much less to send. */
  loadRealtime: (startTime: string, departures: Item[]) => Promise<DeparturesRealtimeData>;
  /** What has left goes at the next tick, also without news from the server. */
  hasLeft?: (departure: Item) => boolean;
  merge: (departures: Item[], realtimeData: DeparturesRealtimeData) => Item[];
}

export interface DeparturesDataState<Item> {
  /** Null until they have been loaded. Stays when they can't be loaded again. */
  data: Item[] | null;
  /** What `data` is about. */
  subject?: string;
  error?: { type: HttpErrorType };
  isLoading: boolean;
  /** Changes whenever the times on screen should be looked at again. */
  tick?: number;
  /** Where the last load started. */
  startTime: string;
  /** The same as the source names it. */
  chosenTime?: string;
  refreshedAt: number;
  realtimeRefreshedAt: number;
}

type Action<Item> =
  | {
      type: 'LOAD_INITIAL_DEPARTURES';
      source: DeparturesSource<Item>;
      startTime: string;
      request: TimeoutRequest;
    }
  | { type: 'UPDATE_DEPARTURES'; subject?: string; departures: Item[] }
  | { type: 'SET_ERROR'; subject?: string; errorType: HttpErrorType }
  | { type: 'STOP_LOADER' }
  | { type: 'LOAD_REALTIME_DATA'; source: DeparturesSource<Item> }
  | {
      type: 'UPDATE_REALTIME';
      source: DeparturesSource<Item>;
      startTime: string;
      realtimeData: DeparturesRealtimeData;
    }
  | {
      type: 'TICK_TICK';
      source: DeparturesSource<Item>;
      refreshIfDue: (state: DeparturesDataState<Item>) => void;
    };

/**
 * Departures that stay true while they are on screen: new expected times every half minute, all of it anew every
 * ten. The first load is the caller's.
 */
export function useLiveDepartures<Item>(
  source: DeparturesSource<Item>,
  isTicking: boolean,
  realtimeRefreshSeconds = 30,
  tickSeconds = 10,
) {
  const [initialState] = useState(createInitialState<Item>);
  const [state, dispatch] = useReducerWithSideEffects<DeparturesDataState<Item>, Action<Item>>(
    reduceDepartures,
    initialState,
  );
  const newestRequest = useRef<TimeoutRequest>(undefined);

  // These two stay the same for effects: `load` for as long as the source does.
  const stop = useCallback(() => {
    newestRequest.current?.abort();
    dispatch({ type: 'STOP_LOADER' });
  }, [dispatch]);

  const load = useCallback(() => {
    newestRequest.current?.abort();
    const request = createTimeoutRequest();
    newestRequest.current = request;
    const isAhead = source.startTime && !isInThePast(source.startTime);
    const startTime = isAhead ? source.startTime! : new Date().toISOString();
    dispatch({ type: 'LOAD_INITIAL_DEPARTURES', source, startTime, request });
  }, [source, dispatch]);

  useEffect(() => stop, [stop]);

  const refreshIfDue = ({ refreshedAt, realtimeRefreshedAt, isLoading }: DeparturesDataState<Item>) => {
    if (hasPassed(FULL_REFRESH_MS, refreshedAt)) {
      if (!isLoading) load();
      // A tick may come a little early.
    } else if (hasPassed((realtimeRefreshSeconds - 1) * ONE_SECOND_MS, realtimeRefreshedAt)) {
      dispatch({ type: 'LOAD_REALTIME_DATA', source });
    }
  };
  useInterval(
    () => dispatch({ type: 'TICK_TICK', source, refreshIfDue }),
    [],
    tickSeconds * ONE_SECOND_MS,
    !isTicking,
    state.tick !== undefined,
  );

  return { state, load, stop };
}

/** When the phone's clock was set back, nobody knows how long it has been: then it is time too. */
function hasPassed(ms: number, since: number) {
  const passed = Date.now() - since;
  return passed >= ms || passed < 0;
}

const createInitialState = <Item>(): DeparturesDataState<Item> => ({
  data: null,
  isLoading: false,
  startTime: '',
  refreshedAt: Date.now(),
  realtimeRefreshedAt: Date.now(),
});

function reduceDepartures<Item>(
  state: DeparturesDataState<Item>,
  action: Action<Item>,
): ReducerOutcome<DeparturesDataState<Item>, Action<Item>> {
  const now = Date.now();
  switch (action.type) {
    case 'LOAD_INITIAL_DEPARTURES': {
      const { source, startTime, request } = action;
      const { subject, startTime: chosenTime } = source;
      const data = chosenTime === state.chosenTime ? state.data : null;
      return {
        state: { ...state, data, startTime, chosenTime, isLoading: true, error: undefined },
        effect: (_state, dispatch) =>
          void source
            .load(startTime, request)
            .then(
              (departures) => {
                if (!request.signal.aborted) dispatch({ type: 'UPDATE_DEPARTURES', subject, departures });
              },
              (error) => {
                const errorType = getHttpErrorType(error, request.didTimeout);
                // A cancelled request is followed by a new one, or by `stop`: it is no error.
                if (errorType !== 'cancel') dispatch({ type: 'SET_ERROR', subject, errorType });
              },
            )
            .finally(request.clear),
      };
    }
    case 'UPDATE_DEPARTURES':
      return {
        state: {
          ...state,
          data: action.departures,
          subject: action.subject,
          isLoading: false,
          tick: now,
          refreshedAt: now,
          realtimeRefreshedAt: now,
        },
        effect: animateNextChange,
      };
    case 'SET_ERROR': {
      const data = action.subject === state.subject ? state.data : null;
      return { state: { ...state, data, isLoading: false, error: { type: action.errorType } } };
    }
    case 'STOP_LOADER':
      return { state: { ...state, isLoading: false } };
    case 'LOAD_REALTIME_DATA': {
      const { source } = action;
      if (!state.data?.length) return {};
      return {
        effect: ({ startTime, data }, dispatch) =>
          void source.loadRealtime(startTime, data ?? []).then(
            (realtimeData) => dispatch({ type: 'UPDATE_REALTIME', source, startTime, realtimeData }),
            (error) => console.warn(String(error)),
          ),
      };
    }
    case 'UPDATE_REALTIME':
      // What was asked for before the last load may be about another day, on which the same journeys run.
      if (action.startTime !== state.startTime) return {};
      return {
        state: {
          ...state,
          data: action.source.merge(state.data ?? [], action.realtimeData),
          tick: now,
          realtimeRefreshedAt: now,
        },
        effect: animateNextChange,
      };
    case 'TICK_TICK': {
      const { source, refreshIfDue } = action;
      const hasLeft = source.hasLeft ?? (() => false);
      // Mostly the very same list, so that a tick draws no rows.
      const data = state.data?.some(hasLeft) ? state.data.filter((item) => !hasLeft(item)) : state.data;
      return { state: { ...state, data, tick: now }, effect: refreshIfDue };
    }
  }
}
