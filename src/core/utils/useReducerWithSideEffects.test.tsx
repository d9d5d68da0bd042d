import { act, renderHook } from '@testing-library/react';
import { StrictMode } from 'react';
import { expect, test, vi } from 'vitest';
import { type ReducerOutcome, useReducerWithSideEffects } from './useReducerWithSideEffects';

type Action = { type: 'load' } | { type: 'loaded'; stops: string[] } | { type: 'ignored' };
type State = { isLoading: boolean; stops: string[] };

const fetchStops = vi.fn(async () => ['Torget']);

function reducer(state: State, action: Action): ReducerOutcome<State, Action> {
  switch (action.type) {
    case 'load':
      return {
        state: { ...state, isLoading: true },
        effect: async ({ isLoading }, dispatch) => {
          expect(isLoading).toBe(true);
          dispatch({ type: 'loaded', stops: await fetchStops() });
        },
      };
    case 'loaded':
      return { state: { isLoading: false, stops: action.stops } };
    case 'ignored':
      return {};
  }
}

const renderStops = () =>
  renderHook(() => useReducerWithSideEffects(reducer, { isLoading: false, stops: [] }), {
    wrapper: StrictMode,
  });

test('runs each effect once, with the new state, and takes what it dispatches', async () => {
  const { result } = renderStops();
  const [, dispatch] = result.current;
  act(() => dispatch({ type: 'load' }));
  expect(result.current[0].isLoading).toBe(true);
  await act(async () => undefined);
  expect(result.current[0]).toEqual({ isLoading: false, stops: ['Torget'] });
  expect(fetchStops).toHaveBeenCalledTimes(1);

  const [stateBefore] = result.current;
  act(() => dispatch({ type: 'ignored' }));
  expect(result.current).toEqual([stateBefore, dispatch]);
});

test('starts nothing once its component is gone', () => {
  const { result, unmount } = renderStops();
  unmount();
  fetchStops.mockClear();
  result.current[1]({ type: 'load' });
  expect(fetchStops).not.toHaveBeenCalled();
});
