import { beforeEach, expect, test } from 'vitest';
import { UnreadableAnswerError } from '@/core/api/UnreadableAnswerError';
import { operator } from '@/testing/renderRoutes';
import { getVehicles } from './firstMapApi';

beforeEach(() => void operator.mockClear());

test('asks for the kinds of vehicles that are wanted, whole metres around a place', async () => {
  operator.mockResolvedValue(undefined);
  const request = { lat: 62.4, lon: 6.2, range: 1234.2, bicycleOperators: [], scooterOperators: [] };
  expect(await getVehicles({ ...request, includeScooters: true, includeBicycles: false })).toEqual({});
  expect(await getVehicles({ ...request, includeScooters: false, includeBicycles: false })).toEqual({});
  expect(operator.mock.calls).toEqual([
    [
      'get /bff/v2/mobility/vehicles_v2?lat=62.4&lon=6.2&range=1235&includeScooters=true&includeBicycles=false',
      undefined,
    ],
  ]);
});

test('a vehicle that can not be read takes away no other', async () => {
  const scooter = { id: '1', lat: 62, lon: 6, vehicleType: { formFactor: 'SCOOTER' } };
  const wanted = { lat: 62, lon: 6, range: 1, bicycleOperators: [], scooterOperators: [] };
  operator.mockResolvedValueOnce({ scooters: [{ ...scooter, lat: 'north' }, scooter, {}], bicycles: [] });
  expect(await getVehicles({ ...wanted, includeScooters: true, includeBicycles: true })).toEqual({
    scooters: [scooter],
    bicycles: [],
  });

  operator.mockResolvedValueOnce({ scooters: 'none' });
  await expect(
    getVehicles({ ...wanted, includeScooters: true, includeBicycles: false }),
  ).rejects.toBeInstanceOf(UnreadableAnswerError);
});
