/*
 * Renders the sheets for scooters, bicycles, bike stations and car parks against a mocked
 * operator, and checks the Norwegian texts that a traveller reads. Each test puts a vehicle or
 * station in the shared item, then calls show, and then waits for a text that needs the answer.
 * The order matters, because the mock reads item when a request comes in. Configuration and login
 * are chosen per call to show.
 */
import { screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { Configuration } from '@/core/configuration/FirestoreConfigurationContext';
import type { AvailableVehicles, VehiclePricingPlan } from '@/domain/mobility/types';
import { operator, renderRoutes } from '@/testing/renderRoutes';
import { BicycleSheet } from './BicycleSheet';
import { BikeStationBottomSheet } from './BikeStationBottomSheet';
import { CarSharingStationBottomSheet } from './CarSharingStationBottomSheet';
import { ScooterSheet } from './ScooterSheet';

// Vitest lifts this above the imports, so the sheets get the mocked module when they load.
vi.mock('@/platform/locationPermission', () => ({ readLocationPermission: async () => 'denied' }));

const inNorwegian = (value: string) => ({ translation: [{ language: 'nob', value }] });
/**
 * The system and its operator have different names on purpose of comparison: a test that finds
 * exactly "Åpne Voyage" would fail if the system's name were used instead.
 */
const system = {
  id: 'voyage',
  name: inNorwegian('Voyage Storhamn'),
  operator: { id: 'voyage', name: inNorwegian('Voyage') },
};
const rentalUris = { ios: 'voyage://1', android: 'voyage://1' };

/** What the operator knows of the vehicle or station that a sheet is about. */
let item: object | undefined;
// Set up anew before each test, but item itself is not reset, so a test that depends on it has to
// assign it first.
beforeEach(() => {
  // Requests are told apart by part of their text. Without an item the lists are empty, which is
  // how a vehicle that is gone looks. Requests that match nothing get an empty list rather than an
  // error.
  operator.mockImplementation(async (request) => {
    if (request.includes('/mobility/vehicle')) return { vehicles: item ? [item] : [] };
    if (request.includes('/mobility/station')) return { stations: item ? [item] : [] };
    if (request === 'get /mobility/benefits') return [{ operator: 'voyage', benefits: ['free-unlock'] }];
    return [];
  });
});

const noop = () => undefined;
/**
 * One element can serve several tests, since it only describes what to render and holds no state
 * of its own.
 */
const scooterSheet = (
  <ScooterSheet
    vehicleId="1"
    onClose={noop}
    onReportParkingViolation={noop}
    navigateSupportCallback={noop}
    loginCallback={noop}
    startOnboardingCallback={noop}
  />
);

/**
 * Only the setting that varies between the cases. The rest of the operator is filled in by show.
 */
type Rental = Pick<Configuration['mobilityOperators'][number], 'isDeepIntegrationEnabled'>;

/**
 * Both remote switches are on here, so the footer of a scooter depends on rental alone. Leaving
 * rental out empties the list of operators, which makes "voyage" unknown although the vehicle
 * still names it.
 */
const show = (sheet: React.ReactElement, authenticationType: 'phone' | 'anonymous', rental?: Rental) =>
  renderRoutes({ Sheet: () => sheet }, [{ name: 'Sheet' }], {
    auth: { authenticationType },
    remoteConfig: { enable_shmo_deep_integration: true, enable_parking_violations_reporting: true },
    configuration: {
      mobilityOperators: rental
        ? [
            {
              id: 'voyage',
              name: 'Voyage',
              showInApp: true,
              formFactors: ['SCOOTER'],
              benefits: [],
              ...rental,
            },
          ]
        : [],
    },
  });

/**
 * Serves bicycles and scooters alike: the scooter sheet takes its title from a constant and not
 * from the vehicle's form factor. The 2500 metres are what the bicycle test reads as "2,5 km".
 */
const createVehicle = (pricingPlan: VehiclePricingPlan, currentFuelPercent?: number) => ({
  id: '1',
  lat: 62,
  lon: 6,
  system,
  rentalUris,
  vehicleType: { id: 'type', formFactor: 'BICYCLE', propulsionType: 'ELECTRIC_ASSIST' },
  pricingPlan,
  currentFuelPercent,
  currentRangeMeters: 2500,
});

/**
 * The capacity and the vehicles can each be left out, to try a station that does not tell them.
 */
const createStation = (capacity?: number, vehicleTypesAvailable?: AvailableVehicles[]) => ({
  id: '1',
  lat: 62,
  lon: 6,
  system,
  rentalUris,
  name: inNorwegian('Torget'),
  capacity,
  vehicleTypesAvailable,
});

// The first two cases take the footer for renting here, the last two the one that leads to the
// operator's app. False and undefined end up in the same place, so one case looks for the report
// button and the other for the button that opens the app.
test.each([
  [
    'one rented here, to somebody who has to log in',
    'anonymous',
    { isDeepIntegrationEnabled: true },
    'Logg inn',
  ],
  ['one rented here, with three steps to go', 'phone', { isDeepIntegrationEnabled: true }, /igjennom 3 steg/],
  ['one rented in its own app', 'phone', { isDeepIntegrationEnabled: false }, 'Rapporter som feilparkert'],
  ['one of an unknown operator', 'phone', undefined, 'Åpne Voyage'],
] as const)('a scooter can be used: %s', async (_, authenticationType, rental, text) => {
  item = createVehicle({ price: 10 });
  await show(scooterSheet, authenticationType, rental);
  await screen.findByText(text);
  // Checked after the awaited text has appeared, as absence proves nothing while the sheet is
  // still loading.
  expect(screen.queryByText('Start tur')).toBeNull();
});

// A rate of 2.5 is written with two decimals and a rate of 3 with none. In the case with both, the
// minute price could be read, and even an empty list of kilometre prices is enough to send the
// traveller to the app. In the last case there is no rate to show at all.
test.each([
  [
    'by the minute',
    { price: 10, perMinPricing: [{ rate: 2.5 }] },
    ['2,50 kr per min', '+ 10 kr for oppstart'],
  ],
  ['by the kilometre', { price: 0, perKmPricing: [{ rate: 3 }] }, ['3 kr per km', 'Gratis oppstart']],
  ['by both', { price: 10, perMinPricing: [{ rate: 2 }], perKmPricing: [] }, ['Se Voyage-appen for priser']],
  ['in a way that is not told', { price: 10, perMinPricing: [] }, ['Se Voyage-appen for priser']],
])('a bicycle that is paid %s', async (_, pricingPlan, texts) => {
  item = createVehicle(pricingPlan, 40);
  await show(<BicycleSheet vehicleId="1" onClose={noop} />, 'anonymous');
  // The range comes with the vehicle, so once it is found the prices can be looked up without
  // waiting.
  await screen.findByText('omtrent 2,5 km rekkevidde');
  for (const text of texts) expect(screen.getByText(text)).toBeTruthy();
});

// Two bicycles and one cargo bicycle make 3. The capacity of 9 must not be taken for a number of
// free docks, which this station does not give.
test('a station counts its cargo bicycles, and does not know its docks', async () => {
  item = createStation(9, [
    { vehicleType: { id: 'bike', formFactor: 'BICYCLE' }, count: 2 },
    { vehicleType: { id: 'cargo', formFactor: 'CARGO_BICYCLE' }, count: 1 },
  ]);
  await show(<BikeStationBottomSheet stationId="1" onClose={noop} />, 'anonymous');
  await screen.findByText('3');
  expect(screen.getByText('ledige sykler')).toBeTruthy();
  expect(screen.getByText('Ukjent antall')).toBeTruthy();
});

/**
 * The id is built into the picture's address, so that a test can tell which cars are pictured.
 */
const car = (id: string, count: number) => ({
  vehicleType: { id, formFactor: 'CAR' as const, vehicleImage: `https://cars.example/${id}.png` },
  count,
});

// Each case gives the capacity, the cars, the count as text, the ids of the pictures in order, and
// the text for those left out. With a capacity of 5 and cars 2 + 1, the count is "3 av 5", and one
// picture leaves "+4", so the remainder follows the capacity and not the cars. Without a capacity
// the count stands alone.
test.each([
  ['two of a kind', 2, [car('a', 2)], '2 av 2', ['a', 'a'], undefined],
  ['two kinds', 2, [car('a', 1), car('b', 1)], '2 av 2', ['a', 'b'], undefined],
  ['more than can be shown', 5, [car('a', 2), car('b', 1)], '3 av 5', ['b'], '+4'],
  ['an unknown number', 5, undefined, '0 av 5', [], undefined],
  ['room for nobody knows how many', undefined, [car('a', 1)], '1', ['a'], undefined],
])('a car park with %s', async (_, capacity, cars, count, pictures, more) => {
  item = createStation(capacity, cars);
  await show(<CarSharingStationBottomSheet stationId="1" onClose={noop} />, 'anonymous');
  await screen.findByText(count);
  // Reads the letter before ".png" from each image on the page. An image with another kind of
  // address would give undefined and make the comparison fail, so this also shows that no other
  // pictures are there.
  const getShown = () => [...document.querySelectorAll('img')].map(({ src }) => /(\w)\.png/.exec(src)?.[1]);
  await waitFor(() => expect(getShown()).toEqual(pictures));
  // A missing element gives undefined through the optional chaining, which matches the cases where
  // nothing is left out.
  expect(screen.queryByText(/^\+/)?.textContent).toBe(more);
});

// The second vehicle does arrive, but its minute price has no rate. The cast is needed because the
// type does not allow that. Both cases have to end in the same message.
test.each([
  ['is no longer there', undefined],
  ['has no price that can be read', createVehicle({ price: 10, perMinPricing: [{}] } as VehiclePricingPlan)],
])('a scooter that %s can not be shown, and says so', async (_, vehicle) => {
  item = vehicle;
  await show(scooterSheet, 'phone');
  await screen.findByText('Ops! Vi fant ikke denne sparkesykkelen');
});
