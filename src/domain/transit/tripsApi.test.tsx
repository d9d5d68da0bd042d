import { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import { errorReporter } from '@/platform/errorReporter';
import { singleTripSearch, tripsSearch } from './tripsApi';
import type { TripPlace } from './tripTypes';

vi.mock('@/platform/errorReporter');

test('sends of a place only what the search needs, and no field without a value', async () => {
  const post = vi.spyOn(client, 'post').mockResolvedValueOnce({ data: {} });
  const coordinates = { latitude: 62, longitude: 6 };
  const place = { name: 'A', coordinates, id: '1', layer: 'venue', label: 'A, By' } as TripPlace;
  await tripsSearch({ from: place, to: { ...place, place: '1' }, arriveBy: false, modes: {} });
  const body = post.mock.lastCall?.[1];
  expect(JSON.stringify(body)).toBe(
    JSON.stringify({
      to: { name: 'A', coordinates, place: '1' },
      from: { name: 'A', coordinates },
      arriveBy: false,
      modes: {},
    }),
  );
  expect(errorReporter.leaveBreadcrumb).toHaveBeenCalledWith('results', { patterns: 'none' });
  post.mockRestore();
});

test.each([null, {}, { legs: [] }])('the trip %j does not take the place of what is known', async (data) => {
  const post = vi.spyOn(client, 'post').mockResolvedValueOnce({ data });
  await expect(singleTripSearch('abc')).rejects.toThrow('The operator answered');
  post.mockRestore();
});

test.each([
  [410, 0],
  [500, 1],
])('an answer %d makes %d reports', async (status, reports) => {
  vi.mocked(errorReporter.notify).mockClear();
  client.defaults.adapter = (config: InternalAxiosRequestConfig) => {
    const response = { status, statusText: '', headers: {}, config, data: {} };
    return Promise.reject(new AxiosError('Failed', AxiosError.ERR_BAD_REQUEST, config, null, response));
  };
  await expect(singleTripSearch('abc')).rejects.toMatchObject({ response: { status } });
  expect(errorReporter.notify).toHaveBeenCalledTimes(reports);
  expect(await singleTripSearch('')).toBeUndefined();
});
