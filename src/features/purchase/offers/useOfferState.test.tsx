import { act, renderHook, waitFor } from '@testing-library/react';
import { AxiosError } from 'axios';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import type { AuthStatus } from '@/core/auth/AuthContext';
import { errorReporter } from '@/platform/errorReporter';
import { Surroundings } from '@/testing/Surroundings';
import { adult, child, createProduct, createProductType, zoneA, zoneB } from '../testProducts';
import type { PurchaseSelection } from '../types';
import { useOfferState } from './useOfferState';

const product = createProduct('single');
const products = [product];

const selection: PurchaseSelection = {
  fareProductTypeConfig: createProductType('single'),
  preassignedFareProduct: product,
  zones: { from: zoneA, to: zoneA },
  userProfilesWithCount: [
    { ...adult, count: 2 },
    { ...child, count: 0 },
  ],
};

/** Each search waits until the test answers it. */
interface Answer {
  give: (data: unknown) => void;
  answer: (price: number) => void;
  refuse: (status: number, data?: unknown) => void;
}
const answers: Answer[] = [];
const ask = vi.fn((_url?: string, _body?: unknown) => {});
client.defaults.adapter = (config) =>
  new Promise((resolve, reject) => {
    ask(config.url, JSON.parse(config.data));
    const respond = (status: number, data: unknown) => ({
      status,
      data,
      statusText: '',
      headers: {},
      config,
    });
    const give = (data: unknown) => resolve(respond(200, data));
    answers.push({
      give,
      answer: (price) =>
        give([
          {
            offer_id: `for ${price}`,
            fare_product: 'single',
            traveller_id: 'ADULT',
            prices: [{ currency: 'NOK', amount_float: price }],
          },
        ]),
      refuse: (status, data) =>
        reject(new AxiosError('Refused', 'ERR_BAD_REQUEST', config, {}, respond(status, data))),
    });
  });

beforeEach(() => {
  answers.length = 0;
  vi.clearAllMocks();
});

const price = (changes: Partial<PurchaseSelection> = {}) =>
  renderHook((given: PurchaseSelection) => useOfferState(given, products), {
    initialProps: { ...selection, ...changes },
    wrapper: Surroundings,
  });

const respond = (index: number, amount: number) => act(async () => answers[index]?.answer(amount));

test('asks for what is selected, and adds up what it costs', async () => {
  const { result } = price({ travelDate: '2001-01-01T08:00:00Z' });
  expect(result.current.isSearchingOffer).toBe(true);
  await respond(0, 30.5);
  expect(ask.mock.calls).toEqual([
    [
      'ticket/v3/search/zones',
      {
        zones: ['A'],
        is_on_behalf_of: false,
        travellers: [{ id: 'ADULT', user_type: 'ADULT', count: 2 }],
        products: ['single'],
      },
    ],
  ]);
  expect(result.current).toMatchObject({ isSearchingOffer: false, totalPrice: 61, error: undefined });
});

test('only the newest search counts, whatever it was begun by', async () => {
  const { result, rerender } = price();
  await respond(0, 10);
  act(() => result.current.refreshOffer());
  expect(result.current).toMatchObject({ isSearchingOffer: true, totalPrice: 20 });

  rerender({ ...selection, zones: { from: zoneA, to: zoneB } });
  await respond(1, 11);
  expect(result.current).toMatchObject({ isSearchingOffer: true, totalPrice: 20, error: undefined });
  await respond(2, 15);
  expect(result.current).toMatchObject({ isSearchingOffer: false, totalPrice: 30 });
  expect(answers).toHaveLength(3);
});

test.each([
  ['not for sale now', 400, 'NotAvailable', 'not-available', 0],
  ['a fault', 500, undefined, 'default', 1],
])('%s, and found after all', async (_, status, data, type, reports) => {
  const { result } = price();
  await act(async () => answers[0]?.refuse(status, data));
  await waitFor(() => expect(result.current.error).toEqual({ type }));
  expect(errorReporter.notify).toHaveBeenCalledTimes(reports);

  act(() => result.current.refreshOffer());
  await respond(1, 10);
  expect(result.current).toMatchObject({ totalPrice: 20, error: undefined });
});

test.each([
  ['when that has taken too long', 'fetch-id-token-timeout', 0],
  ['after ten seconds on a bad line', 'fetching-id-token', 10_000],
] as const)(
  'waits until the operator knows the traveller, and asks again %s',
  async (_, laterStatus, wait) => {
    vi.useFakeTimers({ shouldAdvanceTime: true });
    onTestFinished(() => void vi.useRealTimers());
    let authStatus: AuthStatus = 'fetching-id-token';
    const { result, rerender } = renderHook(() => useOfferState(selection, products), {
      wrapper: ({ children }) => <Surroundings auth={{ authStatus }}>{children}</Surroundings>,
    });
    expect(result.current.isSearchingOffer).toBe(true);
    expect(ask).not.toHaveBeenCalled();

    authStatus = laterStatus;
    rerender();
    await act(() => vi.advanceTimersByTimeAsync(wait));
    await act(async () => answers[0]?.refuse(401));
    await waitFor(() => expect(result.current.error).toBeDefined());

    authStatus = 'authenticated';
    rerender();
    await respond(1, 10);
    expect(result.current).toMatchObject({ totalPrice: 20, error: undefined });
  },
);

test.each([
  ['nothing', null],
  ['an offer without prices', [{ offer_id: '1', fare_product: 'single', traveller_id: 'ADULT' }]],
])('%s for an answer is a failure at once, and can be tried again', async (_, data) => {
  const { result } = price();
  await act(async () => answers[0]?.give(data));
  expect(result.current).toMatchObject({ isSearchingOffer: false, error: { type: 'unknown' } });
  act(() => result.current.refreshOffer());
  await respond(1, 10);
  expect(result.current).toMatchObject({ totalPrice: 20, error: undefined });
});

const quay = { id: 'quay', name: 'Quay' };
test.each([
  ['nobody travels', { userProfilesWithCount: [] }],
  ['the destination is missing', { zones: undefined, stopPlaces: { from: quay } }],
  ['the trip is free', { zones: undefined, stopPlaces: { from: quay, to: { ...quay, isFree: true } } }],
])('nothing is asked for, and the old price goes, when %s', async (_, changes) => {
  const { result, rerender } = price();
  await respond(0, 10);
  rerender({ ...selection, ...changes });
  expect(result.current).toMatchObject({ isSearchingOffer: false, totalPrice: 0 });
  expect(result.current.userProfilesWithCountAndOffer).toEqual([]);
  expect(answers).toHaveLength(1);
});

test('a ticket whose start has passed gets a new price, as one that starts now', async () => {
  vi.useFakeTimers({ toFake: ['Date', 'setInterval', 'clearInterval'] });
  const travelDate = new Date(Date.now() + 60_000).toISOString();
  price({ travelDate });
  expect(ask.mock.lastCall?.[1]).toMatchObject({ travel_date: travelDate });
  act(() => void vi.advanceTimersByTime(70_000));
  vi.useRealTimers();
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(2));
  expect(ask.mock.lastCall?.[1]).not.toHaveProperty('travel_date');
});

test('a crossing is priced from the first harbour to the second', () => {
  price({ zones: undefined, stopPlaces: { from: quay, to: { id: 'island', name: 'Island' } } });
  expect(ask.mock.lastCall).toEqual([
    'ticket/v3/search/stop-places',
    expect.objectContaining({ from: 'quay', to: 'island' }),
  ]);
});
