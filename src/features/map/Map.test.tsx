import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import type { PropsWithChildren, Ref } from 'react';
import { useImperativeHandle } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { navigationRef } from '@/core/navigation/openRoute';
import { useMapContext } from '@/domain/mobility/MapContext';
import { type DevicePosition, getPosition } from '@/platform/position';
import { operator, renderRoutes } from '@/testing/renderRoutes';
import { Map } from './Map';

vi.mock('@/platform/locationPermission', () => ({
  readLocationPermission: async () => 'denied',
  askForLocationPermission: async () => 'granted',
}));
vi.mock('@/platform/position', () => ({
  isLocationServiceOn: async () => true,
  watchPosition: () => () => {},
  getPosition: vi.fn(),
}));

const EMPTY_SPOT = { type: 'Feature', geometry: { type: 'Point', coordinates: [6, 62] }, properties: {} };

/** What the map has drawn at a pressed place. */
let findFeatures: () => Promise<object[]>;

/** The map as a page: its layers as they would be drawn, and a button for the ground between them. */
vi.mock('@/platform/map', () => ({
  MapView: ({
    ref,
    onPress,
    children,
  }: PropsWithChildren<{ ref: Ref<object>; onPress: (at: object) => void }>) => {
    useImperativeHandle(ref, () => ({
      getPointInView: async () => [0, 0],
      queryRenderedFeaturesAtPoint: async () => ({ features: await findFeatures() }),
    }));
    return (
      <>
        <button onClick={() => onPress(EMPTY_SPOT)}>Ground</button>
        {children}
      </>
    );
  },
  Camera: () => null,
  LocationPuck: () => null,
  CircleLayer: () => null,
  VectorSource: ({ children }: PropsWithChildren) => children,
  ShapeSource: ({ children }: PropsWithChildren) => children,
  SymbolLayer: ({ id, style }: { id: string; style: object }) => (
    <output data-testid={id}>{JSON.stringify(style)}</output>
  ),
}));

const scooter = { id: 'scooter', lat: 62, lon: 6, system: { id: 'voi' } };

/** Stands for the scanner, and for the sheet that loads what was scanned. */
function Scanner() {
  const { setBottomSheetToAutoSelect, setAutoSelectedMapItem } = useMapContext();
  return (
    <>
      <button onClick={() => setBottomSheetToAutoSelect({ type: 'SCOOTER', id: scooter.id })}>Scanned</button>
      <button onClick={() => setAutoSelectedMapItem(scooter)}>Loaded</button>
    </>
  );
}

const press = (name: string) => fireEvent.click(screen.getByText(name));
const isPinShown = () => screen.queryByTestId('selected-vehicle-symbol-layer') !== null;
const areNamesShown = () => !screen.getByTestId('bus.nsr.api').textContent.includes('"textOpacity":0,');

const navigation = { navigateToDetails: vi.fn(), navigateToQuay: vi.fn(), navigateToTripSearch: vi.fn() };

const openMap = (remoteConfig = {}) =>
  renderRoutes(
    {
      Map: () => (
        <>
          <Scanner />
          <Map {...navigation} />
        </>
      ),
      Root_LoginPhoneInputScreen: () => null,
    },
    [{ name: 'Map' }],
    {
      remoteConfig: { enable_shmo_deep_integration: true, ...remoteConfig },
      configuration: {
        configurableLinks: { externalRealtimeMap: [{ lang: 'nob', value: 'orv://profile' }] },
        mobilityOperators: [
          {
            id: 'voi',
            name: 'Voi',
            showInApp: true,
            formFactors: ['SCOOTER'],
            benefits: [],
            isDeepIntegrationEnabled: true,
          },
        ],
      },
    },
  );

beforeEach(() => {
  vi.clearAllMocks();
  findFeatures = async () => [];
  operator.mockResolvedValue(null);
});

test('a press beside a scanned scooter lets go of it', async () => {
  await openMap();
  await screen.findByText('Skann');
  press('Scanned');
  await screen.findByRole('dialog');
  press('Loaded');
  expect(isPinShown()).toBe(true);
  expect(areNamesShown()).toBe(false);

  press('Ground');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  expect(isPinShown()).toBe(false);
  expect(areNamesShown()).toBe(true);
  expect(screen.getByText('Skann')).toBeTruthy();
});

