import { act, renderHook, waitFor } from '@testing-library/react';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { client } from '@/core/api/client';
import { PaymentType } from '@/core/payment/PaymentType';
import { errorReporter } from '@/platform/errorReporter';
import { followDocument, followDocuments } from '@/platform/firebase/documents';
import { Surroundings } from '@/testing/Surroundings';
import { createPeriod, createTicket, inMinutes } from './testTicket';
import { TicketingContextProvider, useTicketingContext } from './TicketingContext';
import { type FareContract, FareContractState, type Reservation, TravelRightDirection } from './types';

vi.mock('@/platform/firebase/documents');

beforeEach(() => {
  vi.clearAllMocks();
  vi.mocked(followDocument).mockReturnValue(vi.fn());
  vi.mocked(followDocuments).mockReturnValue(vi.fn());
});

function renderTickets(firstUser?: string) {
  let userId = firstUser;
  const { result, rerender } = renderHook(useTicketingContext, {
    wrapper: ({ children }) => (
      <Surroundings auth={{ userId }}>
        <TicketingContextProvider>{children}</TicketingContextProvider>
      </Surroundings>
    ),
  });
  const getIds = () => result.current.fareContracts.map(({ id }) => id);
  const getOrders = () => result.current.reservations.map(({ orderId }) => orderId);
  const signIn = (nextUser?: string) => {
    userId = nextUser;
    rerender();
  };
  return { result, getIds, getOrders, signIn };
}

const queries = {
  own: (path: string) => path.endsWith('/fareContracts'),
  sent: (path: string) => path.endsWith('/sentFareContracts'),
  recent: (path: string, { isAfter = {} }) => path.endsWith('/reservations') && 'created' in isAfter,
  rejected: (path: string, { where = {} }) => path.endsWith('/reservations') && 'paymentStatus' in where,
};

const findQuery = (name: keyof typeof queries) =>
  vi.mocked(followDocuments).mock.calls.findLast((call) => queries[name](...call))![1];

async function publish(name: keyof typeof queries, records: object[]) {
  const documents = records.map((data, index) => ({ id: `${index}`, data: { ...data } }));
  await act(async () => findQuery(name).onChange({ documents, isFromCache: false }));
}

const createReservation = (orderId: string, changes?: Partial<Reservation>) => ({
  orderId,
  created: inMinutes(-1),
  paymentStatus: 'CREATE',
  ...changes,
});

test('one broken ticket hides none of the others, and is reported', async () => {
  const { getIds } = renderTickets('kari');
  await publish('own', [
    createTicket({ id: 'old', created: inMinutes(-90) }),
    { ...createTicket({ id: 'broken' }), created: undefined },
    createTicket({ id: 'new' }),
  ]);
  expect(getIds()).toEqual(['new', 'old']);
  expect(errorReporter.notify).toHaveBeenCalledOnce();
});

test('a ticket shows without what it can do without, but not when it may be somebody else’s or not valid', async () => {
  const { result, getIds } = renderTickets('kari');
  const ticket = createTicket();
  const { id, customerAccountId, orderId, created, state } = ticket;
  const { fareProductRef, startDateTime, endDateTime } = ticket.travelRights[0]!;
  const right = { fareProductRef, startDateTime, endDateTime };
  const bare = { id, customerAccountId, orderId, created, state, travelRights: [right] };
  const odd = { totalAmount: 42, version: 1, paymentType: 'VISA', qrCode: 7, bookingId: '', purchasedBy: 7 };
  await publish('own', [
    bare,
    { ...bare, ...odd, id: 'odd', travelRights: [{ ...right, direction: 1 }] },
    { ...bare, id: 'of nobody', customerAccountId: undefined },
    { ...bare, id: 'of no time', created: undefined },
    { ...bare, id: 'of a time that is none', created: new Date('soon') },
    { ...bare, id: 'in a new state', state: 99 },
    { ...bare, id: 'in a state as text', state: '2' },
    { ...bare, id: 'for a trip that nobody knows', bookingId: 'trip' },
    { ...bare, id: 'for no traveller', travelRights: [] },
    { ...bare, id: 'for one of two', travelRights: [right, {}] },
    { ...bare, id: 'for a name that is none', travelRights: [{ ...right, travelerName: 7 }] },
    { ...bare, id: 'without an end', travelRights: [{ ...right, endDateTime: undefined }] },
    { ...bare, id: 'somewhere', travelRights: [{ ...right, tariffZoneRefs: 'A' }] },
    { ...bare, id: 'in a new direction', travelRights: [{ ...right, direction: '9' }] },
    { ...bare, id: 'with a right in a new state', travelRights: [{ ...right, status: 10 }] },
  ]);
  expect(getIds()).toEqual(['ticket', 'odd']);
  expect(result.current.fareContracts[1]).toMatchObject({
    totalAmount: '42',
    version: '1',
    travelRights: [{ direction: TravelRightDirection.Both }],
  });
});

