import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { navigationRef } from '@/core/navigation/openRoute';
import { showAlert } from '@/platform/alert';
import { shrinkPhoto } from '@/platform/camera/shrinkPhoto';
import { askForLocationPermission, readLocationPermission } from '@/platform/locationPermission';
import { leaveAndReturn } from '@/testing/leaveAndReturn';
import { getOpenRoutes, operator, renderRoutes } from '@/testing/renderRoutes';
import { Root_ParkingViolationsConfirmationScreen } from './Root_ParkingViolationsConfirmationScreen';
import { Root_ParkingViolationsQrScreen } from './Root_ParkingViolationsQrScreen';
import { Root_ParkingViolationsSelectScreen } from './Root_ParkingViolationsSelectScreen';

vi.mock('@/platform/camera/shrinkPhoto');
vi.mock('@/platform/alert');
vi.mock('@/platform/locationPermission');
const findPosition = vi.hoisted(() => vi.fn());
vi.mock('@/platform/position', () => ({
  isLocationServiceOn: async () => true,
  getPosition: findPosition,
  watchPosition: () => () => undefined,
}));

const BASE = '/bff/v2/mobility/violations-reporting';
const INIT = `get ${BASE}/init?lat=62.4&lng=6.2`;
const LOOK_UP = `get ${BASE}/vehicle?qr=KS-1`;
const REPORT = `post ${BASE}/report`;

const reportingData = { violations: [{ code: 'fallen' }], providers: [{ id: 1, name: 'Kystspark' }] };
const answers: Record<string, (() => Promise<unknown>) | undefined> = {};

beforeEach(() => {
  vi.clearAllMocks();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.mocked(readLocationPermission).mockResolvedValue('granted');
  vi.mocked(shrinkPhoto).mockResolvedValue('/9j/');
  findPosition.mockResolvedValue({ coords: { latitude: 62.4, longitude: 6.2 } });
  Object.assign(answers, {
    [INIT]: async () => reportingData,
    [LOOK_UP]: async () => ({ provider_id: 1, vehicle_id: 'KS 123' }),
    [REPORT]: async () => ({}),
  });
  operator.mockImplementation((request) => answers[request]?.() ?? new Promise(() => {}));
});

const photo = 'file:///photos/1.jpg';

const openScanner = () =>
  renderRoutes(
    { Photo: () => null, Root_ParkingViolationsQrScreen, Root_ParkingViolationsConfirmationScreen },
    [
      { name: 'Photo' },
      {
        name: 'Root_ParkingViolationsQrScreen',
        params: { photo, selectedViolations: [{ code: 'fallen' }, { code: 'in_water' }] },
      },
    ],
  );

/** Where there is no camera, as here, the code is typed. */
async function scan() {
  fireEvent.change(await screen.findByTestId('codeInput'), { target: { value: 'KS-1' } });
  fireEvent.click(screen.getByTestId('useCodeButton'));
}
const send = async () => fireEvent.click(await screen.findByTestId('sendReportButton'));
const getReport = () => operator.mock.calls.find(([request]) => request === REPORT)?.[1];

test('the report names the vehicle whose code was scanned', async () => {
  await openScanner();
  await scan();
  await screen.findByText('KS 123');
  await send();
  await screen.findByText(/sendt til Kystspark og til kommunen/);
  expect(getReport()).toEqual({
    appId: 'anna',
    image: '/9j/',
    imageType: 'jpg',
    latitude: 62.4,
    longitude: 6.2,
    providerId: 1,
    qr: 'KS-1',
    violations: ['fallen', 'in_water'],
    timestamp: expect.stringMatching(/^\d{4}-\d\d-\d\dT[\d:]{8}\.\d{3}Z$/),
  });
});

test.each([
  ['fails', () => Promise.reject(new Error('404'))],
  ['names somebody unknown', async () => ({ provider_id: 9, vehicle_id: 'X' })],
])('when the look-up %s the traveller says whose vehicle it is', async (_, answer) => {
  answers[LOOK_UP] = answer;
  await openScanner();
  await scan();
  await screen.findByText(/kjenner dessverre ikke igjen QR-koden/);
  fireEvent.click(screen.getByRole('radio', { name: 'Ukjent firma' }));
  await send();
  await screen.findByText(/sendt til operatøren/);
  expect(getReport()).toMatchObject({ qr: 'KS-1' });
  expect(getReport()).not.toHaveProperty('providerId');
});

