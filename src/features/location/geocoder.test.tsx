import { act, renderHook } from '@testing-library/react';
import { CanceledError } from 'axios';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import { useGeocoder } from './useGeocoder';
import { useReverseGeocoder } from './useReverseGeocoder';

const get = vi.spyOn(client, 'get');

const createAnswer = (name: string) => ({
  data: [{ geometry: { coordinates: [6, 62] }, properties: { id: name, name, label: name } }],
});

/** Answers when told to, and fails when its request is cancelled. */
function createSlowAnswer() {
  let answer: (name: string) => void;
  get.mockImplementationOnce(
    (_url, options) =>
      new Promise((resolve, reject) => {
        const fail = () => reject(new CanceledError());
        void options?.cancelToken?.promise.then(fail);
        options?.signal?.addEventListener?.('abort', fail);
        answer = (name) => resolve(createAnswer(name));
      }),
  );
  return (name: string) => answer(name);
}

const settle = () => act(() => vi.advanceTimersByTimeAsync(0));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  get.mockReset();
});

test('asks for places near the middle of the region when nobody knows where the traveller is', async () => {
  get.mockResolvedValue(createAnswer('Torget'));
  const { result } = renderHook(() => useGeocoder('på torget', null, true, true));
  await settle();
  expect(result.current.locations?.[0]?.name).toBe('Torget');
  expect(get.mock.lastCall?.[0]).toBe(
    'bff/v1/geocoder/features?query=p%C3%A5%20torget&lat=62.40271&lon=6.21967&limit=10&tariff_zone_authorities=ORV&layers=venue&multiModal=parent',
  );
});

test('only the answer to the last letter shows', async () => {
  const answerFirst = createSlowAnswer();
  const { result, rerender } = renderHook(({ text }) => useGeocoder(text, null), {
    initialProps: { text: 't' },
  });
  const answerSecond = createSlowAnswer();
  rerender({ text: 'to' });
  answerFirst('Tana');
  await settle();
  answerSecond('Torget');
  await settle();
  expect(result.current.locations?.map(({ name }) => name)).toEqual(['Torget']);

  rerender({ text: '' });
  await settle();
  expect(result.current).toEqual({ locations: null, isSearching: false });
  expect(get).toHaveBeenCalledTimes(2);
});

test('moving the pin during a lookup keeps the last place until the new one is found', async () => {
  get.mockResolvedValueOnce(createAnswer('Torget'));
  const { result, rerender } = renderHook(({ latitude }) => useReverseGeocoder({ latitude, longitude: 6 }), {
    initialProps: { latitude: 62 },
  });
  await settle();

  createSlowAnswer();
  rerender({ latitude: 63 });
  const answerLast = createSlowAnswer();
  rerender({ latitude: 64 });
  await settle();
  expect(result.current).toMatchObject({ isSearching: true, closestLocation: { name: 'Torget' } });
  expect(result.current.error).toBeUndefined();

  answerLast('Kaia');
  await settle();
  expect(result.current).toMatchObject({ isSearching: false, closestLocation: { name: 'Kaia' } });
});

test('a lookup ends after 15 seconds', async () => {
  createSlowAnswer();
  const { result } = renderHook(() => useReverseGeocoder({ latitude: 62, longitude: 6 }));
  await act(() => vi.advanceTimersByTimeAsync(15_000));
  expect(result.current).toMatchObject({ isSearching: false, locations: null, error: 'timeout' });
});
