import { fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import { BookingMethod } from '@/core/journey-planner/enums';
import { createPlace, createRide, createTrip, createWalk, inMinutes } from '@/domain/transit/testTrip';
import type { TripPattern } from '@/domain/transit/tripTypes';
import { renderScreen } from '@/testing/renderScreen';
import { TripDetailsScreenComponent } from './TripDetailsScreenComponent';

vi.mock('@/platform/map', () => ({ MapView: () => null, Camera: () => null }));
const get = vi.spyOn(client, 'get');
const post = vi.spyOn(client, 'post');

const callbacks = {
  onPressDetailsMap: vi.fn(),
  onPressDeparture: vi.fn(),
  onPressQuay: vi.fn(),
  onPressBuyTicket: vi.fn(),
};

beforeEach(() => {
  vi.clearAllMocks();
  get.mockResolvedValue({ data: [] });
  post.mockReturnValue(new Promise(() => {}));
});

const open = (tripPattern: TripPattern) =>
  renderScreen(<TripDetailsScreenComponent tripPattern={tripPattern} {...callbacks} />, {
    language: 'en',
    remoteConfig: { enable_realtime_map: true },
  });

const read = (testID: string) => screen.getAllByTestId(testID).map(({ textContent }) => textContent);

test('tells the way from door to door, without the few steps between two vehicles', () => {
  open(
    createTrip(
      createWalk(0, 5, { fromPlace: createPlace('Heime') }),
      createRide(7, 15, {
        interchangeTo: {
          guaranteed: true,
          staySeated: false,
          maximumWaitTime: 120,
          toServiceJourney: { id: 'next' },
        },
      }),
      createWalk(15, 15, { duration: 20 }),
      createRide(15, 20, {
        line: { publicCode: '2', notices: [] },
        serviceJourney: { id: 'next', notices: [] },
        fromPlace: createPlace('Kaia'),
        toPlace: createPlace('Skulen'),
      }),
    ),
  );
  expect(read('fromPlaceName')).toEqual(['Heime', 'Torget', 'Kaia']);
  expect(read('toPlaceName')).toEqual(['Kaia', 'Skulen']);
  expect(read('footLeg')).toEqual(['Walk for 5 minutes']);
  screen.getByText('Wait for 2 minutes');
  screen.getByText('Correspondance between 1 and 2 on Kaia. Waiting up to 2 minutes.');

  fireEvent.click(screen.getAllByTestId('fromPlace')[1]!);
  expect(callbacks.onPressQuay).toHaveBeenCalledWith(
    { id: 'stop of Torget', name: 'Torget' },
    'quay of Torget',
  );
});

test('follows what happens to the trip, and keeps it when there is no news', async () => {
  const ride = createRide(5, 15);
  const changed = createRide(5, 15, {
    expectedStartTime: inMinutes(9),
    fromEstimatedCall: { cancellation: true } as never,
  });
  post.mockResolvedValue({ data: createTrip(changed) });
  const { unmount } = open(createTrip(ride));
  await screen.findByTestId('expTime');
  screen.getByText('The departure from this stop has been cancelled.');
  unmount();

  post.mockRejectedValue({ isAxiosError: true, code: 'ERR_NETWORK' });
  open(createTrip(ride));
  await screen.findByText(/^Are you online/);
  expect(read('fromPlaceName')).toEqual(['Torget']);
});

test('a bus on demand can be booked until its deadline', () => {
  const bookingArrangements = {
    minimumBookingPeriod: 'PT1H',
    bookingMethods: [BookingMethod.CallOffice],
    bookingContact: { phone: '71 28 02 00', url: 'https://orv.example' },
  };
  const line = { publicCode: '450', flexibleLineType: 'flexible', notices: [] };
  const openRideIn = (minutes: number) =>
    open(createTrip(createRide(minutes, minutes + 10, { line, bookingArrangements })));

  const { unmount } = openRideIn(90);
  screen.getByText(/^This trip requires booking before/);
  screen.getByText('Book by phone 71 28 02 00');
  expect(screen.queryByText('Book online')).toBeNull();
  unmount();

  openRideIn(30);
  screen.getByText('This trip requires booking. The booking deadline has expired.');
  expect(screen.queryByText(/^Book by phone/)).toBeNull();
});

test('a bus that somebody knows the place of can be followed, but not one that is cancelled', async () => {
  const vehicle = { serviceJourney: { id: 'ride' }, lastUpdated: inMinutes(0) };
  const cancelled = { ...vehicle, serviceJourney: { id: 'cancelled' }, vehicleStatus: 'CANCELLED' };
  get.mockImplementation(async (url) => ({
    data: url.includes('polyline') ? { mapLegs: [] } : url.includes('vehicles') ? [cancelled, vehicle] : [],
  }));
  const rides = ['cancelled', 'ride'].map((id) =>
    createRide(2, 10, {
      serviceJourney: { id, notices: [] },
      serviceJourneyEstimatedCalls: [{ aimedDepartureTime: inMinutes(2) } as never],
    }),
  );
  open(createTrip(...rides));
  const buttons = await screen.findAllByText('Follow bus');
  expect(buttons).toHaveLength(1);
  fireEvent.click(buttons[0]!);
  expect(callbacks.onPressDetailsMap).toHaveBeenCalledWith(
    expect.objectContaining({ legs: [], vehicleWithPosition: vehicle, mode: 'bus' }),
  );
});
