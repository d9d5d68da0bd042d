import { cleanup, fireEvent, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import type {
  ServiceJourneyCall,
  ServiceJourneyWithEstimatedCalls,
} from '@/domain/transit/serviceJourneyTypes';
import { OnScreen, renderScreen } from '@/testing/renderScreen';
import { TravelAidScreenComponent } from './TravelAidScreenComponent';

const load = vi.spyOn(client, 'get');
const send = vi.spyOn(client, 'post');

beforeEach(() => void send.mockResolvedValue({}));
afterEach(() => void vi.clearAllMocks());

const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();

const createCall = (position: number, facts: Partial<ServiceJourneyCall>) =>
  ({
    stopPositionInPattern: position,
    date: '2025-03-05',
    quay: { id: `quay ${position}`, name: `Stopp ${position}` },
    destinationDisplay: { frontText: 'Sentrum' },
    realtime: true,
    aimedDepartureTime: inMinutes(20),
    expectedDepartureTime: inMinutes(20),
    expectedArrivalTime: inMinutes(20),
    situations: [],
    notices: [],
    ...facts,
  }) as unknown as ServiceJourneyCall;

/** Calls at three stops. */
function letJourneyBe(id: string, ...facts: Partial<ServiceJourneyCall>[]) {
  const journey: Partial<ServiceJourneyWithEstimatedCalls> = {
    id,
    transportMode: 'bus',
    line: {
      id: 'line',
      publicCode: '1',
      transportMode: 'bus',
      notices: [],
      authority: { id: 'ORV:Authority:2' },
    },
    notices: [],
    estimatedCalls: [0, 1, 2].map((position) => createCall(position, facts[position] ?? {})),
  };
  load.mockResolvedValue({ data: { value: journey } });
}

function openTravelAid(serviceJourneyId: string, fromStopPosition: number) {
  const departure = {
    serviceJourneyId,
    fromStopPosition,
    serviceDate: '2025-03-05',
    date: inMinutes(20),
  };
  cleanup();
  renderScreen(<TravelAidScreenComponent serviceJourneyDeparture={departure} goBack={vi.fn()} />, {
    remoteConfig: { enable_travel_aid_stop_button: true },
  });
}

test('says that the stop is sent only once it is, and remembers it for this departure alone', async () => {
  letJourneyBe('journey');
  send.mockRejectedValueOnce(new Error('No answer'));
  openTravelAid('journey', 1);

  fireEvent.click(await screen.findByText('Send stopp'));
  await screen.findByText('Noe gikk galt');
  expect(screen.queryByText('Stoppet er sendt!')).toBeNull();

  send.mockClear();
  const button = screen.getByText('Send stopp');
  // A double press on a busy phone: the button still stands there.
  fireEvent.click(button);
  fireEvent.click(button);
  await screen.findByText('Stoppet er sendt!');
  expect(screen.queryByText('Send stopp')).toBeNull();
  expect(send).toHaveBeenCalledOnce();
  expect(send.mock.lastCall?.[1]).toEqual({
    serviceJourneyId: 'journey',
    quayId: 'quay 1',
    serviceDate: '2025-03-05',
  });

  openTravelAid('journey', 1);
  await screen.findByText('Stoppet er sendt!');
  openTravelAid('journey', 2);
  await screen.findByText('Send stopp');
});

test('says nothing of other stops when the own one is cancelled', async () => {
  letJourneyBe('cancelled', {}, { cancellation: true });
  openTravelAid('cancelled', 1);
  await screen.findByText('Avgangen fra denne holdeplassen er kansellert.');
  expect(screen.queryByTestId('journeyAidSection')).toBeNull();
});

test('a vehicle without realtime cannot be stopped', async () => {
  letJourneyBe('silent', {}, { realtime: false });
  openTravelAid('silent', 1);
  await screen.findByText('Reisehjelp utilgjengelig for avgangen');
  fireEvent.click(screen.getByText('Send stopp'));
  expect(screen.getByText('Ikke mulig å sende stopp signal nå')).toBeTruthy();
  expect(send).not.toHaveBeenCalled();
});

test('an error stays, however often it is tried again, until the traveller asks or data comes', async () => {
  load.mockRejectedValueOnce(new Error('No answer')).mockReturnValue(new Promise(() => undefined));
  const error = 'Det oppstod en feil ved henting av reisedata for denne avgangen.';
  vi.useFakeTimers();
  openTravelAid('lost', 1);
  await vi.advanceTimersByTimeAsync(6_000);
  expect(load).toHaveBeenCalledTimes(2);
  expect(screen.getByText(error)).toBeTruthy();
  vi.useRealTimers();

  letJourneyBe('lost');
  fireEvent.click(screen.getByText('Prøv på nytt'));
  await screen.findByText('Stopp 1');
});

test('a journey that was open before shows at once, without an error until an answer is lost', async () => {
  vi.useFakeTimers();
  letJourneyBe('again');
  const departure = {
    serviceJourneyId: 'again',
    fromStopPosition: 1,
    serviceDate: '2025-03-05',
    date: inMinutes(20),
  };
  const travelAid = <TravelAidScreenComponent serviceJourneyDeparture={departure} goBack={vi.fn()} />;
  const { rerender } = renderScreen(travelAid);
  await vi.advanceTimersByTimeAsync(100);
  rerender(<OnScreen />);
  await vi.advanceTimersByTimeAsync(20_000);

  load.mockReturnValue(new Promise((_, reject) => setTimeout(() => reject(new Error('Late')), 2000)));
  rerender(<OnScreen>{travelAid}</OnScreen>);
  await vi.advanceTimersByTimeAsync(1000);
  expect(screen.getByText('Stopp 1')).toBeTruthy();
  await vi.advanceTimersByTimeAsync(2000);
  expect(screen.queryByText('Stopp 1')).toBeNull();

  rerender(<OnScreen />);
  load.mockReturnValue(new Promise(() => undefined));
  rerender(<OnScreen>{travelAid}</OnScreen>);
  await vi.advanceTimersByTimeAsync(1000);
  expect(screen.getByText('Stopp 1')).toBeTruthy();
  vi.useRealTimers();
});
