import { beforeAll, expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { getStopPlaceConnections, getStopPlacesByMode } from '@/domain/transit/harbors/harborsApi';
import {
  getServiceJourneyMapLegs,
  getServiceJourneyVehicles,
  getServiceJourneyWithEstimatedCalls,
} from '@/domain/transit/serviceJourneyApi';
import { nonTransitTripSearch, singleTripSearch, tripsSearch } from '@/domain/transit/tripsApi';
import {
  getDepartures,
  getFavouriteDepartures,
  getNearestStops,
  getRealtimeDepartures,
  getStopsDetails,
} from '@/features/departures/departuresApi';
import { autocomplete, reverse } from '@/features/location/geocoderApi';
import { startSandbox } from './startSandbox';
import { openDoor } from './testing/openDoor';

vi.mock('@/core/error-reporting/errorReporting', () => ({ notifyBugsnag: vi.fn(), logToBugsnag: vi.fn() }));
vi.mock('@/core/api/client', async () => ({ client: (await import('axios')).default.create() }));

// What the app reads must be what the operator sent: nothing is left out of a list, or replaced.
vi.mock('@/core/api/readAnswer', async (importOriginal) => {
  const original = await importOriginal<typeof import('@/core/api/readAnswer')>();
  const readAnswer: typeof original.readAnswer = (schema, answer) => {
    const read = original.readAnswer(schema, answer);
    expect(answer).toMatchObject(read as object);
    return read;
  };
  return { ...original, readAnswer };
});

const journeyId = 'ORV:ServiceJourney:100-outbound-0810';
const quayId = 'NSR:Quay:90011';
const harbourId = 'NSR:StopPlace:74007';
const [storhamn, breidal] = [
  { name: 'Storhamn', coordinates: { latitude: 62.403, longitude: 6.2197 } },
  { name: 'Breidal', coordinates: { latitude: 62.4685, longitude: 6.2226 } },
];
const favorite = {
  id: '1',
  lineId: 'ORV:Line:100',
  lineLineNumber: '100',
  lineTransportationMode: 'bus',
  quayId,
  quayName: 'Storhamn',
};
/** When the line's next bus is about to leave. */
let now: string;

beforeAll(async () => {
  const { url, stop } = await startSandbox({});
  client.defaults.baseURL = `${url}/operator-api`;
  const { change } = await openDoor(url);
  now = await (await change('clock', 'Monday 08:12')).json();
  await change('disruptions', [{ line: '100', delayMinutes: 5, incident: 'Elg i vegen' }]);
  return stop;
});

const searchTrips = async () => {
  const modes = { accessMode: 'foot', egressMode: 'foot' } as const;
  const answer = await tripsSearch({ from: storhamn, to: breidal, when: now, arriveBy: false, modes });
  return answer.trip?.tripPatterns ?? [];
};

/** What the app asks: each new question belongs here. */
const questions: Record<string, () => Promise<unknown>> = {
  departures: () =>
    getDepartures({ ids: [quayId], numberOfDepartures: 10, startTime: now, timeRange: 10_800 }),
  'new times': () => getRealtimeDepartures({ quayIds: [quayId], startTime: now }),
  'favourite departures': () =>
    getFavouriteDepartures([favorite], { limitPerLine: 7, startTime: now, includeCancelledTrips: true }),
  'stops nearby': () => getNearestStops({ ...storhamn.coordinates, count: 10, distance: 3000 }),
  'a stop': () => getStopsDetails({ ids: ['NSR:StopPlace:9001'] }),
  'a journey': () => getServiceJourneyWithEstimatedCalls(journeyId, now.slice(0, 10)),
  'its way': () => getServiceJourneyMapLegs(journeyId, quayId),
  'its vehicle': () => getServiceJourneyVehicles([journeyId]),
  trips: searchTrips,
  'a trip as it is now': async () => singleTripSearch((await searchTrips())[0]?.compressedQuery),
  'trips on foot and by bicycle': () =>
    nonTransitTripSearch({
      from: storhamn,
      to: breidal,
      when: now,
      arriveBy: false,
      directModes: ['foot', 'bicycle'],
    }),
  'places by name': () => autocomplete('Torget', null),
  'places at a point': () => reverse(storhamn.coordinates),
  harbours: () => getStopPlacesByMode(['water'], ['highSpeedPassengerService']),
  'harbours that a boat goes to': () => getStopPlaceConnections(harbourId),
};

test.each(Object.entries(questions))('the app reads all that it is told of %s', async (_, ask) => {
  expect(JSON.stringify(await ask()).length).toBeGreaterThan(100);
  expect(notifyBugsnag).not.toHaveBeenCalled();
});
