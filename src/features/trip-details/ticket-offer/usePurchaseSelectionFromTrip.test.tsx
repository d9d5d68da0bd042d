/*
 * Runs the hook on made-up trips inside a screen with a chosen configuration and remote config,
 * and looks at the selection that comes out. The trips reach the rules in ticketInfo through the
 * hook, so these tests cover both. Zone tickets can be read at once, while boat tickets need the
 * harbours, which come from a mocked request and have to be waited for.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import type { Configuration } from '@/core/configuration/FirestoreConfigurationContext';
import { Mode, TransportSubmode } from '@/core/journey-planner/enums';
import type { RemoteConfig } from '@/core/remote-config/remoteConfig';
import { createPlace, createRide, createTrip, createWalk, inMinutes } from '@/domain/transit/testTrip';
import type { TripPattern } from '@/domain/transit/tripTypes';
import { errorReporter } from '@/platform/errorReporter';
import { OnScreen } from '@/testing/renderScreen';
import { usePurchaseSelectionFromTrip } from './usePurchaseSelectionFromTrip';

/**
 * The ids must equal the stop place ids of the ride's places, since harbours are found by them.
 */
const harbors = ['Torget', 'Kaia'].map((name) => ({ id: `stop of ${name}`, name }));
vi.spyOn(client, 'get').mockResolvedValue({ data: harbors });
// Clears the recorded calls only; the mocked answer with the harbours stays in place for the next
// test.
afterEach(() => void vi.clearAllMocks());

/**
 * Holds only the parts that these tests need, hence the cast. Zone B stands before zone A on
 * purpose, so that a test can tell the order of the configuration from that of a quay.
 */
const createConfiguration = (tariffZoneRefs?: string[], zoneSelectionMode = 'multiple') =>
  ({
    harborConnectionOverrides: [{ from: 'stop of Torget', to: 'stop of Kaia', isFree: true }],
    fareProductTypeConfigs: [
      { type: 'single', configuration: { zoneSelectionMode } },
      { type: 'boat-single', configuration: { zoneSelectionMode: 'multiple-stop-harbor' } },
    ],
    preassignedFareProducts: ['single', 'boat-single'].map((type) => ({
      id: type,
      type,
      distributionChannel: ['app'],
      limitations: { userProfileRefs: [], tariffZoneRefs },
    })),
    tariffZones: ['zone:B', 'zone:A', 'ORV:TariffZone:1'].map((id) => ({ id })),
    userProfiles: [{ id: 'adult', userTypeString: 'ADULT' }],
  }) as unknown as Configuration;

function offerTicket(
  trip: TripPattern,
  configuration = createConfiguration(),
  changedConfig: Partial<RemoteConfig> = {},
) {
  const remoteConfig = {
    enable_from_travel_search_to_ticket: true,
    enable_from_travel_search_to_ticket_boat: true,
    ...changedConfig,
  };
  const { result } = renderHook(() => usePurchaseSelectionFromTrip(trip), {
    wrapper: ({ children }) => (
      <OnScreen remoteConfig={remoteConfig} configuration={configuration}>
        {children}
      </OnScreen>
    ),
  });
  // The live result object is returned, not its current value, so that a test can wait for a later
  // render.
  return result;
}

test('a ticket goes from the zone of the first ride to that of the last, and starts before the timetable says so', () => {
  // Runs late: the timetable says 20 minutes from now, the forecast 28. The ticket has to start at
  // 15, five minutes before the timetable, and not at 23.
  const ride = createRide(20, 30, { expectedStartTime: inMinutes(28) });
  // The walk begins in zone B, while the expected start is zone A, which shows that walks do not
  // count.
  const trip = createTrip(
    createWalk(5, 10, { fromPlace: createPlace('Heime', 'zone:B') }),
    ride,
    createRide(32, 40, { toPlace: createPlace('Skulen', 'zone:B') }),
  );
  const selection = offerTicket(trip).current!;
  expect(selection.zones).toMatchObject({
    from: { id: 'zone:A', venueName: 'Torget' },
    to: { id: 'zone:B', venueName: 'Skulen' },
  });
  // A precision of -4 allows a difference of up to 5000 ms, enough for the milliseconds that the
  // ISO text drops.
  expect(Date.parse(selection.travelDate!)).toBeCloseTo(Date.parse(ride.aimedStartTime) - 5 * 60_000, -4);
});

