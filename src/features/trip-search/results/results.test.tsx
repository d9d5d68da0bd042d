import { screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Mode } from '@/core/journey-planner/enums';
import { Language, translators } from '@/core/translations/commons';
import type { Leg, TripPatternWithKey } from '@/domain/transit/tripTypes';
import { renderScreen } from '@/testing/renderScreen';
import { Results, getDetailsTextForEmptyResult } from './Results';
import { tripSummary } from './tripSummary';

const t = translators[Language.English];
const HOUR = 3600;

beforeEach(() => vi.useFakeTimers({ now: Date.UTC(2025, 2, 5, 8), toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

const at = (seconds: number) => new Date(Date.UTC(2025, 2, 5, 8) + seconds * 1000).toISOString();

const createLeg = (mode: Mode, start: number, end: number, changes: Partial<Leg> = {}) =>
  ({
    mode,
    duration: end - start,
    distance: 1500,
    aimedStartTime: at(start),
    expectedStartTime: at(start),
    expectedEndTime: at(end),
    fromPlace: { quay: { id: 'quay', name: 'Torget', publicCode: '2' } },
    toPlace: {},
    situations: [],
    ...changes,
  }) as Leg;

const createTrip = (key: string, ...legs: Leg[]) =>
  ({
    key,
    legs,
    duration: 1200,
    expectedStartTime: legs[0]!.expectedStartTime,
    expectedEndTime: legs.at(-1)!.expectedEndTime,
  }) as TripPatternWithKey;

test('reads a trip aloud: the walk to a late bus, the change, and a bus that comes when it is ordered', () => {
  const walk = createLeg(Mode.Foot, 0, 300);
  const lateBus = createLeg(Mode.Bus, 300, 600, {
    realtime: true,
    aimedStartTime: at(120),
    line: { publicCode: '3', notices: [] },
  });
  const onDemand = createLeg(Mode.Bus, 700, 1190, { line: { flexibleLineType: 'flexible', notices: [] } });
  const trip = createTrip('', walk, lateBus, onDemand);
  expect(tripSummary(trip, t, Language.English, true, 2).split('\n')).toEqual([
    'Result number 2',
    '',
    'Passed trip, ',
    'Walk 1.5 km to Torget 2',
    'Busnumber 3',
    'At 09:05 realtime, at 09:02 scheduled time',
    'One transfer',
    'Total of 1500 meters to walk',
    'Start time 09:00, arrival time ca. 09:20. Total travel time ca. 20 minutes',
  ]);
});

const common = {
  isEmptyResult: false,
  onDetailsPressed: vi.fn(),
  searchTime: { option: 'now', date: at(0) } as const,
  anyFiltersApplied: false,
};

test('leaves out what can no longer be ordered, and names each day once', async () => {
  const tooLate = createLeg(Mode.Bus, HOUR, 2 * HOUR, {
    line: { flexibleLineType: 'flexible', notices: [] },
    bookingArrangements: { minimumBookingPeriod: 'PT2H' },
  });
  const trips = [
    createTrip('late', tooLate),
    createTrip('today', createLeg(Mode.Bus, HOUR, 2 * HOUR)),
    createTrip('tonight', createLeg(Mode.Bus, 14 * HOUR, 15 * HOUR)),
    // Past midnight in Norway, though not in Greenwich.
    createTrip('tomorrow', createLeg(Mode.Bus, 15.5 * HOUR, 16 * HOUR)),
  ];
  renderScreen(<Results {...common} tripPatterns={trips} />);
  expect(await screen.findAllByRole('button')).toHaveLength(3);
  expect(screen.getAllByRole('heading').map(({ textContent }) => textContent)).toEqual([
    'I dag',
    'I morgen - 6. mars',
  ]);
});

test.each([
  ['timeout', /er du på nett/],
  ['default', /feila med søket/],
] as const)('a search that ends in "%s" says so, and not that there is nothing', (errorType, message) => {
  renderScreen(<Results {...common} tripPatterns={[]} isEmptyResult errorType={errorType} />);
  expect(screen.getByText(message)).toBeTruthy();
  expect(screen.queryByTestId('searchResultsEmptyStateView')).toBeNull();
});

test('lists the reasons when there are several', () => {
  expect(getDetailsTextForEmptyResult(['A'], true, t)).toBe('A');
  expect(getDetailsTextForEmptyResult(['A', 'B'], true, t)).toBe('Possible causes:\n- A\n- B');
  expect(getDetailsTextForEmptyResult([], true, t)).toContain('filters');
});
