import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { navigationRef } from '@/core/navigation/openRoute';
import { useMapContext } from '@/domain/mobility/MapContext';
import { showAlert } from '@/platform/alert';
import { getOpenRoutes, operator, renderRoutes } from '@/testing/renderRoutes';
import { Root_ScanQrCodeScreen } from './Root_ScanQrCodeScreen';

vi.mock('@/platform/alert');

/** Tells what it is asked to open. */
function Map() {
  const { bottomSheetToAutoSelect: request } = useMapContext();
  return <output>{request ? `${request.type} ${request.id}` : 'nothing'}</output>;
}

/** Where there is no camera, as here, the code is typed. */
async function scan(answer: () => Promise<unknown>) {
  // Only the code lookup is answered. Other requests stay pending, so they can neither fail nor
  // change the screen during a test.
  operator.mockImplementation((request) => (request.includes('asset/qr') ? answer() : new Promise(() => {})));
  await renderRoutes({ Map, Root_ScanQrCodeScreen }, [{ name: 'Map' }, { name: 'Root_ScanQrCodeScreen' }]);
  fireEvent.change(await screen.findByTestId('codeInput'), { target: { value: 'https://kystspark/1' } });
  fireEvent.click(screen.getByTestId('useCodeButton'));
  // The loading text proves that the lookup has begun, which the test of leaving early depends on.
  await screen.findByText('Laster…');
}

beforeEach(() => {
  vi.clearAllMocks();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

const scooter = { id: 'v1', formFactor: 'SCOOTER', operator: { id: 'kystspark', name: 'Kystspark' } };

test('a known code leads back to the map, which opens the sheet', async () => {
  await scan(async () => scooter);
  await waitFor(() => expect(getOpenRoutes()).toEqual(['Map']));
  screen.getByText('SCOOTER v1');
  expect(operator).toHaveBeenCalledWith(
    'get /mobility/v1/asset/qr?qrCodeUrl=https%3A%2F%2Fkystspark%2F1&latitude=0&longitude=0',
    undefined,
  );
});

test.each([
  ['nobody knows', () => Promise.reject(new Error('404'))],
  ['stands on a moped', async () => ({ ...scooter, formFactor: 'MOPED' })],
])('a code that %s is said to be unreadable, once', async (_, answer) => {
  await scan(answer);
  await waitFor(() => expect(showAlert).toHaveBeenCalledOnce());
  // The scan screen stays beneath the alert: going back is left to the alert's button, which the
  // next line presses by hand since the alert is a mock.
  expect(getOpenRoutes()).toHaveLength(2);
  act(() => vi.mocked(showAlert).mock.calls[0]![2]![0]!.onPress!());
  expect(getOpenRoutes()).toEqual(['Map']);
  screen.getByText('nothing');
});

test('an answer that comes after the traveller has left changes nothing', async () => {
  // Replaced by the promise's resolve once the request is made, so that the test chooses when the
  // answer comes.
  let answer = (_asset: object) => {};
  await scan(() => new Promise((resolve) => (answer = resolve)));
  act(() => navigationRef.goBack());
  // An asset without a form factor gives no sheet, so the alert would show if the screen didn't
  // check its focus first.
  await act(async () => answer({}));
  expect(showAlert).not.toHaveBeenCalled();
  expect(getOpenRoutes()).toEqual(['Map']);
});
