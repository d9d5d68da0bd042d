import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import { getServiceJourneyWithEstimatedCalls } from './serviceJourneyApi';
import { useMapData } from './useMapData';

const get = vi.spyOn(client, 'get');

test('the route of an earlier ride does not take the place of the latest', async () => {
  const answers: ((faded: boolean) => void)[] = [];
  get.mockImplementation(
    () => new Promise((resolve) => answers.push((faded) => resolve({ data: { mapLegs: [{ faded }] } }))),
  );
  const { result, rerender } = renderHook(({ id }) => useMapData(id, 'quay:1'), {
    initialProps: { id: 'a:1' as string | undefined },
  });
  rerender({ id: 'b' });
  await act(async () => answers.reverse().forEach((answer, index) => answer(index === 0)));
  expect(result.current?.mapLegs).toEqual([{ faded: true }]);
  expect(get.mock.calls[0]?.[0]).toBe('bff/v2/servicejourney/a%3A1/polyline?fromQuayId=quay%3A1');

  rerender({ id: undefined });
  expect(get).toHaveBeenCalledTimes(2);
});

test('a date from a link can not add to the request', async () => {
  const journey = { id: 'a', line: { id: 'line', transportMode: 'bus' } };
  get.mockResolvedValue({ data: { value: journey } });
  expect(await getServiceJourneyWithEstimatedCalls('a', 'x&a=b')).toMatchObject(journey);
  expect(get.mock.lastCall?.[0]).toBe('bff/v2/servicejourney/a/calls?date=x%26a%3Db');
});
