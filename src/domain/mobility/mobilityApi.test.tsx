import { AxiosError, type AxiosResponse } from 'axios';
import { beforeEach, expect, test } from 'vitest';
import { translators } from '@/core/translations/commons';
import { operator } from '@/testing/renderRoutes';
import { getBenefitsForUser } from './benefitsApi';
import { formatErrorMessage } from './formatErrorMessage';
import { getActiveShmoBooking, getGeofencingZones, getVehicle } from './mobilityApi';

beforeEach(() => void operator.mockClear());

const fail = (status: number, data?: unknown) =>
  new AxiosError('No', undefined, undefined, null, { status, data } as AxiosResponse);

test('asks for no zones of nobody, and finds no vehicle that is gone', async () => {
  operator.mockResolvedValue(undefined);
  expect(await getGeofencingZones([])).toBeNull();
  expect(operator).not.toHaveBeenCalled();
  expect(await getVehicle('gone')).toBeNull();
});

const booking = {
  bookingId: 'f7a4bd31-3b4c-4f4b-9a53-0f6b8f0c4b11',
  state: 'IN_USE',
  pricingPlan: { price: 10 },
  departureTime: '2025-03-05T08:00:00Z',
  arrivalTime: null,
  pricing: { currentAmount: 12.5 },
  asset: { operator: { id: 'voi', name: 'Voi' }, model: 'One' },
};

test('knows a ride by its id, whatever else can not be read', async () => {
  operator.mockResolvedValueOnce(null);
  expect(await getActiveShmoBooking('nb')).toBeNull();

  operator.mockResolvedValueOnce({ ...booking });
  const { arrivalTime: _, ...known } = booking;
  expect(await getActiveShmoBooking('nb')).toEqual({
    ...known,
    departureTime: new Date(booking.departureTime),
    asset: { operator: booking.asset.operator },
  });

  const bookingId = 'ride/7';
  const odd = { departureTime: 'soon', pricing: 12, asset: { stateOfCharge: 87.5, currentRangeKm: 'far' } };
  operator.mockResolvedValueOnce({ bookingId, state: null, ...odd });
  expect(await getActiveShmoBooking('nb')).toEqual({
    bookingId,
    pricing: {},
    asset: { operator: { id: '', name: '' }, stateOfCharge: 87.5 },
  });

  operator.mockResolvedValueOnce({ ...booking, bookingId: null });
  await expect(getActiveShmoBooking('nb')).rejects.toThrow();
});

test('a zone that can not be read takes away no other', async () => {
  const zone = { properties: { rules: [{ rideAllowed: true }], polylineEncodedMultiPolygon: [['_izlhA']] } };
  const withoutOutline = { properties: { ...zone.properties, polylineEncodedMultiPolygon: [[7]] } };
  operator.mockResolvedValueOnce({
    geofencingZones: [{ geojson: { features: [withoutOutline, {}, zone] } }],
  });
  expect(await getGeofencingZones(['voi'])).toEqual([{ geojson: { features: [zone] } }]);
});

test('one benefit that the app does not know takes away no other', async () => {
  operator.mockResolvedValueOnce([
    { operator: 'voi', benefits: ['free-helmet', 'free-unlock'] },
    { benefits: ['free-use'] },
    { operator: 'ryde', benefits: ['free-use'] },
  ]);
  expect(await getBenefitsForUser()).toEqual([
    { operator: 'voi', benefitIds: ['free-unlock'] },
    { operator: 'ryde', benefitIds: ['free-use'] },
  ]);
  operator.mockRejectedValueOnce(fail(404));
  expect(await getBenefitsForUser()).toEqual([]);
});

test.each([
  [fail(409, 'Somebody else was faster.'), 'Somebody else was faster.'],
  [fail(404, 'No such booking'), 'Something went wrong'],
  [fail(500, 'Oops'), 'Something went wrong'],
  [fail(502, '<html>Bad gateway</html>'), 'Something went wrong'],
  [fail(400, { code: 7 }), 'Something went wrong'],
  [new Error('Offline'), 'Something went wrong'],
])('%o is told as "%s"', (error, text) => {
  expect(formatErrorMessage(error, translators.en)).toBe(text);
});