test('a ticket that can no longer be read stays as it was known, until it is gone', async () => {
  const { getIds } = renderTickets('kari');
  const ticket = createTicket();
  await publish('own', [ticket]);
  const broken = { ...ticket, travelRights: [...ticket.travelRights, {}] };
  await publish('own', [broken]);
  expect(getIds()).toEqual(['ticket']);
  await publish('own', []);
  expect(getIds()).toEqual([]);
  await publish('own', [broken]);
  expect(getIds()).toEqual([]);
});

test('of a purchase the app needs to know only which it is', async () => {
  const { getOrders } = renderTickets('kari');
  const { created } = createReservation('1');
  await publish('recent', [
    createReservation('with all', { paymentId: 1, transactionId: 2, paymentType: PaymentType.Vipps }),
    { created, orderId: 'with little', paymentStatus: 'CAPTURE' },
    { ...createReservation('paid in a new way', { paymentType: 99 }), url: 42 },
    { created, paymentStatus: 'CREATE' },
    { orderId: 'without a time', paymentStatus: 'CREATE' },
  ]);
  expect(getOrders()).toEqual(['with all', 'with little', 'paid in a new way']);
});

test.each([
  ['own', 'purchase first'],
  ['own', 'ticket first'],
  ['sent', 'purchase first'],
  ['sent', 'ticket first'],
] as const)('a purchase is gone once its ticket is there: %s, %s', async (kind, order) => {
  const { result, getOrders } = renderTickets('kari');
  const steps = [
    () => publish('recent', [createReservation('1'), createReservation('2')]),
    () => publish('rejected', [createReservation('1'), createReservation('3')]),
    () => publish(kind, [createTicket({ orderId: '1' })]),
  ];
  for (const step of order === 'ticket first' ? [...steps].reverse() : steps) await step();
  expect(getOrders()).toEqual(['2']);
  expect(result.current.rejectedReservations).toMatchObject([{ orderId: '3' }]);
});

test('a purchase is under way for an hour at most, unless it was given up', async () => {
  const { getOrders } = renderTickets('kari');
  await publish('recent', [
    createReservation('paid', { paymentStatus: 'CAPTURE' }),
    createReservation('refused', { paymentStatus: 'REJECT' }),
    createReservation('given up', { paymentStatus: 'CANCEL' }),
    createReservation('paid back', { paymentStatus: 'CREDIT' }),
    createReservation('an hour old', { created: inMinutes(-60) }),
    createReservation('older', { created: inMinutes(-61) }),
  ]);
  expect(getOrders()).toEqual(['paid', 'refused', 'an hour old']);
});

test('a purchase that nobody finishes does not wait for ever', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const { getOrders } = renderTickets('kari');
  await publish('recent', [createReservation('left alone')]);
  expect(getOrders()).toEqual(['left alone']);
  act(() => void vi.advanceTimersByTime(61 * 60_000));
  expect(getOrders()).toEqual([]);
});

test('nobody sees the tickets of another, and nobody loses their own while it is unclear who they are', async () => {
  const { result, getIds, signIn } = renderTickets('kari');
  const tellOldQuery = findQuery('own').onChange;
  await publish('own', [createTicket()]);
  await act(async () => vi.mocked(followDocument).mock.lastCall![1].onChange({ id: 'kari', debug: true }));
  signIn(undefined);
  expect(getIds()).toEqual(['ticket']);
  signIn('kari');
  expect(getIds()).toEqual(['ticket']);
  signIn('ola');
  expect(getIds()).toEqual([]);
  expect(result.current.customerProfile).toBeUndefined();
  act(() => tellOldQuery({ documents: [{ id: '1', data: { ...createTicket() } }], isFromCache: false }));
  expect(getIds()).toEqual([]);
});

