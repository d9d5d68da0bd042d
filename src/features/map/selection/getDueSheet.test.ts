import { expect, test } from 'vitest';
import type { PointFeature } from '@/core/map/types';
import type { AutoSelectRequest } from '@/domain/mobility/MapContext';
import type { ShmoBooking } from '@/domain/mobility/types';
import type { MapChoice } from '../types';
import { type DueSheet, type Situation, getDueSheet } from './getDueSheet';

const request: AutoSelectRequest = { type: 'SCOOTER', id: 'scanned' };
const tripEnd: AutoSelectRequest = { type: 'SCOOTER', id: 'trip', shmoBookingState: 'FINISHED' };
const trip = { bookingId: 'trip', state: 'IN_USE' } as ShmoBooking;
const nothing: MapChoice = {};
const button: MapChoice = { action: { source: 'filters-button' } };
const feature: PointFeature = {
  type: 'Feature',
  geometry: { type: 'Point', coordinates: [6, 62] },
  properties: {},
};
const stop: MapChoice = { feature: feature, kind: 'STOP_PLACE' };
const place: MapChoice = { feature: feature };

type Changes = Partial<Situation>;
const away: Changes = {};

test.each<[what: string, before: Changes, now: Changes, due: DueSheet['of'] | undefined]>([
  ['a stop is chosen', { choice: nothing }, { choice: stop }, 'item'],
  ['the way to it is known', { choice: stop }, { choice: stop, distance: 90 }, 'item'],
  ['a place without a sheet is chosen', { choice: stop }, { choice: place }, 'nothing'],
  ['nothing has changed', { choice: stop }, { choice: stop }, undefined],
  ['the traveller comes back to a stop', away, { choice: stop }, 'item'],
  ['the traveller leaves', { choice: stop, trip }, away, undefined],

  ['another screen asks for a scooter', away, { choice: nothing, request }, 'request'],
  ['the scooter has been shown', { choice: nothing, request }, { choice: nothing }, undefined],
  ['a trip has ended, as its photo tells', away, { choice: nothing, trip, request: tripEnd }, 'request'],
  ['a scooter was scanned before the trip was known', away, { choice: nothing, trip, request }, 'trip'],

  ['a trip begins', { choice: stop }, { choice: stop, trip }, 'trip'],
  ['the app comes back on a trip', { choice: button }, { choice: button, trip }, 'trip'],
  ['the trip is in another state', { trip }, { trip: { ...trip, state: 'PAUSED' } }, undefined],
  ['something is let go of on a trip', { choice: stop, trip }, { choice: nothing, trip }, undefined],
  ['a button is pressed on a trip', { choice: nothing, trip }, { choice: button, trip }, 'button'],
  ['its sheet is closed', { choice: button, trip }, { choice: button, trip, closedButtonSheets: 1 }, 'trip'],
  [
    'such a sheet is closed without a trip',
    { choice: button },
    { choice: button, closedButtonSheets: 1 },
    undefined,
  ],
  ['the trip has ended elsewhere', { choice: nothing, trip }, { choice: nothing }, undefined],
])('when %s', (_, before, now, due) => {
  const still = { closedButtonSheets: 0 };
  expect(getDueSheet({ ...still, ...now }, { ...still, ...before })?.of).toBe(due);
});
