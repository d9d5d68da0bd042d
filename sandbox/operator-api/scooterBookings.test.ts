import { expect, onTestFinished, test, vi } from 'vitest';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { ShmoBookingSchema } from '../../src/domain/mobility/shmoSchemas';
import { withoutNulls } from '../../src/platform/withoutNulls';
import { createUserId } from '../data/customers';
import { encodeToken } from '../firebase/auth/tokens';
import { startSandbox } from '../startSandbox';

vi.mock('@/core/error-reporting/errorReporting', () => ({ notifyBugsnag: vi.fn() }));

const KARI = '+4790000001';
const CENTRE = 'lat=62.40271&lon=6.21967&range=1500';

async function openSandbox() {
  const { url, stop } = await startSandbox({});
  onTestFinished(stop);
  const headers = {
    authorization: `Bearer ${encodeToken({ sub: createUserId(KARI), phone_number: KARI })}`,
    'accept-language': 'en',
  };
  const ask = async (path: string, content?: object) => {
    const method = content ? 'POST' : 'GET';
    const answer = await fetch(`${url}/operator-api${path}`, {
      method,
      headers,
      body: JSON.stringify(content),
    });
    const text = await answer.text();
    return answer.headers.get('content-type')?.includes('json') ? JSON.parse(text) : text;
  };
  const change = (path: string, content: unknown) =>
    fetch(`${url}/sandbox/${path}`, { method: 'PUT', body: JSON.stringify(content) });
  await change('clock', 'Monday 08:00');
  const findScooters = async (): Promise<{ id: string; currentFuelPercent: number }[]> =>
    (
      await ask(
        `/bff/v2/mobility/vehicles_v2?${CENTRE}&includeScooters=true&scooterOperators=kystspark&includeBicycles=false`,
      )
    ).scooters;
  return { ask, change, findScooters };
}

test('a ride costs more by the minute, and ends with a photo', async () => {
  const { ask, change, findScooters } = await openSandbox();
  const [scooter, other] = (await findScooters()).filter(({ currentFuelPercent }) => currentFuelPercent > 20);
  const start = (assetId: string) => ask('/mobility/v1/bookings/one-stop', { assetId });
  const { bookingId } = await start(scooter!.id);
  expect((await findScooters()).map(({ id }) => id)).not.toContain(scooter!.id);
  expect((await ask(`/bff/v2/mobility/vehicle?ids=${scooter!.id}`)).vehicles).toHaveLength(1);
  expect(await start(other!.id)).toBe('You are already on a trip.');

  await change('clock', 'Monday 08:10');
  const active = await ask('/mobility/v1/bookings/active');
  expect(active).toMatchObject({ bookingId, state: 'IN_USE', pricing: { currentAmount: 35 } });
  expect(ShmoBookingSchema.parse(withoutNulls(active))).toMatchObject({ bookingId });
  // The schema reports what it can't read.
  expect(notifyBugsnag).not.toHaveBeenCalled();

  const send = (event: object) => ask(`/mobility/v1/bookings/${bookingId}/event`, event);
  const photo = { event: 'FINISH', fileData: 'a'.repeat(5_000_000) };
  expect(await send(photo)).toBe('Take a photo of the scooter first.');
  expect(await send({ event: 'START_FINISHING' })).toMatchObject({ state: 'FINISHING' });
  expect(await send({ event: 'FINISH' })).toBe('Take a photo of the scooter first.');
  expect(await send(photo)).toMatchObject({ state: 'FINISHED', pricing: { finalAmount: 35 } });
  expect(await ask('/mobility/v1/bookings/active')).toBe(null);
  expect((await findScooters()).map(({ id }) => id)).toContain(scooter!.id);
});

test('the code "scooter" always stands on one that can be rented', async () => {
  const { ask, change } = await openSandbox();
  for (const time of ['Monday 08:20', 'Tuesday 17:40']) {
    await change('clock', time);
    const { id } = await ask('/mobility/v1/asset/qr?qrCodeUrl=scooter');
    const { bookingId } = await ask('/mobility/v1/bookings/one-stop', { assetId: id });
    expect(await ask('/mobility/v1/bookings/active')).toMatchObject({ bookingId });
    await change('scooter-rides', { phoneNumber: KARI, state: 'CANCELLED' });
  }
});

test('the control door puts somebody on a ride, and changes it', async () => {
  const { ask, change } = await openSandbox();
  await change('scooter-rides', { phoneNumber: KARI, state: 'PAUSED', minutes: 4 });
  const paused = await ask('/mobility/v1/bookings/active');
  expect(paused).toMatchObject({ state: 'PAUSED', pricing: { currentAmount: 20 } });
  await change('scooter-rides', { phoneNumber: KARI, state: 'CANCELLED' });
  expect(await ask('/mobility/v1/bookings/active')).toBe(null);
  expect(await ask(`/mobility/v1/bookings/${paused.bookingId}`)).toMatchObject({ state: 'CANCELLED' });
});
