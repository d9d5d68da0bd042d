import { act, renderHook } from '@testing-library/react';
import { CanceledError } from 'axios';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import type { StopPlacesMode } from '@/domain/transit/callTypes';
import { FavoritesContextProvider } from '@/features/favorites/FavoritesContext';
import { useDeparturesData } from './useDeparturesData';

vi.mock('@/platform/errorReporter');

const load = vi.spyOn(client, 'post');
const loadRealtime = vi.spyOn(client, 'get');
const MINUTE = 60_000;

const inMinutes = (minutes: number) => new Date(Date.now() + minutes * MINUTE).toISOString();

const createAnswer = (...minutes: number[]) => ({
  data: {
    quays: [
      {
        estimatedCalls: minutes.map((minute) => ({
          date: '2025-03-05',
          aimedDepartureTime: inMinutes(minute),
          expectedDepartureTime: inMinutes(minute),
          stopPositionInPattern: 1,
          quay: { id: 'quay' },
          serviceJourney: { id: `journey ${minute}`, line: { id: 'line', transportMode: 'bus' } },
        })),
      },
    ],
  },
});

const createRealtimeAnswer = (journey: number, minute: number) => ({
  data: {
    quay: {
      departures: {
        [`journey ${journey}`]: { timeData: { expectedDepartureTime: inMinutes(minute), realtime: true } },
      },
    },
  },
});

const wait = (minutes: number) => act(() => vi.advanceTimersByTimeAsync(minutes * MINUTE));

interface Props {
  isFocused?: boolean;
  mode?: StopPlacesMode;
  quayId?: string;
  startTime?: string;
}

async function open(initialProps: Props = {}) {
  const view = renderHook(
    ({ isFocused = true, mode = 'Departure', quayId = 'quay', startTime }) =>
      useDeparturesData([quayId], 10, false, isFocused, mode, startTime),
    { initialProps, wrapper: FavoritesContextProvider },
  );
  await wait(0);
  load.mockClear();
  return view;
}

beforeEach(() => {
  vi.useFakeTimers({ now: Date.parse('2025-03-05T08:00:00Z') });
  load.mockImplementation(async () => createAnswer(20, 30));
  loadRealtime.mockResolvedValue({ data: {} });
});

afterEach(() => {
  vi.useRealTimers();
  vi.clearAllMocks();
});

test('asks for new times every half minute and for all departures every ten', async () => {
  const { result } = await open();
  const readJourneys = () => result.current.state.data?.map(({ serviceJourney }) => serviceJourney.id);
  expect(readJourneys()).toEqual(['journey 20', 'journey 30']);

  loadRealtime.mockResolvedValueOnce(createRealtimeAnswer(20, 40));
  await wait(0.5);
  expect(loadRealtime).toHaveBeenCalledOnce();
  expect(readJourneys()).toEqual(['journey 30', 'journey 20']);

  await wait(9);
  expect(load).not.toHaveBeenCalled();
  await wait(0.7);
  expect(load).toHaveBeenCalledOnce();
});

test('goes on when the clock is set back', async () => {
  await open();
  vi.setSystemTime(Date.now() - 60 * MINUTE);
  await wait(0.2);
  expect(load).toHaveBeenCalledOnce();
  await wait(0.5);
  expect(loadRealtime).toHaveBeenCalledOnce();
});

test('what has left goes, also while the server is out of reach', async () => {
  load.mockImplementation(async () => createAnswer(4, 30));
  const { result } = await open();
  vi.spyOn(console, 'warn').mockReturnValue();
  loadRealtime.mockRejectedValue(new Error('No network'));
  await wait(5.8);
  expect(result.current.state.data).toHaveLength(2);
  await wait(0.4);
  expect(result.current.state.data).toHaveLength(1);
});

