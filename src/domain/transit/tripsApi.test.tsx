import { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import { StreetMode } from '@/core/journey-planner/enums';
import { errorReporter } from '@/platform/errorReporter';
import { createRide, createTrip, createWalk } from './testTrip';
import { nonTransitTripSearch, singleTripSearch, tripsSearch } from './tripsApi';
import type { Leg, NonTransitTripsQuery, TripsQuery } from './tripTypes';

vi.mock('@/platform/errorReporter');

const from = { name: 'A', coordinates: { latitude: 62, longitude: 6 } };
const to = { ...from, place: '1' };
const trips: TripsQuery = { from, to, when: '2025-01-01T08:00:00Z', arriveBy: false, modes: {} };
const preferences = {
  transferSlack: 1,
  transferPenalty: 2,
  waitReluctance: 3,
  walkReluctance: 4,
  walkSpeed: 5,
};
const onFoot: NonTransitTripsQuery = {
  from,
  to,
  when: '2025-01-01T08:00:00Z',
  arriveBy: true,
  walkSpeed: 5,
  directModes: [StreetMode.Foot],
};

test.each([
  ['the next page', tripsSearch, {}, { ...trips, when: undefined, cursor: 'next' }],
  ['trips with every preference', tripsSearch, {}, { ...trips, ...preferences }],
  ['trips on foot', nonTransitTripSearch, [], onFoot],
])(
  'asks for %s with all that is wanted, and of a place only what is needed',
  async (_, search, data, query) => {
    const post = vi.spyOn(client, 'post').mockResolvedValueOnce({ data });
    const picked = { id: '1', layer: 'venue', label: 'A, By' };
    await search({ ...query, from: { ...from, ...picked }, to: { ...to, ...picked } } as never);
    expect(post.mock.lastCall?.[1]).toEqual(query);
    post.mockRestore();
  },
);

test('a search without an answer to speak of leaves a trace', async () => {
  const post = vi.spyOn(client, 'post').mockResolvedValueOnce({ data: {} });
  await tripsSearch(trips);
  expect(errorReporter.leaveBreadcrumb).toHaveBeenCalledWith('results', { patterns: 'none' });
  post.mockRestore();
});

test('no trip is lost for what its legs can do without', async () => {
  const { serviceJourneyEstimatedCalls: _all, intermediateEstimatedCalls: _some, ...walk } = createWalk(0, 5);
  const ride = { ...createRide(5, 9), line: { publicCode: 3 }, interchangeTo: 'bus' };
  const data = { ...createTrip(walk as Leg), legs: [walk, ride] };
  const post = vi.spyOn(client, 'post').mockResolvedValueOnce({ data });
  expect((await singleTripSearch('abc'))?.legs).toMatchObject([
    { intermediateEstimatedCalls: [], serviceJourneyEstimatedCalls: [] },
    { line: { publicCode: '3' } },
  ]);
  post.mockRestore();
});

test.each([null, {}, { legs: [] }])('the trip %j does not take the place of what is known', async (data) => {
  const post = vi.spyOn(client, 'post').mockResolvedValueOnce({ data });
  await expect(singleTripSearch('abc')).rejects.toThrow();
  post.mockRestore();
});

test.each([
  [410, 0],
  [500, 1],
])('an answer %d makes %d reports', async (status, reports) => {
  vi.mocked(errorReporter.notify).mockClear();
  client.defaults.adapter = (config: InternalAxiosRequestConfig) => {
    const response = { status, statusText: '', headers: {}, config, data: {} };
    return Promise.reject(new AxiosError('Failed', AxiosError.ERR_BAD_REQUEST, config, null, response));
  };
  await expect(singleTripSearch('abc')).rejects.toMatchObject({ response: { status } });
  expect(errorReporter.notify).toHaveBeenCalledTimes(reports);
  expect(await singleTripSearch('')).toBeUndefined();
});
