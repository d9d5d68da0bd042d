/*
 * Pins down the rules that the trip search applies to legs: which are shown, when a change is
 * tight, which zones and tickets fit, and how lines and departures are worded. Most cases are
 * tables whose rows sit on both sides of a limit. Legs are built from seconds after one fixed
 * moment and cast from partial objects, so a function that starts to read another field needs it
 * added here.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Mode } from '@/core/journey-planner/enums';
import { formatDestinationDisplay } from '@/core/journey-planner/formatDestinationDisplay';
import { Language, translators } from '@/core/translations/commons';
import type { EstimatedCall } from '@/domain/transit/callTypes';
import {
  getFilteredLegsByWalkOrWaitTime,
  getTimeRepresentationType,
  hasShortWaitTime,
  hasShortWaitTimeAndNotGuaranteedCorrespondence,
} from '@/domain/transit/legTimes';
import { getLineAndTimeA11yLabel, getLineName } from '@/domain/transit/lineNames';
import { filterNotices } from '@/domain/transit/notices';
import {
  canSellCollabTicket,
  hasLegsWeCantSellTicketsFor,
  withinZoneIds,
} from '@/domain/transit/ticketsForLegs';
import type { Leg } from '@/domain/transit/tripTypes';

const t = translators[Language.English];
/**
 * Turns seconds into an ISO time after 08:00 UTC, so `at(300)` is 08:05 UTC.
 */
const at = (seconds: number) => new Date(Date.UTC(2025, 2, 5, 8) + seconds * 1000).toISOString();

// Only the last test fakes the clock; without this, tests added after it would run with time
// standing still.
afterEach(() => void vi.useRealTimers());

/** A leg from one second to another. */
const createLeg = (mode: Mode, start: number, end: number, changes: Partial<Leg> = {}) =>
  ({
    mode,
    duration: end - start,
    expectedStartTime: at(start),
    expectedEndTime: at(end),
    ...changes,
  }) as Leg;

// A walk of 20 seconds is dropped when the bus leaves at once, but stays when 300 seconds of
// waiting follow it. The last two rows mark the limit for a walk at the end: 30 seconds are
// dropped, 31 are shown.
test.each([
  ['a few steps to the bus', [createLeg(Mode.Foot, 0, 20), createLeg(Mode.Bus, 20, 600)], ['bus']],
  ['a few steps, then a wait', [createLeg(Mode.Foot, 0, 20), createLeg(Mode.Bus, 320, 600)], ['foot', 'bus']],
  ['a few steps home', [createLeg(Mode.Bus, 0, 600), createLeg(Mode.Foot, 600, 630)], ['bus']],
  ['a walk home', [createLeg(Mode.Bus, 0, 600), createLeg(Mode.Foot, 600, 631)], ['bus', 'foot']],
])('%s', (_name, legs, modes) => {
  expect(getFilteredLegsByWalkOrWaitTime({ legs }).map(({ mode }) => mode)).toEqual(modes);
});

const interchangeTo = { guaranteed: true, staySeated: false };

// The last two columns are the results for short and for short without guarantee. A wait of 180
// seconds is still short, 181 is not. Zero seconds do not count as short in the first function but
// do in the second, and a guarantee clears only the second.
test.each([
  ['a guaranteed change', 60, interchangeTo, true, false],
  ['little time', 180, undefined, true, true],
  ['enough time', 181, undefined, false, false],
  ['no time at all', 0, undefined, false, true],
])('%s', (_name, wait, change, isShort, isRisky) => {
  // The first leg ends at 600, so a wait of 180 makes the tram start at 780.
  const legs = [
    createLeg(Mode.Bus, 0, 600, { interchangeTo: change }),
    createLeg(Mode.Tram, 600 + wait, 900),
  ];
  expect(hasShortWaitTime(legs)).toBe(isShort);
  expect(hasShortWaitTimeAndNotGuaranteedCorrespondence(legs)).toBe(isRisky);
});

test('a walk between two rides counts as time to change', () => {
  // From bus to tram there are 640 seconds, of which the walk takes 540, so 100 are left to wait.
  // Without the bus there is no ride to change from, and the same 100 seconds no longer matter.
  const legs = [createLeg(Mode.Bus, 0, 60), createLeg(Mode.Foot, 60, 600), createLeg(Mode.Tram, 700, 900)];
  expect(hasShortWaitTimeAndNotGuaranteedCorrespondence(legs)).toBe(true);
  expect(hasShortWaitTimeAndNotGuaranteedCorrespondence(legs.slice(1))).toBe(false);
});

// A difference of 60 seconds is not significant yet. The negative row is a vehicle 61 seconds
// ahead of time, so being early counts as well.
test.each([
  [60, 'no-significant-difference'],
  [-61, 'significant-difference'],
])('a vehicle that is %d seconds late: %s', (seconds, type) => {
  expect(getTimeRepresentationType({ aimedTime: at(0), expectedTime: at(seconds) })).toBe(type);
});

