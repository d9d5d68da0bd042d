import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import type { GroupedDeparture, StopPlaceGroup } from '@/domain/transit/callTypes';
import { getFavouriteDepartures, getRealtimeDepartures, getStopPlaceGroupRealtime } from './departuresApi';
import { getTimeRangeByMode } from './departuresWindow';
import { hasNoGroupsWithDepartures, isValidDepartureTime } from './departureValidity';
import { updateStopsWithRealtime } from './updateWithRealtime';

const get = vi.spyOn(client, 'get').mockResolvedValue({ data: {} });
const post = vi.spyOn(client, 'post').mockResolvedValue({ data: { data: [] } });

const now = new Date('2025-03-05T08:00:00Z');
const inSeconds = (seconds: number) => new Date(+now + seconds * 1000).toISOString();

beforeEach(() => void vi.useFakeTimers({ now }));
afterEach(() => {
  vi.useRealTimers();
  vi.clearAllMocks();
});

const createGroups = (...departures: Partial<GroupedDeparture>[]) =>
  [
    { stopPlace: { id: 'stop' }, quays: [{ quay: { id: 'quay' }, group: [{ departures }] }] },
  ] as StopPlaceGroup[];

test.each([
  [-119, true],
  [-120, false],
  [60, true],
])('a departure %d seconds from now is worth showing: %s', (seconds, isValid) => {
  expect(isValidDepartureTime(inSeconds(seconds))).toBe(isValid);
  expect(hasNoGroupsWithDepartures(createGroups({ time: inSeconds(seconds) })[0]!.quays)).toBe(!isValid);
});

test('a new time counts for the call that it was made for', () => {
  const [late, other] = [inSeconds(300), inSeconds(600)];
  const groups = createGroups(
    { serviceJourneyId: 'a', aimedTime: inSeconds(-200), time: inSeconds(-200) },
    { serviceJourneyId: 'b', aimedTime: inSeconds(60), time: inSeconds(60) },
    { serviceJourneyId: 'b', aimedTime: other, time: other },
  );
  const timeData = { aimedDepartureTime: inSeconds(60), expectedDepartureTime: late, realtime: true };
  const updated = updateStopsWithRealtime(groups, { quay: { departures: { b: { timeData } } } });
  expect(updated[0]?.quays[0]?.group[0]?.departures.map(({ time }) => time)).toEqual([late, other]);
});

test('new times that can not be read change nothing', async () => {
  const departure = { serviceJourneyId: 'a', aimedTime: inSeconds(60), time: inSeconds(60) };
  const groups = createGroups(departure, { ...departure, serviceJourneyId: 'b' });
  const timeData = {
    aimedDepartureTime: inSeconds(60),
    expectedDepartureTime: inSeconds(300),
    realtime: true,
  };
  get.mockResolvedValueOnce({
    data: {
      quay: { departures: { a: { timeData: { ...timeData, expectedDepartureTime: '' } }, b: { timeData } } },
      'other quay': {},
    },
  });
  const newTimes = await getRealtimeDepartures({ quayIds: ['quay'], startTime: inSeconds(0) });
  const updated = updateStopsWithRealtime(groups, newTimes);
  const times = updated[0]?.quays[0]?.group[0]?.departures.map(({ time }) => time);
  expect(times).toEqual([inSeconds(60), inSeconds(300)]);
});

test.each([
  ['Departure', '2025-03-05T06:00:00', 64_800],
  ['Departure', '2025-03-05T23:00:00', 10_800],
  ['Map', undefined, 10_800],
  ['Favourite', '2025-03-05T06:00:00', 604_800],
] as const)('in mode %s from %s on it asks for %d seconds', (mode, localTime, seconds) => {
  expect(getTimeRangeByMode(mode, localTime && new Date(localTime).toISOString())).toBe(seconds);
});

test('asks for each quay once, and for none without a request', async () => {
  const startTime = '2025-03-05T08:00:00.000Z';
  await getRealtimeDepartures({ quayIds: ['A:1', 'B', 'A:1'], startTime });
  expect(get.mock.lastCall?.[0]).toBe(
    'bff/v2/departures/realtime?quayIds=A%3A1&quayIds=B&startTime=2025-03-05T08%3A00%3A00.000Z',
  );
  expect(await getStopPlaceGroupRealtime([], { startTime })).toEqual({});
  expect(get).toHaveBeenCalledOnce();
  await getStopPlaceGroupRealtime(createGroups({}), { startTime });
  expect(get.mock.lastCall?.[0]).toContain('quayIds=quay');
});

test('sends of a favourite only what tells its line', async () => {
  const query = { limitPerLine: 7, startTime: '', includeCancelledTrips: true };
  const line = {
    lineId: 'l',
    lineLineNumber: '1',
    lineTransportationMode: 'bus',
    quayId: 'q',
    quayName: 'Q',
  };
  await getFavouriteDepartures([{ id: 'a', visibleOnDashboard: true, ...line }], query);
  expect(post.mock.lastCall?.[1]).toEqual({ favorites: [line] });
  expect(await getFavouriteDepartures([], query)).toBeNull();
  expect(post).toHaveBeenCalledOnce();
});
