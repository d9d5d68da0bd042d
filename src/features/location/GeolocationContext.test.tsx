import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { defaultRemoteConfig } from '@/core/remote-config/remoteConfig';
import { RemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { showAlert } from '@/platform/alert';
import { askForLocationPermission, readLocationPermission } from '@/platform/locationPermission';
import { type DevicePosition, getPosition, isLocationServiceOn, watchPosition } from '@/platform/position';
import {
  GeolocationContextProvider,
  getCurrentCoordinatesGlobal,
  useGeolocationContext,
} from './GeolocationContext';

vi.mock('@/platform/alert');
vi.mock('@/platform/isBrowser', () => ({ isBrowser: false }));
vi.mock('@/platform/locationPermission');
vi.mock('@/platform/position');

const createPosition = (latitude: number): DevicePosition => ({
  coords: { latitude, longitude: 6 },
  timestamp: 0,
});

let reportPosition: (position: DevicePosition) => void;
let failToWatch: (error: unknown) => void;
const stopWatching = vi.fn();

beforeEach(() => {
  vi.useFakeTimers();
  vi.mocked(readLocationPermission).mockResolvedValue('granted');
  vi.mocked(isLocationServiceOn).mockResolvedValue(true);
  vi.mocked(getPosition).mockRejectedValue(new Error('No position'));
  vi.mocked(watchPosition).mockImplementation((onPosition, onError) => {
    reportPosition = onPosition;
    // As on iOS, where an error ends the watch.
    failToWatch = (error) => {
      reportPosition = () => {};
      onError(error);
    };
    return stopWatching;
  });
});

afterEach(async () => {
  // The last position outlives the component, as it does the screens of the app.
  vi.mocked(readLocationPermission).mockResolvedValue('denied');
  await leaveAndReturn();
  vi.useRealTimers();
  vi.resetAllMocks();
});

const settle = () => act(() => vi.advanceTimersByTimeAsync(0));

const wrapper = ({ children }: PropsWithChildren) => (
  <RemoteConfigContext value={{ ...defaultRemoteConfig, isLoaded: true, refresh: vi.fn() }}>
    <GeolocationContextProvider>{children}</GeolocationContextProvider>
  </RemoteConfigContext>
);

async function open() {
  const { result } = renderHook(useGeolocationContext, { wrapper });
  await settle();
  return result;
}

async function leaveAndReturn() {
  for (const visibility of ['hidden', 'visible']) {
    Object.defineProperty(document, 'visibilityState', { value: visibility, configurable: true });
    act(() => void document.dispatchEvent(new Event('visibilitychange')));
    await settle();
  }
}

test('follows the traveller while the position may be read', async () => {
  const state = await open();
  act(() => reportPosition(createPosition(62)));
  expect(state.current.location).toEqual({
    resultType: 'geolocation',
    id: 'geo-62-6',
    name: 'Min posisjon',
    coordinates: { latitude: 62, longitude: 6 },
  });
  expect(await state.current.getCurrentCoordinates()).toEqual({ latitude: 62, longitude: 6 });

  vi.mocked(readLocationPermission).mockResolvedValue('blocked');
  await leaveAndReturn();
  expect(stopWatching).toHaveBeenCalled();
  expect(state.current).toMatchObject({ status: 'blocked', location: null, locationIsAvailable: false });
  expect(getCurrentCoordinatesGlobal()).toBeUndefined();
});

test('notices that the location service was switched on', async () => {
  vi.mocked(isLocationServiceOn).mockResolvedValue(false);
  const state = await open();
  expect(state.current).toMatchObject({ status: 'granted', locationIsAvailable: false });

  vi.mocked(isLocationServiceOn).mockResolvedValue(true);
  await leaveAndReturn();
  expect(state.current.locationIsAvailable).toBe(true);
  expect(watchPosition).toHaveBeenCalled();
});

test('tries again at a calm pace after a failure, and follows the traveller again', async () => {
  const state = await open();
  act(() => failToWatch(new Error('No satellites')));
  await settle();
  expect(state.current.locationError).toBeTruthy();

  await act(() => vi.advanceTimersByTimeAsync(25_000));
  expect(getPosition).toHaveBeenCalledTimes(2);

  vi.mocked(getPosition).mockResolvedValue(createPosition(63));
  await act(() => vi.advanceTimersByTimeAsync(10_000));
  expect(state.current).toMatchObject({ locationError: null, location: { id: 'geo-63-6' } });

  act(() => reportPosition(createPosition(64)));
  expect(state.current.location?.id).toBe('geo-64-6');
});

test('follows the traveller again once a screen has found the position', async () => {
  const state = await open();
  act(() => failToWatch(new Error('No satellites')));
  await settle();
  vi.mocked(getPosition).mockResolvedValue(createPosition(62));
  await act(() => state.current.getCurrentCoordinates());
  act(() => reportPosition(createPosition(63)));
  expect(state.current.location?.id).toBe('geo-63-6');
});

// Android calls it blocked after "Only this time", too.
test.each(['denied', 'blocked'] as const)(
  'asks for a %s permission when a position is wanted',
  async (status) => {
    vi.mocked(readLocationPermission).mockResolvedValue(status);
    vi.mocked(askForLocationPermission).mockImplementation(async () => {
      vi.mocked(readLocationPermission).mockResolvedValue('granted');
      return 'granted';
    });
    vi.mocked(getPosition).mockResolvedValue(createPosition(62));
    const state = await open();
    await act(async () => {
      expect(await state.current.getCurrentCoordinates(true)).toEqual({ latitude: 62, longitude: 6 });
    });
    expect(state.current.status).toBe('granted');
    expect(showAlert).not.toHaveBeenCalled();
  },
);

test('a blocked permission is only spoken of when asked to', async () => {
  vi.mocked(readLocationPermission).mockResolvedValue('blocked');
  vi.mocked(askForLocationPermission).mockResolvedValue('blocked');
  const state = await open();
  await act(async () => {
    expect(await state.current.getCurrentCoordinates()).toBeUndefined();
    expect(askForLocationPermission).not.toHaveBeenCalled();
    expect(await state.current.getCurrentCoordinates(true)).toBeUndefined();
  });
  expect(vi.mocked(showAlert).mock.lastCall?.[2]).toHaveLength(2);
});

test('says so when the location service is off', async () => {
  vi.mocked(isLocationServiceOn).mockResolvedValue(false);
  const state = await open();
  expect(await state.current.requestLocationPermission()).toBeUndefined();
  expect(showAlert).toHaveBeenCalledOnce();
});