test.each([
  [5, 0, 1],
  [12, 1, 0],
])('after %d minutes on another screen it catches up at once', async (minutes, loads, realtimeLoads) => {
  const { rerender } = await open();
  rerender({ isFocused: false });
  await wait(minutes);
  expect(loadRealtime).not.toHaveBeenCalled();

  rerender({ isFocused: true });
  await wait(0);
  expect([load.mock.calls.length, loadRealtime.mock.calls.length]).toEqual([loads, realtimeLoads]);
});

test('the list stands still while favourites are chosen', async () => {
  await open({ mode: 'Favourite' });
  await wait(30);
  expect(load).not.toHaveBeenCalled();
  expect(loadRealtime).not.toHaveBeenCalled();
});

test('what can not be read costs no other departure, and does not pass for a quiet stop', async () => {
  const broken = { quay: { id: 'quay' } };
  const [quay] = createAnswer(20, 30).data.quays;
  const quays = [{ estimatedCalls: [broken, ...quay!.estimatedCalls] }, { estimatedCalls: [broken] }, {}];
  load.mockResolvedValueOnce({ data: { quays } });
  const { result } = await open();
  expect(result.current.state.data).toHaveLength(2);

  load.mockResolvedValueOnce({ data: { quays: quays.slice(1) } });
  act(() => result.current.forceRefresh());
  await wait(0);
  expect(result.current.state).toMatchObject({ data: { length: 2 }, error: { type: 'unknown' } });
});

test.each([{}, { quays: [{}] }])('nothing leaves where the operator lists nothing: %j', async (data) => {
  load.mockResolvedValueOnce({ data });
  const { result } = await open();
  expect(result.current.state).toMatchObject({ data: [], error: undefined });
});

/** Fails when it is cancelled, and only then. */
const neverAnswer: typeof client.post = (_url, _body, options) =>
  new Promise((_resolve, reject) => {
    options?.signal?.addEventListener?.('abort', () => reject(new CanceledError()));
  });

test('a load that takes too long fails, keeps the departures and can be tried again', async () => {
  const { result } = await open();
  load.mockImplementationOnce(neverAnswer);
  act(() => result.current.forceRefresh());
  expect(result.current.state.isLoading).toBe(true);

  await wait(0.25);
  expect(result.current.state).toMatchObject({ isLoading: false, error: { type: 'timeout' } });
  expect(result.current.state.data).toHaveLength(2);

  act(() => result.current.forceRefresh());
  await wait(0);
  expect(result.current.state.error).toBeUndefined();
});

test('the departures of today do not stand in for those of tomorrow, nor those of a quay for another’s', async () => {
  const { result, rerender } = await open();
  load.mockImplementationOnce(neverAnswer);
  rerender({ startTime: inMinutes(24 * 60) });
  await wait(0);
  expect(result.current.state).toMatchObject({ data: null, isLoading: true });

  rerender({});
  await wait(0);
  expect(result.current.state.data).toHaveLength(2);
  load.mockRejectedValueOnce(new Error('No network'));
  rerender({ quayId: 'second quay' });
  await wait(0);
  expect(result.current.state).toMatchObject({ data: null, error: { type: 'unknown' } });
});

test('a delay of today that is heard of late delays no departure of tomorrow', async () => {
  const { result, rerender } = await open();
  let answer = (_times: object) => {};
  loadRealtime.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await wait(0.5);
  expect(loadRealtime).toHaveBeenCalledOnce();
  rerender({ startTime: inMinutes(24 * 60) });
  await wait(0);
  const { data } = result.current.state;
  // The same journeys run every day.
  await act(async () => answer(createRealtimeAnswer(20, 40)));
  expect(data).toHaveLength(2);
  expect(result.current.state.data).toEqual(data);
});

test('a load for another quay ends the one before it without a word', async () => {
  const { result, rerender } = await open();
  load.mockImplementationOnce(neverAnswer);
  rerender({ quayId: 'second quay' });
  load.mockImplementationOnce(neverAnswer);
  rerender({ quayId: 'third quay' });
  await wait(0);
  expect(load.mock.calls[0]?.[2]?.signal?.aborted).toBe(true);
  expect(result.current.state).toMatchObject({ isLoading: true, error: undefined });
});