test('after a trip that somebody else has ended, the next scooter can be scanned at once', async () => {
  const booking = { bookingId: 'trip' };
  operator.mockImplementation(async (request) => {
    if (request === 'get /mobility/v1/bookings/active') return { ...booking, state: 'IN_USE' };
    return request.endsWith('/trip') ? { ...booking, state: 'FINISHED' } : null;
  });
  await openMap();
  const closeButton = await screen.findByTestId('closeButton');
  // The phone forgets the trip once the operator has told of its end.
  await waitFor(() => expect(localStorage.getItem('@ORV_scooter_ride_anna')).toBeNull());
  fireEvent.click(closeButton);
  await screen.findByText('Skann');
});

const drawn = (properties: object) => ({ ...EMPTY_SPOT, properties: { system_id: 'voi', ...properties } });
const drawnScooter = drawn({ id: 'scooter', count: 1, vehicle_type_form_factor: 'SCOOTER' });
const drawnCars = drawn({
  id: 'cars',
  vehicle_type_form_factor: 'CAR',
  num_vehicles_available: 2,
  capacity: 3,
  is_virtual_station: false,
});

test.each([
  ['opens nothing', false],
  ['opens nothing while a press may mean a zone', true],
])('what the map finds late for an earlier press %s', async (_, enable_geofencing_zones) => {
  const answers: ((features: object[]) => void)[] = [];
  findFeatures = () => new Promise((resolve) => answers.push(resolve));
  await openMap({ enable_geofencing_zones });
  press('Scanned');
  press('Loaded');
  press('Ground');
  press('Ground');
  await waitFor(() => expect(answers).toHaveLength(2));
  await act(async () => answers[1]!([drawnCars]));
  await screen.findByRole('dialog', { name: 'Bildeling' });
  await act(async () => answers[0]!([drawnScooter]));
  expect(answers).toHaveLength(2);
  expect(screen.getByRole('dialog', { name: 'Bildeling' })).toBeTruthy();
});

test.each([
  { chosen: 'before', isShownAfterwards: false },
  { chosen: 'after', isShownAfterwards: true },
])(
  'a position that comes late leaves what was chosen $chosen the press: $isShownAfterwards',
  async ({ chosen, isShownAfterwards }) => {
    let find = (_position: DevicePosition) => {};
    vi.mocked(getPosition).mockReturnValueOnce(new Promise((resolve) => (find = resolve)));
    findFeatures = async () => [drawnCars];
    await openMap();
    const choose = async () => {
      press('Ground');
      await screen.findByRole('dialog', { name: 'Bildeling' });
    };
    if (chosen === 'before') await choose();
    fireEvent.click(screen.getByRole('button', { name: 'Min posisjon' }));
    await waitFor(() => expect(getPosition).toHaveBeenCalled());
    if (chosen === 'after') await choose();
    await act(async () => find({ coords: { latitude: 62, longitude: 6 }, timestamp: 0 }));
    expect(screen.queryByRole('dialog') !== null).toBe(isShownAfterwards);
  },
);

test('a scanned scooter is still there after the way to the login', async () => {
  const voi = { id: 'voi', operator: { id: 'voi' } };
  const vehicle = {
    ...scooter,
    system: voi,
    vehicleType: { id: '1', formFactor: 'SCOOTER' },
    pricingPlan: { price: 10 },
  };
  operator.mockImplementation(async (request) =>
    request.includes('mobility/vehicle') ? { vehicles: [vehicle] } : null,
  );
  await openMap();
  press('Scanned');
  fireEvent.click(await screen.findByText('Logg inn'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('Root_LoginPhoneInputScreen');
  expect(screen.queryByRole('dialog')).toBeNull();
  act(() => navigationRef.goBack());
  await screen.findByRole('dialog', { name: 'El-sparkesykkel' });
});

test('on a trip the link to the map of all buses makes room for the trip again', async () => {
  const booking = {
    bookingId: '8d8d1a1e-2c07-4f0a-9d0b-3f4a6c1d2e3f',
    state: 'IN_USE',
    orderId: 'ORV1',
    pricingPlan: { currency: 'NOK', price: 10 },
    pricing: { currentAmount: 35 },
    asset: { id: 'scooter', operator: { id: 'voi', name: 'Voi' } },
  };
  operator.mockImplementation(async (request) => (request.includes('/bookings/') ? booking : null));
  await openMap();
  await screen.findByRole('dialog', { name: 'El-sparkesykkel' });
  fireEvent.click(screen.getByRole('button', { name: 'Sanntidskart' }));
  const sheet = await screen.findByRole('dialog', { name: 'Sanntidskart' });
  fireEvent.click(within(sheet).getByRole('link'));
  await screen.findByRole('dialog', { name: 'El-sparkesykkel' });
});
