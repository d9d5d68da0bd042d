import { act, fireEvent, screen, within } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import { storage } from '@/core/storage/storage';
import type { EstimatedCall, Quay } from '@/domain/transit/callTypes';
import { inMinutes } from '@/domain/transit/testTrip';
import { renderScreen } from '@/testing/renderScreen';
import { PlaceScreenComponent, type PlaceScreenProps } from './PlaceScreenComponent';

const createQuay = (publicCode: string): Quay => ({
  id: `quay ${publicCode}`,
  name: 'Torget',
  publicCode,
  situations: [],
});

const place = { id: 'stop', name: 'Torget', quays: [createQuay('A'), createQuay('B')] };

const createCall = (publicCode: string, minutes: number, changes: Partial<EstimatedCall> = {}) => ({
  date: '2025-03-05',
  aimedDepartureTime: inMinutes(minutes),
  expectedDepartureTime: inMinutes(minutes),
  realtime: true,
  cancellation: false,
  stopPositionInPattern: 3,
  quay: createQuay('A'),
  destinationDisplay: { frontText: 'Skulen' },
  serviceJourney: {
    id: `journey ${publicCode}`,
    transportMode: 'bus',
    line: { id: `line ${publicCode}`, publicCode, transportMode: 'bus', notices: [] },
  },
  situations: [],
  notices: [],
  ...changes,
});

const loadDepartures = vi.spyOn(client, 'post');
const loadStopPlace = vi.spyOn(client, 'get');
const callbacks = { onPressQuay: vi.fn(), onPressDeparture: vi.fn() };

const wait = (minutes: number) => act(() => vi.advanceTimersByTimeAsync(minutes * 60_000));

async function open(props: Partial<PlaceScreenProps> = {}) {
  renderScreen(<PlaceScreenComponent place={place} mode="Departure" {...callbacks} {...props} />, {
    language: 'en',
  });
  await wait(0.01);
}

const readRow = () => screen.getByTestId('estimatedCallItem').textContent;

beforeEach(() => {
  vi.useFakeTimers({ now: Date.parse('2025-03-05T08:00:00Z') });
  loadDepartures.mockImplementation(async () => ({
    data: { quays: [{ estimatedCalls: [createCall('1', 8)] }] },
  }));
  loadStopPlace.mockImplementation(async (url) => ({
    data: url.includes('stops-details') ? { stopPlaces: [place] } : {},
  }));
});

afterEach(async () => {
  vi.useRealTimers();
  vi.clearAllMocks();
  await storage.remove('@ORV_user_departures');
});

test('the minutes follow the clock, also when nothing new arrives', async () => {
  await open();
  expect(readRow()).toBe('1Skulen8 min');
  await wait(5);
  expect(readRow()).toBe('1Skulen3 min');
  await wait(2.5);
  expect(readRow()).toBe('1SkulenNow');
});

test('a late departure that is cancelled says so, and opens its details', async () => {
  const call = createCall('1', 12, { aimedDepartureTime: inMinutes(10), cancellation: true });
  loadDepartures.mockResolvedValue({ data: { quays: [{ estimatedCalls: [call] }] } });
  await open();
  expect(readRow()).toBe('1Skulen09:1209:10');
  const row = screen.getByRole('button', { name: /^The departure from this stop has been cancelled\./ });
  expect(row.getAttribute('aria-label')?.split('\n')).toEqual([
    'The departure from this stop has been cancelled.',
    'Line 1, Skulen.',
    'With critical warnings',
    'realtime ',
    '09:12',
    'route time 09:10',
  ]);
  fireEvent.click(row);
  expect(callbacks.onPressDeparture).toHaveBeenCalledWith(
    [
      {
        serviceJourneyId: 'journey 1',
        serviceDate: '2025-03-05',
        date: call.aimedDepartureTime,
        fromStopPosition: 3,
        isTripCancelled: true,
      },
    ],
    0,
  );
});

test('a departure that is cancelled while its list is open says so', async () => {
  const createAnswer = (cancellation: boolean) => ({
    data: { quays: [{ estimatedCalls: [createCall('1', 30, { cancellation })] }] },
  });
  const afterwards = createAnswer(true);
  loadDepartures.mockResolvedValueOnce(createAnswer(false)).mockResolvedValue(afterwards);
  await open();
  screen.getByRole('button', { name: /^Line 1, Skulen\./ });
  await wait(10);
  screen.getByRole('button', { name: /^The departure from this stop has been cancelled\./ });
});

test('a link to a favourite stop knows only its name, and shows the favourites of the quay alone', async () => {
  const favorite = { id: '1', lineId: 'line 1', lineLineNumber: '1', quayId: 'quay A', quayName: 'Torget' };
  await storage.set('@ORV_user_departures', JSON.stringify([favorite]));
  await open({
    place: { id: 'stop', name: 'Torget' },
    selectedQuayId: 'quay A',
    showOnlyFavoritesByDefault: true,
  });
  expect(screen.getByRole('switch')).toHaveProperty('checked', true);
  expect(loadDepartures).toHaveBeenCalledOnce();
  const [url, body] = loadDepartures.mock.calls[0]!;
  expect(new URL(url, 'http://x').searchParams.getAll('ids')).toEqual(['quay A']);
  expect(body).toEqual({ favorites: [favorite] });
});

test('an unknown stop place is not found', async () => {
  loadStopPlace.mockResolvedValue({ data: { stopPlaces: [] } });
  await open({ place: { id: 'gone', name: 'Nowhere' } });
  expect(screen.getByText('Could not find the stop place you are looking for.')).toBeTruthy();
});

test('a line becomes a favourite whatever its destination, and is one no longer', async () => {
  await open({ mode: 'Favourite' });
  const press = async (name: RegExp | string) => {
    fireEvent.click(screen.getByRole('button', { name }));
    await wait(0.01);
  };
  await press(/^Line 1, Skulen\./);
  await press('All variations of line 1');
  expect(JSON.parse((await storage.get('@ORV_user_departures')) ?? '')).toMatchObject([
    { lineId: 'line 1', quayId: 'quay A', quayPublicCode: 'A', visibleOnDashboard: false },
  ]);
  await press(/All variations of the line are favourite$/);
  const question = screen.getByRole('alertdialog', { name: 'Delete favourite departure?' });
  fireEvent.click(within(question).getByText('Delete'));
  await wait(0.01);
  expect(await storage.get('@ORV_user_departures')).toBe('[]');
});
