import { useCallback, useEffect, useRef, useState } from 'react';

/** Runs once the new state is in place, and may dispatch further actions. */
export type SideEffect<State, Action> = (state: State, dispatch: (action: Action) => void) => void;

/** What an action leads to. Without a `state` nothing changes; without an `effect` nothing runs. */
export type ReducerOutcome<State, Action> = {
  state?: State;
  effect?: SideEffect<State, Action>;
};

export type ReducerWithSideEffects<State, Action> = (
  state: State,
  action: Action,
) => ReducerOutcome<State, Action>;

/**
 * A reducer whose actions may also do something: start a request, leave a breadcrumb. Each action is applied
 * and its effect run exactly once, when it is dispatched. Actions that arrive after the unmount do nothing.
 */
export function useReducerWithSideEffects<State, Action>(
  reducer: ReducerWithSideEffects<State, Action>,
  initialState: State,
): [State, (action: Action) => void] {
  const [state, setState] = useState(initialState);
  const latestState = useRef(state);
  const isUnmounted = useRef(false);

  useEffect(() => {
    isUnmounted.current = false;
    return () => {
      isUnmounted.current = true;
    };
  }, []);

  // Effects depend on it, so it stays the same for as long as the reducer does.
  const dispatch = useCallback(
    function applyAction(action: Action) {
      if (isUnmounted.current) return;
      const { state: newState = latestState.current, effect } = reducer(latestState.current, action);
      latestState.current = newState;
      setState(newState);
      effect?.(newState, applyAction);
    },
    [reducer],
  );

  return [state, dispatch];
}
