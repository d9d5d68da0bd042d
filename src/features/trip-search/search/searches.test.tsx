/*
 * Runs the hooks for transit and non-transit trips against a fake `client.post` and checks what
 * they ask for and what they show. Answers are queued on `post` before a search starts or goes on,
 * and the queries are read back from its recorded calls. The cases cover paging, failures,
 * incomplete trips, answers in the wrong order and the remembered journey.
 */
import { act, renderHook } from '@testing-library/react';
import { AxiosError } from 'axios';
import { beforeEach, expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import type { Location } from '@/core/location/types';
import { createRide, createTrip as createTripOf } from '@/domain/transit/testTrip';
import type { SearchTime, TripsQuery } from '@/domain/transit/tripTypes';
import { JOURNEY_STORAGE_KEY } from '@/features/location/HistoryStore';
import { Surroundings } from '@/testing/Surroundings';
import { useNonTransitTripsQuery } from './useNonTransitTripsQuery';
import { useTripsQuery } from './useTripsQuery';

const post = vi.spyOn(client, 'post');

// A journey stored by one test would otherwise still be there in the next, as would recorded calls
// and unused answers.
beforeEach(() => {
  localStorage.clear();
  post.mockReset();
});

const createPlace = (id: string, latitude: number): Location => ({
  resultType: 'search',
  id,
  name: id,
  label: id,
  coordinates: { latitude, longitude: 6 },
});
const a = createPlace('a', 62);
const b = createPlace('b', 62.1);
const c = createPlace('c', 62.2);

/**
 * The key of a trip takes its start time from the first leg with a service journey, so the ride
 * needs one. The places stay the same, which leaves the minute to tell trips apart. It has to have
 * two digits to make a valid time.
 */
const createTrip = (minute: number) =>
  createTripOf(
    createRide(0, 1, {
      aimedStartTime: `2025-03-05T08:${minute}:00Z`,
      serviceJourney: { id: 'journey', notices: [] },
    }),
  );

const range = (start: number, end: number) =>
  Array.from({ length: end - start }, (_, index) => createTrip(start + index));

const createPage = (trips: object[], cursors = {}) => ({
  data: { trip: { tripPatterns: trips, ...cursors } },
});

interface Props {
  from?: Location;
  to?: Location;
  searchTime?: SearchTime;
}

async function search(useSearch: typeof useTripsQuery | typeof useNonTransitTripsQuery, initialProps: Props) {
  const view = renderHook(({ from, to, searchTime }: Props) => useSearch(from, to, searchTime), {
    initialProps,
    wrapper: Surroundings,
  });
  // Lets the fake answers arrive, and the updates that follow them, before a test looks at the
  // result.
  await act(async () => undefined);
  return view;
}
/**
 * The helper serves both hooks, so the cast is what gives these tests the result type of the
 * transit one.
 */
const searchTrips = (props: Props) => search(useTripsQuery, props) as Promise<ReturnType<typeof renderTrips>>;
const renderTrips = () => renderHook(() => useTripsQuery(a, b));

const getQueries = () => post.mock.calls.map(([, body]) => body as TripsQuery);

// The cursor of the other direction is "wrong", so following it would show up in the queries.
test.each([
  ['departure', 'nextPageCursor', 'previousPageCursor'],
  ['arrival', 'previousPageCursor', 'nextPageCursor'],
] as const)('a search by time of %s goes from page to page by %s', async (option, onwards, back) => {
  const date = '2025-03-05T08:00:00.000Z';
  post
    .mockResolvedValueOnce(createPage(range(10, 15), { [onwards]: '2', [back]: 'wrong' }))
    // Overlaps with the first page.
    .mockResolvedValueOnce(createPage(range(13, 17), { [onwards]: '3' }))
    .mockResolvedValueOnce(createPage(range(17, 20), { [onwards]: '4' }))
    .mockResolvedValueOnce(createPage(range(20, 30)));

  const { result } = await searchTrips({ from: a, to: b, searchTime: { option, date } });
  // The first page gives 5 trips, the second adds 2 because minutes 13 and 14 are known already,
  // and the third adds 3. With 10 trips the search stops, though there is a cursor for a fourth
  // page.
  expect(getQueries().map(({ when, cursor }) => when ?? cursor)).toEqual([date, '2', '3']);
  expect(getQueries()[0]?.arriveBy).toBe(option === 'arrival');
  expect(result.current.tripPatterns).toHaveLength(10);

  await act(async () => result.current.loadMore?.());
  expect(getQueries().at(-1)).toMatchObject({ cursor: '4' });
  expect(result.current.tripPatterns).toHaveLength(20);
  expect(new Set(result.current.tripPatterns.map(({ key }) => key)).size).toBe(20);
  // The last page came without a cursor, so there is nothing more to load.
  expect(result.current).toMatchObject({ searchState: 'search-success', loadMore: undefined });
});

// Each page repeats the trip of minute 10 and still offers a cursor, so it is the limit on
// requests that ends the search.
test('gives up after five pages without anything new', async () => {
  post.mockImplementation(async () => createPage([createTrip(10)], { nextPageCursor: 'next' }));
  const { result } = await searchTrips({ from: a, to: b });
  expect(post).toHaveBeenCalledTimes(5);
  expect(result.current.tripPatterns).toHaveLength(1);
});

// The state is that of an empty result here too, so `error` is what tells a failure from a search
// that found nothing.
test.each([
  ['no connection', new AxiosError('Offline', 'ERR_NETWORK'), 'network-error'],
  ['an answer without trips', { data: {} }, 'unknown'],
  ['an answer whose trips all lack something', createPage([{}, {}]), 'unknown'],
])('%s is an error, not an empty result', async (_name, answer, error) => {
  if (answer instanceof Error) post.mockRejectedValueOnce(answer);
  else post.mockResolvedValueOnce(answer);
  const { result } = await searchTrips({ from: a, to: b });
  expect(result.current).toMatchObject({ tripPatterns: [], error, searchState: 'search-empty-result' });
  expect(result.current.loadMore).toBeUndefined();
});

test('what was found stays when a later request fails, and the search goes on from there', async () => {
  post.mockResolvedValueOnce(createPage(range(10, 12), { nextPageCursor: '2' }));
  // The first failure hits the second page of the search itself, the other one the first call of
  // `loadMore`.
  post.mockRejectedValueOnce(new AxiosError('Failed')).mockRejectedValueOnce(new AxiosError('Failed'));
  const { result } = await searchTrips({ from: a, to: b });
  // Reads `result.current` at each call, as a later render may bring another `loadMore`.
  const loadMore = () => act(async () => result.current.loadMore?.());
  await loadMore();
  expect(result.current.tripPatterns).toHaveLength(2);
  expect(result.current).toMatchObject({ searchState: 'search-success', error: undefined });

  post.mockResolvedValueOnce(createPage(range(12, 20)));
  await loadMore();
  expect(result.current.tripPatterns).toHaveLength(10);
  // The cursor moves on only after a page has arrived, so "2" is asked for three times: twice in
  // vain, then with success.
  expect(getQueries().map(({ cursor }) => cursor)).toEqual([undefined, '2', '2', '2']);
});

test('a trip without one of its parts costs no other trip', async () => {
  const [first, second, third] = range(10, 13);
  const withoutTime = { ...second!.legs[0], expectedStartTime: undefined };
  // One trip has no legs, one has a second leg without its expected start, and one is empty. Only
  // the whole trip may remain.
  const broken = [{ ...first, legs: undefined }, { ...second, legs: [...second!.legs, withoutTime] }, {}];
  post.mockResolvedValue(createPage([...broken, third!]));
  const { result } = await searchTrips({ from: a, to: b });
  expect(result.current.tripPatterns.map(({ legs }) => legs)).toEqual([third!.legs]);
});

// The requests are held open and answered by hand, the newer one first. The minutes do not
// overlap, so if the late answer were added there would be 10 trips, and if it replaced the others
// there would be 2.
test('an answer that comes after a newer search began is not shown', async () => {
  const answers: ((answer: object) => void)[] = [];
  post.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const { result, rerender } = await searchTrips({ from: a, to: b });
  rerender({ from: a, to: c });
  await act(async () => undefined);

  await act(async () => answers[1]?.(createPage(range(20, 28))));
  await act(async () => answers[0]?.(createPage(range(10, 12))));
  expect(result.current.tripPatterns).toHaveLength(8);
  expect(result.current.searchState).toBe('search-success');
});

test('remembers the journey, unless it begins where the traveller stands or is too short', async () => {
  post.mockImplementation(async () => createPage(range(10, 18)));
  const here: Location = { resultType: 'geolocation', id: 'geo', name: 'Here', coordinates: c.coordinates };
  const { result, rerender } = await searchTrips({ from: here, to: b });
  expect(result.current.searchState).toBe('search-success');

  // A difference of 0.001 degrees of latitude is about 110 metres. That is too short to search
  // for, so `post` keeps its single call and the trips of the previous search go away.
  rerender({ from: a, to: createPlace('near', 62.001) });
  await act(async () => undefined);
  expect(post).toHaveBeenCalledOnce();
  expect(result.current).toMatchObject({ tripPatterns: [], searchState: 'search-empty-result' });
  // Covers both earlier searches: the one from the traveller's position, which did succeed, and
  // the short one.
  expect(localStorage.getItem(JOURNEY_STORAGE_KEY)).toBeNull();

  rerender({ from: a, to: b });
  await act(async () => undefined);
  expect(localStorage.getItem(JOURNEY_STORAGE_KEY)).toContain('"id":"a"');
});

test('a walk to another place is gone at once, and stays away when the new search fails', async () => {
  post.mockResolvedValueOnce({ data: [createTrip(10)] });
  const { result, rerender } = await search(useNonTransitTripsQuery, { from: a, to: b });
  // `[{}]` matches a list with exactly one trip, whatever is in it.
  expect(result.current).toMatchObject({ nonTransitTrips: [{}], searchState: 'search-success' });

  // At another time the way is as long.
  post.mockRejectedValue(new AxiosError('Failed'));
  // Only the time changes, so the walk already found stays on view even though the new request
  // fails.
  rerender({ from: a, to: b, searchTime: { option: 'departure', date: '2025-03-05T08:00:00Z' } });
  await act(async () => undefined);
  expect(result.current).toMatchObject({ nonTransitTrips: [{}], searchState: 'searching' });

  rerender({ from: a, to: c });
  // Checked before any answer can arrive: the change of place alone has to clear the walk.
  expect(result.current).toMatchObject({ nonTransitTrips: [] });
  await act(async () => undefined);
  expect(result.current).toMatchObject({ nonTransitTrips: [], searchState: 'searching' });
});