test('a sheet that is closed brings the camera back, and its code is forgotten', async () => {
  await openScanner();
  await scan();
  await screen.findByText('KS 123');
  expect(screen.queryByTestId('codeInput')).toBeNull();
  fireEvent.click(screen.getByTestId('closeButton'));
  await screen.findByTestId('codeInput');

  fireEvent.click(screen.getByTestId('scanningNotPossibleButton'));
  fireEvent.click(await screen.findByRole('radio', { name: 'Kystspark' }));
  await send();
  await screen.findByText(/sendt til Kystspark/);
  expect(getReport()).not.toHaveProperty('qr');
});

test('a look-up that is answered after the traveller has left opens nothing', async () => {
  let answer = (_vehicle: object) => {};
  answers[LOOK_UP] = () => new Promise((resolve) => (answer = resolve));
  await openScanner();
  await scan();
  await screen.findByText('Laster…');
  act(() => navigationRef.goBack());
  await act(async () => answer({ provider_id: 1, vehicle_id: 'KS 123' }));
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(getOpenRoutes()).toEqual(['Photo']);
});

test.each([
  ['the photo is unreadable', () => vi.mocked(shrinkPhoto).mockRejectedValue(new Error('No photo'))],
  ['the operator refuses it', () => (answers[REPORT] = () => Promise.reject(new Error('500')))],
])('a report is not said to be sent when %s', async (_, fail) => {
  fail();
  await openScanner();
  await scan();
  await send();
  await screen.findByText('Vi fikk ikke til å sende feilrapporteringen');
  expect(screen.queryByTestId('codeInput')).toBeNull();
  expect(getOpenRoutes()).toHaveLength(2);
});

test('no code is read before it is known whose vehicles there are', async () => {
  let answer = (_data: object) => {};
  answers[INIT] = () => new Promise((resolve) => (answer = resolve));
  await openScanner();
  await waitFor(() => expect(operator).toHaveBeenCalledWith(INIT, undefined));
  expect(screen.queryByTestId('codeInput')).toBeNull();
  await act(async () => answer(reportingData));
  await screen.findByTestId('codeInput');
});

test('somebody whose phone finds no position is told so, and can go on once it does', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  let answer = (_position: object) => {};
  findPosition.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await renderRoutes({ Root_ParkingViolationsSelectScreen }, [
    { name: 'Root_ParkingViolationsSelectScreen' },
  ]);
  await screen.findByText('Laster…');
  await act(() => vi.advanceTimersByTimeAsync(10_000));
  await screen.findByText(/ikke til å finne posisjonen din/);
  await act(async () => answer({ coords: { latitude: 62.4, longitude: 6.2 } }));
  await screen.findByRole('checkbox', { name: 'Har veltet' });
});

test('who refuses to share the position is not asked again, and can allow it in the settings', async () => {
  vi.mocked(readLocationPermission).mockResolvedValue('denied');
  vi.mocked(askForLocationPermission).mockImplementation(async () => {
    vi.mocked(readLocationPermission).mockResolvedValue('blocked');
    return 'blocked';
  });
  const Root_ParkingViolationsPhotoScreen = ({ route }: { route: { params: object } }) => (
    <output>{JSON.stringify(route.params)}</output>
  );
  await renderRoutes({ Root_ParkingViolationsSelectScreen, Root_ParkingViolationsPhotoScreen }, [
    { name: 'Root_ParkingViolationsSelectScreen' },
  ]);
  await screen.findByText('Du har blokkert posisjonsdeling');
  expect(askForLocationPermission).toHaveBeenCalledOnce();
  expect(showAlert).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('Gi tilgang'));
  await waitFor(() => expect(showAlert).toHaveBeenCalledOnce());

  vi.mocked(readLocationPermission).mockResolvedValue('granted');
  await leaveAndReturn();
  fireEvent.click(await screen.findByRole('checkbox', { name: 'Har veltet' }));
  fireEvent.click(screen.getByTestId('nextButton'));
  await screen.findByText('{"selectedViolations":[{"code":"fallen"}]}');
});
