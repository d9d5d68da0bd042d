import { expect, test } from 'vitest';
import type { ServiceJourneyCall } from '@/domain/transit/serviceJourneyTypes';
import { TravelAidStatus, getFocusedEstimatedCall } from './getFocusedEstimatedCall';

const START = '2025-03-05T08:00:00Z';
const SEEN = '2025-03-05T08:01:00Z';
const { NotYetArrived, Arrived, BetweenStops, EndOfLine, NoRealtime, NotGettingUpdates } = TravelAidStatus;

const arrived: Partial<ServiceJourneyCall> = { actualArrivalTime: SEEN };
const left: Partial<ServiceJourneyCall> = { actualArrivalTime: SEEN, actualDepartureTime: SEEN };

/** Four stops; the traveller gets on at position 1. */
const createCalls = (...facts: Partial<ServiceJourneyCall>[]) =>
  [0, 1, 2, 3].map(
    (stopPositionInPattern) =>
      ({
        stopPositionInPattern,
        realtime: true,
        aimedDepartureTime: START,
        ...facts[stopPositionInPattern],
      }) as ServiceJourneyCall,
  );

test.each([
  ['nobody has seen the vehicle yet', [], 179, NotYetArrived, 1],
  ['nobody has seen it, and it is overdue', [], 180, NotGettingUpdates, 1],
  ['the own stop has no realtime', [left, { realtime: false }], 60, NoRealtime, 1],
  ['it is on its way to the own stop', [left], 600, NotYetArrived, 1],
  ['it stands at the own stop', [left, arrived], 600, Arrived, 1],
  ['it has left the own stop', [left, left], 600, BetweenStops, 2],
  ['it has skipped a report', [left, {}, left], 600, BetweenStops, 3],
  ['it stands at the last stop', [left, left, left, arrived], 600, Arrived, 3],
  ['it has left the last stop', [left, left, left, left], 600, EndOfLine, 3],
])('%s', (_, facts, secondsAfterStart, status, position) => {
  const now = Date.parse(START) + secondsAfterStart * 1000;
  const focus = getFocusedEstimatedCall(createCalls(...facts), 1, now);
  expect([focus.status, focus.focusedEstimatedCall.stopPositionInPattern]).toEqual([status, position]);
});
