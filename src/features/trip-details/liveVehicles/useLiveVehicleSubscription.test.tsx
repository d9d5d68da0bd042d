/*
 * Drives the live vehicle hook through a hand-made WebSocket and fake timers, so that closes,
 * messages and waiting happen exactly when a test says so. Every socket that is made is pushed to
 * one static list, and the helpers act on the newest entry, so they keep working after a
 * reconnect. The reconnecting under test happens in useSubscription, the reading of messages and
 * the silence rule in the hook itself.
 */
import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { VehicleWithPosition } from '@/domain/transit/serviceJourneyTypes';
import { errorReporter } from '@/platform/errorReporter';
import { useLiveVehicleSubscription } from './useLiveVehicleSubscription';

vi.mock('@/platform/errorReporter');
vi.mock('@/platform/settings', () => ({ settings: { operatorApiUrl: 'https://api.example.org' } }));

/** A connection of which the test plays the other end. */
class FakeSocket {
  static opened: FakeSocket[] = [];
  onopen?: () => void;
  onmessage?: (event: { data: string }) => void;
  onclose?: ((event: { code: number }) => void) | null;
  close = vi.fn();
  constructor(readonly url: string) {
    FakeSocket.opened.push(this);
  }
}

const getSocket = () => FakeSocket.opened.at(-1)!;
const closeWith = (code: number) => act(() => getSocket().onclose?.({ code }));
const receive = (data: string) => act(() => getSocket().onmessage?.({ data }));
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

const createVehicle = (lastUpdated: string): VehicleWithPosition => ({
  serviceJourney: { id: 'a:1' },
  lastUpdated,
});

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('WebSocket', FakeSocket);
  // The list is static, so sockets of an earlier test would upset the length checks.
  FakeSocket.opened = [];
  vi.clearAllMocks();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const open = (initialProps: { enabled: boolean } = { enabled: true }) =>
  renderHook(
    ({ enabled }) =>
      useLiveVehicleSubscription({
        serviceJourneyId: 'a:1',
        vehicleWithPosition: createVehicle('first'),
        enabled,
      }),
    { initialProps },
  );

test('follows the vehicle and ignores what is no vehicle', () => {
  const { result } = open();
  expect(getSocket().url).toBe(
    'wss://api.example.org/ws/v2/vehicles/service-journey/subscription?serviceJourneyId=a%3A1',
  );
  receive(JSON.stringify({ ...createVehicle('second'), bearing: null }));
  receive('ping');
  receive('null');
  receive(JSON.stringify({ ...createVehicle('third'), location: {} }));
  expect(result.current).toEqual([createVehicle('second'), false]);
});

test('waits longer after each lost connection, and reports those that go on', async () => {
  open();
  // The wait is 2 ** retryCount seconds, at most ten: counts 0 to 3 give 1, 2, 4 and 8 s, and
  // count 4 would give 16 but is cut to 10.
  for (const delay of [1000, 2000, 4000, 8000, 10_000, 10_000]) {
    const { length } = FakeSocket.opened;
    closeWith(1006);
    await wait(delay - 1);
    expect(FakeSocket.opened).toHaveLength(length);
    await wait(1);
    expect(FakeSocket.opened).toHaveLength(length + 1);
  }
  // Closes at counts 0 to 3 are only logged; the fifth and sixth, at counts 4 and 5, are reported.
  expect(errorReporter.notify).toHaveBeenCalledTimes(2);

  act(() => getSocket().onopen?.());
  closeWith(1006);
  await wait(1000);
  // The first connection, six retries and this one. It came after 1 s because opening had set the
  // count back to zero.
  expect(FakeSocket.opened).toHaveLength(8);
});

test('connects at once after a normal close, and not at all while out of sight', () => {
  const { rerender } = open();
  closeWith(1001);
  expect(FakeSocket.opened).toHaveLength(2);

  rerender({ enabled: false });
  expect(getSocket().close).toHaveBeenCalledOnce();
  // Android opens it all the same.
  getSocket().onopen?.();
  expect(getSocket().close).toHaveBeenCalledTimes(2);
  // The cleanup has taken the onclose handler away, so even a normal close no longer connects
  // again.
  closeWith(1000);
  expect(FakeSocket.opened).toHaveLength(2);
});

test('only a longer silence counts as a problem', async () => {
  const { result } = open();
  closeWith(1006);
  // Just short of the default 3000 ms. The message ends the silence, so the wait after it raises
  // no error.
  await wait(2900);
  receive(JSON.stringify(createVehicle('second')));
  await wait(3000);
  expect(result.current[1]).toBe(false);

  closeWith(1006);
  await wait(3000);
  expect(result.current[1]).toBe(true);
  receive(JSON.stringify(createVehicle('third')));
  expect(result.current[1]).toBe(false);
});