test('there may be tickets until the operator has answered, or refused to', async () => {
  const { result, signIn } = renderTickets();
  expect(result.current.isLoadingFareContracts).toBe(false);
  signIn('kari');
  expect(result.current.isLoadingFareContracts).toBe(true);
  act(() => findQuery('sent').onError!(new Error('Refused')));
  expect(result.current.isLoadingFareContracts).toBe(true);
  act(() => findQuery('own').onError!(new Error('Refused')));
  expect(result.current.isLoadingFareContracts).toBe(false);
});

const toAnswer = (...fareContracts: FareContract[]) => ({
  // As it comes: with times as texts.
  data: JSON.parse(JSON.stringify({ fareContracts })),
});

test('pulling down finds a ticket that has not shown up, and keeps those that are over', async () => {
  const over = createTicket({ id: 'over', created: inMinutes(-90) }, createPeriod(-90, -30));
  const { result, getIds, getOrders } = renderTickets('kari');
  await publish('own', [over]);
  await publish('recent', [createReservation('bought')]);
  // An amount could be read as a year.
  const bought = createTicket({ id: 'bought', orderId: 'bought', totalAmount: '2040' });
  vi.spyOn(client, 'get').mockResolvedValueOnce(
    toAnswer(bought, { ...bought, id: 'broken', travelRights: [] }),
  );
  act(() => result.current.refetchFareContracts());
  await waitFor(() => expect(getIds()).toEqual(['bought', 'over']));
  expect(client.get).toHaveBeenCalledWith('ticket/v4/list?availability=Available', { authWithIdToken: true });
  expect(result.current.findFareContractById('bought')).toEqual(bought);
  expect(getOrders()).toEqual([]);
  await waitFor(() => expect(result.current.isRefreshingFareContracts).toBe(false));
});

test.each(['a newer list', 'another traveller'])(
  'an answer that comes after %s is dropped',
  async (event) => {
    const { result, getIds, signIn } = renderTickets('kari');
    let answer!: (response: unknown) => void;
    vi.spyOn(client, 'get').mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
    act(() => result.current.refetchFareContracts());
    await waitFor(() => expect(result.current.isRefreshingFareContracts).toBe(true));
    if (event === 'another traveller') signIn('ola');
    else await publish('own', [createTicket({ id: 'just paid' })]);
    const before = getIds();
    await act(async () => answer(toAnswer(createTicket({ id: 'old' }))));
    await waitFor(() => expect(result.current.isRefreshingFareContracts).toBe(false));
    expect(getIds()).toEqual(before);
  },
);

const known = createTicket({ id: 'known' });
const refunded = { ...known, state: FareContractState.Refunded };

test.each([
  ['first', [0, 1]],
  ['last', [1, 0]],
])('what was asked for before a refund changes nothing, though its answer comes %s', async (_, order) => {
  const { result } = renderTickets('kari');
  await publish('own', [known]);
  const answers: ((response: unknown) => void)[] = [];
  vi.spyOn(client, 'get').mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  act(() => result.current.refetchFareContracts());
  act(() => result.current.refetchFareContracts());
  await waitFor(() => expect(answers).toHaveLength(2));
  for (const index of order) await act(async () => answers[index]!(toAnswer([known, refunded][index]!)));
  expect(result.current.fareContracts).toMatchObject([{ state: FareContractState.Refunded }]);
});

test.each([
  ['no list', [{ data: {} }], 'known 2'],
  ['a record that may be any ticket', [{ data: { fareContracts: [{}] } }, toAnswer()], 'known 2'],
  ['one among those that are over', [toAnswer(), { data: { fareContracts: [{}] } }], 'known 2'],
  ['a refund', [toAnswer(), toAnswer(refunded)], 'known 4'],
  ['nothing of it anywhere', [toAnswer(), toAnswer()], ''],
])('a ticket that is known, after an answer with %s', async (_, answers, expected) => {
  const { result } = renderTickets('kari');
  await publish('own', [known]);
  const get = vi.spyOn(client, 'get').mockReset();
  for (const answer of answers) get.mockResolvedValueOnce(answer);
  act(() => result.current.refetchFareContracts());
  await waitFor(() => expect(get).toHaveBeenCalledTimes(answers.length));
  await waitFor(() => expect(result.current.isRefreshingFareContracts).toBe(false));
  expect(result.current.fareContracts.map(({ id, state }) => `${id} ${state}`).join()).toBe(expected);
});