const createPlace = (...zones: number[]) => ({
  latitude: 62,
  longitude: 6,
  quay: {
    id: 'q',
    name: 'Q',
    situations: [],
    tariffZones: zones.map((zone) => ({ id: `ORV:TariffZone:${zone}` })),
  },
});

test('a trip stays within the zones of all its rides', () => {
  // This leg has only zone 1 at both ends. The walk ends in zone 3 without narrowing the result,
  // as only rides count, whereas the rail leg has no zone common to its two ends and empties it.
  const inZone = createLeg(Mode.Bus, 0, 1, { fromPlace: createPlace(1, 2), toPlace: createPlace(1) });
  const walk = createLeg(Mode.Foot, 1, 2, { fromPlace: createPlace(1), toPlace: createPlace(3) });
  const outOfZone = createLeg(Mode.Rail, 2, 3, { fromPlace: createPlace(1), toPlace: createPlace(2) });
  expect(withinZoneIds([inZone, walk])).toEqual(['ORV:TariffZone:1']);
  expect(withinZoneIds([inZone, outOfZone])).toEqual([]);
  // The shared zone is not enough here: the same legs can be sold once a rail leg is among them,
  // and not when that rail leg crosses zones.
  expect(canSellCollabTicket({ legs: [inZone, walk] })).toBe(false);
  expect(canSellCollabTicket({ legs: [inZone, { ...inZone, mode: Mode.Rail }] })).toBe(true);
  expect(canSellCollabTicket({ legs: [inZone, outOfZone] })).toBe(false);
});

// The boolean says whether the leg stands in the way of a sale, with `localBus` as the only
// submode on sale. A walk never does here, another submode does, and so does a `localBus` leg
// without an authority.
test.each<[Partial<Leg>, boolean]>([
  [{ mode: Mode.Foot }, false],
  [{ transportSubmode: 'localBus', authority: { id: 'ORV:Authority:2', name: 'Orv' } }, false],
  [{ transportSubmode: 'nightBus', authority: { id: 'ORV:Authority:2', name: 'Orv' } }, true],
  [{ transportSubmode: 'localBus' }, true],
])('a leg with %j keeps the app from selling a ticket: %s', (changes, isKept) => {
  expect(hasLegsWeCantSellTicketsFor({ legs: [createLeg(Mode.Bus, 0, 1, changes)] }, ['localBus'])).toBe(
    isKept,
  );
});

test('each notice is told once, if it says anything', () => {
  // The empty `a` comes before the one with text, so the test fails if duplicates are removed
  // before empty notices. Of the two `b` notices the first wins, and `a` comes out ahead of `b`
  // although it was listed later.
  const notices = [
    { id: 'b', text: 'B' },
    { id: 'a', text: '' },
    { id: 'a', text: 'A' },
    { id: 'b', text: 'C' },
  ];
  expect(filterNotices(notices).map(({ text }) => text)).toEqual(['A', 'B']);
});

test.each([
  [undefined, 'X'],
  [['A'], 'X via A'],
  [['A', 'B', 'C'], 'X via A, B and C'],
])('a destination via %j reads %s', (via, text) => {
  const destinationDisplay = { frontText: 'X', via };
  expect(formatDestinationDisplay(t, destinationDisplay)).toBe(text);
  const leg = createLeg(Mode.Bus, 0, 1, {
    line: { publicCode: '3', notices: [] },
    fromEstimatedCall: { destinationDisplay } as EstimatedCall,
  });
  expect(getLineName(t, leg)).toBe(`3 ${text}`);
  // A flexible line is named by its code alone, without the destination.
  expect(getLineName(t, { ...leg, line: { ...leg.line!, flexibleLineType: 'flexibleAreasOnly' } })).toBe('3');
});

// The bar stands for a line break in the label. The aimed time is read out from a delay of 60
// seconds: it is then `at(240)`, 08:04 UTC, which is 09:04 in the local time of the label.
test.each([
  [59, 'Line 3, X.|realtime |5 minutes'],
  [60, 'Line 3, X.|realtime |5 minutes|route time 09:04'],
])('a departure %d seconds late is read as %s', (delay, label) => {
  // The clock stands at `at(0)`, so a departure at `at(300)` is five minutes away.
  vi.useFakeTimers({ now: Date.parse(at(0)) });
  const call = {
    destinationDisplay: { frontText: 'X' },
    realtime: true,
    aimedDepartureTime: at(300 - delay),
    expectedDepartureTime: at(300),
  } as EstimatedCall;
  expect(getLineAndTimeA11yLabel(call, '3', t, Language.English).split('\n')).toEqual(label.split('|'));
});
