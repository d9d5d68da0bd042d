import { expect, test, vi } from 'vitest';
import type { FareProductTypeConfig, PreassignedFareProduct, TariffZone } from '@/core/configuration/types';
import { Language, translators } from '@/core/translations/commons';
import { createPeriod, createTicket } from '@/domain/ticketing/testTicket';
import { type TravelRight, TravelRightDirection } from '@/domain/ticketing/types';
import { calculateCarnetData } from './carnetData';
import { type Places, findPlacesOfPurchase, findPlacesOfTicket } from './findPlaces';
import { validityTimeText } from './validityTimeText';

vi.setSystemTime('2025-03-05T08:00:00Z');

test.each([
  // journeys, used, under way: badges of ten, dots to come, dots used
  [10, 0, false, 0, 10, 0],
  [10, 3, false, 0, 7, 3],
  [10, 3, true, 0, 7, 2],
  [10, 10, true, 0, 0, 9],
  [10, 10, false, 0, 0, 10],
  [5, 2, true, 0, 3, 6],
  [12, 2, true, 1, 0, 9],
  [20, 0, false, 1, 10, 0],
  [20, 10, false, 0, 10, 0],
  [20, 11, true, 0, 9, 0],
  [50, 25, true, 2, 5, 4],
  // A record that contradicts itself.
  [10, 0, true, 1, 0, 9],
  [10, 11, false, 0, 0, 10],
])('%d journeys with %d used, one under way: %s', (maximum, used, active, badges, unused, usedDots) => {
  expect(calculateCarnetData(active, maximum, used)).toEqual({
    accessesRemaining: Math.max(0, maximum - used),
    badges,
    unused,
    used: usedDots,
  });
});

const SECOND = 1 / 60;
const HOUR = 60;
const DAY = 24 * HOUR;

test.each([
  ['valid', createPeriod(-10, 59 * SECOND), '59 seconds left'],
  ['valid', createPeriod(-10, 25 + 10 * SECOND), '25 minutes and 10 seconds left'],
  ['valid', createPeriod(-10, 2 * HOUR + 5), '2 hours and 5 minutes left'],
  ['valid', createPeriod(-10, 3 * DAY + 4 * HOUR), '3 days and 4 hours left'],
  ['valid', createPeriod(-10, 30 * DAY), '30 days left'],
  ['upcoming', createPeriod(60, 90), 'Becomes valid in 1 hour'],
  ['expired', createPeriod(-90, SECOND - 60), 'Expired since 59 minutes and 59 seconds'],
  ['expired', createPeriod(-90, -60), 'Expired 08:00'],
  ['sent', createPeriod(-10, 60), 'Sent 08:50'],
  ['inactive', createPeriod(-10, 60), 'No active tickets'],
] as const)('a ticket that is %s, %o: %s', (validityStatus, { startDateTime, endDateTime }, text) => {
  const ticket = {
    validityStatus,
    now: Date.now(),
    validFrom: +startDateTime,
    validTo: +endDateTime,
    created: createTicket().created,
  };
  expect(validityTimeText(ticket, Language.English, translators.en)).toBe(text);
});

const { Both, Forwards, Backwards } = TravelRightDirection;
const withoutZones = { configuration: { zoneSelectionMode: 'none' } } as FareProductTypeConfig;

test.each<[Partial<TravelRight>, Partial<Places> | undefined]>([
  [
    { schoolName: 'Fjord', tariffZoneRefs: ['A'] },
    { kind: 'school', schoolName: 'Fjord' },
  ],
  [{ tariffZoneRefs: ['A', 'B'] }, { kind: 'zones', tariffZoneRefs: ['A', 'B'] }],
  [{ tariffZoneRefs: [] }, undefined],
  [
    { startPointRef: 'X', endPointRef: 'Y' },
    { kind: 'harbors', endPointRef: 'Y', direction: Forwards },
  ],
  [
    { startPointRef: 'X', tariffZoneRefs: ['A'] },
    { kind: 'harbors', direction: Both },
  ],
  [
    { startPointRef: 'X', direction: Backwards },
    { kind: 'harbors', direction: Backwards },
  ],
])('a ticket with %o is valid there', (right, places) => {
  const ticket = createTicket({}, right);
  const found = findPlacesOfTicket(ticket);
  if (places) expect(found).toMatchObject(places);
  else expect(found).toBeUndefined();
  expect(findPlacesOfTicket(ticket, withoutZones)?.kind).toBe(right.schoolName ? 'school' : undefined);
});

test('a purchase to repeat goes both ways, unless it stays in its zone', () => {
  const zone = (id: string) => ({ id }) as TariffZone;
  const preassignedFareProduct = {} as PreassignedFareProduct;
  const pointToPointValidity = { fromPlace: 'X', toPlace: 'Y' };
  const find = (purchase: object) => findPlacesOfPurchase({ preassignedFareProduct, ...purchase });
  expect(find({ fromTariffZone: zone('A') })).toEqual({ kind: 'zones', tariffZoneRefs: ['A'] });
  expect(find({ pointToPointValidity })).toMatchObject({ startPointRef: 'X', direction: Forwards });
  expect(find({ pointToPointValidity, fromTariffZone: zone('A') })).toMatchObject({ direction: Both });
});