const quayInBothZones = createPlace('Grensa');
// Added last on the quay but first in the configuration, so picking zone B proves which order
// counts.
quayInBothZones.quay!.tariffZones!.push({ id: 'zone:B' });
const otherAuthority = { authority: { id: 'other', name: 'Andre' } };
const inTrainZone = {
  fromPlace: createPlace('A', 'ORV:TariffZone:1'),
  toPlace: createPlace('B', 'ORV:TariffZone:1'),
};
const train = { mode: Mode.Rail, transportSubmode: TransportSubmode.RegionalRail, ...otherAuthority };
const boat = { mode: Mode.Water, transportSubmode: TransportSubmode.HighSpeedPassengerService };

// Each row holds the legs and the zone where the ticket should start, or undefined where none is
// offered. The first two rows lie on either side of the limit: 40 + 20 minutes of waiting is
// refused, 40 + 19 is accepted.
test.each([
  ['waits of an hour in all', [createRide(0, 10), createWalk(50, 55), createRide(75, 80)], undefined],
  ['waits of less', [createRide(0, 10), createWalk(50, 55), createRide(74, 80)], 'zone:A'],
  ['a ride with others', [createRide(0, 10), createRide(12, 20, otherAuthority)], undefined],
  ['a bus of no known kind', [createRide(0, 10, { transportSubmode: undefined })], undefined],
  ['a train outside its zone', [createRide(0, 10, train)], undefined],
  ['a train within its zone', [createRide(0, 10, { ...train, ...inTrainZone })], 'ORV:TariffZone:1'],
  ['a stop in two zones', [createRide(0, 10, { fromPlace: quayInBothZones })], 'zone:B'],
  ['a bus and a boat', [createRide(0, 10), createRide(12, 20, boat)], undefined],
  ['only a walk', [createWalk(0, 10)], undefined],
])('with %s', (_, legs, zoneId) => {
  const selection = offerTicket(createTrip(...legs)).current;
  expect(selection?.zones?.from.id).toBe(zoneId);
  // The rides that get a ticket leave now, so five minutes earlier has already passed and no start
  // time is given.
  expect(selection?.travelDate).toBeUndefined();
});

test('a boat ticket is for two harbours, where such tickets are sold, and tells of a free trip', async () => {
  const trip = createTrip(createRide(0, 10, boat));
  const ticket = offerTicket(trip);
  // The harbours arrive through a promise, so the selection is not there on the first render.
  await waitFor(() =>
    expect(ticket.current?.stopPlaces).toMatchObject({
      from: harbors[0]!,
      to: { ...harbors[1], isFree: true },
    }),
  );
  const withoutBoats = offerTicket(trip, createConfiguration(), {
    enable_from_travel_search_to_ticket_boat: false,
  });
  expect(withoutBoats.current).toBeUndefined();
});

test('none from an app that is too old to sell any', () => {
  const trip = createTrip(createRide(0, 10));
  // Shows first that this trip does get a ticket, so that the flag alone explains the refusal
  // below.
  expect(offerTicket(trip).current).toBeDefined();
  const changes = { must_upgrade_ticketing: true };
  expect(offerTicket(trip, createConfiguration(), changes).current).toBeUndefined();
});

test('never a ticket for another zone than the trip, and no crash when none is for sale', () => {
  const trip = createTrip(createRide(0, 10));
  // The product is limited to zone B, while the ride stays in zone A.
  expect(offerTicket(trip, createConfiguration(['zone:B'])).current).toBeUndefined();
  const throughTwoZones = createTrip(createRide(0, 10, { toPlace: createPlace('Skulen', 'zone:B') }));
  // The trip needs zones A and B, but this type lets the traveller choose only one.
  expect(offerTicket(throughTwoZones, createConfiguration([], 'single')).current).toBeUndefined();
  // A ticket that does not fit is an ordinary outcome and must not be reported as an error.
  expect(errorReporter.notify).not.toHaveBeenCalled();

  const nothingForSale = { ...createConfiguration(), preassignedFareProducts: [] };
  expect(offerTicket(trip, nothingForSale).current).toBeUndefined();
  // Having no product at all is reported, once, and still gives undefined instead of throwing.
  expect(errorReporter.notify).toHaveBeenCalledOnce();
});
