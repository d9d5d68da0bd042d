import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import type { ServiceJourneyDeparture } from '@/domain/transit/callTypes';
import { inMinutes } from '@/domain/transit/testTrip';
import { renderScreen } from '@/testing/renderScreen';
import { DepartureDetailsScreenComponent } from './DepartureDetailsScreenComponent';

const incident = (situationNumber: string, value: string) => ({
  id: situationNumber,
  situationNumber,
  summary: [{ lang: 'eng', value }],
});
const slippery = incident('1', 'Slippery roads');
const closed = incident('2', 'Waiting room closed');

const createCall = (name: string, stopPositionInPattern: number) => ({
  stopPositionInPattern,
  date: '2025-03-05',
  quay: { id: name, name, situations: [], stopPlace: { id: `stop of ${name}`, name } },
  aimedDepartureTime: inMinutes(stopPositionInPattern * 5),
  expectedDepartureTime: inMinutes(stopPositionInPattern * 5),
  expectedArrivalTime: inMinutes(stopPositionInPattern * 5),
  realtime: true,
  forBoarding: stopPositionInPattern < 4,
  forAlighting: stopPositionInPattern > 2,
  destinationDisplay: { frontText: 'Skulen' },
  situations: stopPositionInPattern === 4 ? [slippery, closed] : [slippery],
  notices: [],
});

const journey = {
  id: 'journey',
  transportMode: 'bus',
  line: { id: 'line', publicCode: '1', transportMode: 'bus', notices: [] },
  notices: [],
  estimatedCalls: ['Heime', 'Torget', 'Kaia', 'Sjukehuset', 'Skulen'].map(createCall),
};

const get = vi.spyOn(client, 'get');
beforeEach(() => {
  get
    .mockReset()
    .mockImplementation(async (url) => ({ data: url.includes('/calls') ? { value: journey } : [] }));
});
afterEach(() => void vi.useRealTimers());

const callbacks = { onPressDetailsMap: vi.fn(), onPressQuay: vi.fn(), onPressTravelAid: vi.fn() };
const createItem = (changes: Partial<ServiceJourneyDeparture> = {}): ServiceJourneyDeparture => ({
  serviceJourneyId: 'journey',
  serviceDate: '2025-03-05',
  date: inMinutes(0),
  fromStopPosition: 2,
  ...changes,
});

const open = (items: ServiceJourneyDeparture[], isScreenReaderEnabled = false) =>
  renderScreen(<DepartureDetailsScreenComponent items={items} activeItemIndex={0} {...callbacks} />, {
    language: 'en',
    isScreenReaderEnabled,
  });

const readStops = () => screen.getAllByTestId('quayName').map(({ textContent }) => textContent);

test('folds the stops before the traveller gets on, and says each disruption once', async () => {
  open([createItem({ toStopPosition: 4 })]);
  await screen.findByText('1 intermediate stops');
  expect(readStops()).toEqual(['Heime', 'Kaia', 'Sjukehuset', 'Skulen']);
  expect(screen.getByTestId('lineName').textContent).toBe('Skulen');
  expect(screen.getAllByText('Slippery roads')).toHaveLength(1);
  screen.getByText('Waiting room closed');
  expect(screen.getAllByText('No disembarking')).toHaveLength(1);
  expect(screen.queryByText('No boarding')).toBeNull();

  fireEvent.click(screen.getByTestId('intermediateStops'));
  expect(readStops()).toHaveLength(5);
  fireEvent.click(screen.getByText('Kaia'));
  expect(callbacks.onPressQuay).toHaveBeenCalledWith({ id: 'stop of Kaia', name: 'Kaia' }, 'Kaia');
});

test('with a screen reader, leads from one departure to the next', async () => {
  open([createItem(), createItem({ serviceJourneyId: 'later', isTripCancelled: true })], true);
  expect(screen.getByTestId('tripPagination').textContent).toBe('1 of 2');
  expect(screen.queryByText('The departure from this stop has been cancelled.')).toBeNull();
  fireEvent.click(screen.getByTestId('nextTripButton'));
  screen.getByText('The departure from this stop has been cancelled.');
  await waitFor(() =>
    expect(get.mock.calls.map(([url]) => url)).toContain('bff/v2/servicejourney/later/calls?date=2025-03-05'),
  );
});

test('the vehicle comes closer for the ear too, also when the connection is lost', async () => {
  // The journey's times count from when this file began.
  vi.useFakeTimers({ now: Date.parse(journey.estimatedCalls[0]!.aimedDepartureTime) });
  open([createItem()]);
  await act(() => vi.advanceTimersByTimeAsync(0));
  get.mockRejectedValue(new Error('No answer'));
  await act(() => vi.advanceTimersByTimeAsync(4 * 60_000));
  screen.getByRole('heading', { name: /^Line 1, Skulen\.\s+realtime\s+6 minutes$/ });
});

test.each([
  [
    'a call without its quay',
    journey.estimatedCalls.map((call, index) => (index === 3 ? { ...call, quay: {} } : call)),
  ],
  ['no calls', undefined],
])('says so when the journey has %s, and tries again', async (_, estimatedCalls) => {
  get.mockResolvedValueOnce({ data: { value: { ...journey, estimatedCalls } } });
  open([createItem()]);
  fireEvent.click(await screen.findByRole('button', { name: /Oops! We had some issues/ }));
  await screen.findByText('Sjukehuset');
  expect(screen.queryByText(/^Oops!/)).toBeNull();
});

test('says so when there is no departure to show', () => {
  open([]);
  screen.getByText('Oops! We had some issues loading the details for this journey.');
  expect(screen.getByTestId('lineName').textContent).toBe('Details');
  expect(get).not.toHaveBeenCalled();
});
