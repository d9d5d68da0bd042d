import { expect, test, vi } from 'vitest';
import { getValidityStatus } from './fareContractInfo';
import { getAvailabilityStatus } from './getAvailabilityStatus';
import { createCarnet, createPeriod, createTicket, createTravelRight } from './testTicket';
import { FareContractState } from './types';

vi.setSystemTime('2025-03-05T08:00:00Z');

const { Refunded, Cancelled, Unspecified, Expired } = FareContractState;

const over = createTravelRight(createPeriod(-60, -1));
const running = createTravelRight(createPeriod(-30, 30));
const coming = createTravelRight(createPeriod(1, 60));

const oldRides = [-400, -300, -200, -100].map((start) => createPeriod(start, start + 60));
const keptForTooLong = createTicket({}, { ...createPeriod(-1000, -1), maximumNumberOfAccesses: 5 });

test.each([
  ['running', createTicket(), 'available valid', 'valid'],
  ['coming', createTicket({ travelRights: [coming] }), 'available upcoming', 'upcoming'],
  ['over', createTicket({ travelRights: [over] }), 'historical expired', 'expired'],
  ['over, by its state alone', createTicket({ state: Expired }), 'available valid', 'valid'],
  ['ending this very moment', createTicket({}, createPeriod(-9, 0)), 'available upcoming', 'valid'],
  [
    'for two, one of whom is done',
    createTicket({ travelRights: [over, running] }),
    'available valid',
    'expired',
  ],
  ['for two, now and later', createTicket({ travelRights: [over, coming] }), 'available upcoming', 'expired'],
  ['refunded while it runs', createTicket({ state: Refunded }), 'historical refunded', 'refunded'],
  ['cancelled while it runs', createTicket({ state: Cancelled }), 'historical cancelled', 'cancelled'],
  ['of no known state', createTicket({ state: Unspecified }), 'invalid unspecified', 'valid'],
  ['a new carnet', createCarnet(), 'available upcoming', 'inactive'],
  [
    'a carnet in use',
    createCarnet(createPeriod(-90, -30), createPeriod(-10, 50)),
    'available valid',
    'valid',
  ],
  ['a carnet between two rides', createCarnet(createPeriod(-90, -30)), 'available upcoming', 'inactive'],
  ['a carnet on its last ride', createCarnet(...oldRides, createPeriod(-10, 50)), 'available valid', 'valid'],
  [
    'a carnet that is used up',
    createCarnet(...oldRides, createPeriod(-70, -10)),
    'historical empty',
    'inactive',
  ],
  ['a carnet kept for too long', keptForTooLong, 'historical expired', 'inactive'],
])('a ticket %s', (_, ticket, availability, validity) => {
  expect(Object.values(getAvailabilityStatus(ticket, Date.now())).join(' ')).toBe(availability);
  expect(getValidityStatus(Date.now(), ticket)).toBe(validity);
  expect(getValidityStatus(Date.now(), ticket, true)).toBe(
    /refunded|cancelled/.test(validity) ? validity : 'sent',
  );
});
