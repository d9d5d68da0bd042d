import { Mode, TransportSubmode } from '@/core/journey-planner/enums';
import { OWN_AUTHORITY_ID } from './ticketsForLegs';
import type { Leg, TripPattern } from './tripTypes';

// What the tests of trips and departures share.

export const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();

export const createPlace = (name: string, zoneId = 'zone:A'): Leg['fromPlace'] => ({
  name,
  latitude: 62,
  longitude: 6,
  quay: {
    id: `quay of ${name}`,
    name,
    situations: [],
    tariffZones: [{ id: zoneId }],
    stopPlace: { id: `stop of ${name}`, name },
  },
});

/** A ride with the operator's own local bus, `start` and `end` minutes from now. */
export const createRide = (start: number, end: number, changes: Partial<Leg> = {}): Leg => ({
  mode: Mode.Bus,
  transportSubmode: TransportSubmode.LocalBus,
  distance: 1000,
  duration: (end - start) * 60,
  aimedStartTime: inMinutes(start),
  expectedStartTime: inMinutes(start),
  aimedEndTime: inMinutes(end),
  expectedEndTime: inMinutes(end),
  realtime: true,
  line: { publicCode: '1', name: 'Sentrum', notices: [] },
  authority: { id: OWN_AUTHORITY_ID, name: 'Orv' },
  fromPlace: createPlace('Torget'),
  toPlace: createPlace('Kaia'),
  serviceJourneyEstimatedCalls: [],
  intermediateEstimatedCalls: [],
  situations: [],
  ...changes,
});

export const createWalk = (start: number, end: number, changes: Partial<Leg> = {}) =>
  createRide(start, end, {
    mode: Mode.Foot,
    transportSubmode: undefined,
    line: undefined,
    authority: undefined,
    ...changes,
  });

export const createTrip = (...legs: Leg[]): TripPattern => ({
  legs,
  expectedStartTime: legs[0]!.expectedStartTime,
  expectedEndTime: legs.at(-1)!.expectedEndTime,
  duration: 600,
  walkDistance: 0,
  compressedQuery: 'query',
});
