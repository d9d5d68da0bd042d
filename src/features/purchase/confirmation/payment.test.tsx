import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { AxiosError, type AxiosResponse } from 'axios';
import { type PropsWithChildren, useEffect, useSyncExternalStore } from 'react';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { setOperatorTime } from '@/core/api/operatorTime';
import { navigationRef } from '@/core/navigation/openRoute';
import { PaymentType } from '@/core/payment/PaymentType';
import { followOperator } from '@/core/time/serverTime';
import { ONE_MINUTE_MS } from '@/core/utils/timeConstants';
import { type SavedPaymentMethod, SavedPaymentMethodType } from '@/domain/payment/types';
import { TicketingContext, useTicketingContext } from '@/domain/ticketing/TicketingContext';
import type { Reservation } from '@/domain/ticketing/types';
import { readDocumentsFromServer } from '@/platform/firebase/documents';
import { noteSignIn } from '@/platform/firebase/signInUnderWay';
import { openInAppBrowser } from '@/platform/inAppBrowser';
import { emitLink } from '@/platform/linkBus';
import { openAppUrl } from '@/platform/openUrl';
import { sayFarewell } from '@/platform/userChange';
import { showApp } from '@/testing/leaveAndReturn';
import { operator, renderRoutes } from '@/testing/renderRoutes';
import {
  type BottomSheetState,
  useBottomSheetContext,
} from '@/ui/components/bottom-sheet/BottomSheetContext';
import { adult, createProduct, createProductType, zoneA } from '../testProducts';
import { storeOrders } from './orderUnderWay';
import { lookAfterOrders } from './reserveInTurn';
import { Root_PurchaseConfirmationScreen } from './Root_PurchaseConfirmationScreen';
import { useLookAfterOrders } from './useLookAfterOrders';

vi.mock('@/platform/firebase/documents');
vi.mock('@/platform/inAppBrowser');
vi.mock('@/platform/openUrl');

const vipps: SavedPaymentMethod = {
  savedType: SavedPaymentMethodType.Normal,
  paymentType: PaymentType.Vipps,
};
const card = {
  id: 7,
  payment_type: PaymentType.Visa,
  masked_pan: '1234',
  expires_at: '2099-01-01T00:00:00Z',
};
const storedCard: SavedPaymentMethod = {
  savedType: SavedPaymentMethodType.Recurring,
  paymentType: PaymentType.Visa,
  recurringCard: card,
};

const fail = (status?: number) =>
  Promise.reject(
    new AxiosError('No', '', undefined, null, status ? ({ status } as AxiosResponse) : undefined),
  );

/** The ticket service. The app hears of an order when it asks, or when `tell` is called. */
let orders: Reservation[];
let answerReservation: (order: Reservation) => unknown;
let answerCancel: () => unknown;
let price: number;
let cards: object[];
/** Whether a stored card may be charged for the last order without a page. */
let isExempt: boolean;
let heardOrders: Reservation[];
let ticketOrderIds: ReadonlySet<unknown>;
const listeners = new Set<() => void>();
const tell = () =>
  act(async () => {
    heardOrders = [...orders];
    listeners.forEach((listener) => listener());
  });

const accept = ({ orderId, paymentId, transactionId, url }: Reservation) => ({
  order_id: orderId,
  payment_id: paymentId,
  transaction_id: transactionId,
  url,
});

function reserve(request: { recurring_payment_id?: number; sca_exemption: boolean }) {
  isExempt = request.sca_exemption;
  const hasPage = !request.recurring_payment_id || !isExempt;
  const number = orders.length + 1;
  const order: Reservation = {
    created: new Date(),
    orderId: `order ${number}`,
    paymentId: number,
    transactionId: number,
    paymentType: PaymentType.Vipps,
    paymentStatus: hasPage ? 'CREATE' : 'CAPTURE',
    customerAccountId: 'ORV:CustomerAccount:kari',
    url: hasPage ? `https://pay.example/${number}` : undefined,
  };
  orders.push(order);
  return answerReservation(order);
}

async function cancel(request: string) {
  await answerCancel();
  const order = orders.find(({ transactionId }) => request.includes(`transactions/${transactionId}/`))!;
  order.paymentStatus = 'CANCEL';
}

const countCalls = (path: string) => operator.mock.calls.filter(([request]) => request.endsWith(path)).length;

beforeEach(() => {
  localStorage.clear();
  vi.clearAllMocks();
  orders = [];
  heardOrders = [];
  ticketOrderIds = new Set();
  answerReservation = accept;
  answerCancel = () => undefined;
  price = 40;
  cards = [card];
  vi.mocked(openAppUrl).mockResolvedValue();
  vi.mocked(openInAppBrowser).mockResolvedValue(undefined);
  vi.mocked(readDocumentsFromServer).mockImplementation(async () =>
    orders.map((order) => ({ id: order.orderId, data: { ...order } })),
  );
  operator.mockImplementation(async (request, body) => {
    if (request.includes('/search/')) {
      return [
        {
          offer_id: 'offer',
          fare_product: 'single',
          traveller_id: 'ADULT',
          prices: [{ currency: 'NOK', amount_float: price }],
        },
      ];
    }
    if (request.endsWith('/recurring-payments')) return cards;
    if (request.endsWith('/reserve')) return reserve(body as Parameters<typeof reserve>[0]);
    if (request.endsWith('/cancel')) return cancel(request);
    return new Promise(() => {});
  });
});

const params = {
  mode: 'Ticket',
  selection: {
    fareProductTypeConfig: createProductType('single'),
    preassignedFareProduct: createProduct('single'),
    zones: { from: zoneA, to: zoneA },
    userProfilesWithCount: [{ ...adult, count: 2 }],
  },
};

function Hearing({ children }: PropsWithChildren) {
  const tickets = useTicketingContext();
  const reservations = useSyncExternalStore(
    (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    () => heardOrders,
  );
  return <TicketingContext value={{ ...tickets, reservations, ticketOrderIds }}>{children}</TicketingContext>;
}

let sheet: BottomSheetState;

function LookAfterOrders() {
  useLookAfterOrders();
  const openSheet = useBottomSheetContext();
  useEffect(() => void (sheet = openSheet));
  return null;
}

const Tabs = () => (
  <Hearing>
    <LookAfterOrders />
  </Hearing>
);

const Confirmation = (props: Parameters<typeof Root_PurchaseConfirmationScreen>[0]) => (
  <Hearing>
    <Root_PurchaseConfirmationScreen {...props} />
  </Hearing>
);

const startApp = (...openRoutes: { name: string; params: object }[]) =>
  renderRoutes(
    {
      Root_TabNavigatorStack: Tabs,
      Root_PurchaseConfirmationScreen: Confirmation,
      Root_FareContractDetailsScreen: () => null,
      Root_ParkingPhotoScreen: () => null,
    },
    [{ name: 'Root_TabNavigatorStack' }, ...openRoutes],
    {
      auth: { authenticationType: 'phone', userId: 'kari', abtCustomerId: 'ORV:CustomerAccount:kari' },
      configuration: { paymentTypes: [PaymentType.Vipps, PaymentType.Visa] },
    },
  );

async function openConfirmation(remembered?: SavedPaymentMethod, recipient?: object) {
  localStorage.setItem('@ORV_saved_payment_methods', JSON.stringify({ kari: remembered }));
  await startApp({ name: 'Root_PurchaseConfirmationScreen', params: { ...params, recipient } });
}

const press = async (name: string | RegExp) => fireEvent.click(await screen.findByRole('button', { name }));
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

function areTicketsOpen() {
  const [tabs, ...above] = navigationRef.getRootState()?.routes ?? [];
  return above.length === 0 && JSON.stringify(tabs?.params ?? {}).includes('AvailableFareContracts');
}

async function pay() {
  await press(/^Betal med/);
  await settle();
}

const loseAnswer = () => fail();
const turnDown = (status?: number) => {
  orders.pop();
  return fail(status);
};
const neverArrives = () => turnDown();
const refuseAsPaid = () => {
  orders[0]!.paymentStatus = 'CAPTURE';
  return fail(409);
};

test.each([
  // What becomes of the first order, and what the second press leads to.
  { first: 'can still be paid', status: 'CREATE', cancels: 1, reserves: 2 },
  {
    first: 'was paid twenty minutes ago',
    status: 'CAPTURE',
    minutes: 20,
    cancels: 0,
    reserves: 1,
    ticket: true,
  },
  { first: 'was refused', status: 'REJECT', cancels: 0, reserves: 2 },
  { first: 'was given up', status: 'CANCEL', cancels: 0, reserves: 2 },
  { first: 'is in a state that the app does not know', status: 'HOLD', cancels: 1, reserves: 2 },
  { first: 'has been paid', status: 'CAPTURE', cancels: 0, reserves: 1, ticket: true },
  {
    first: 'is being paid',
    status: 'CREATE',
    onCancel: refuseAsPaid,
    cancels: 1,
    reserves: 1,
    ticket: true,
  },
  {
    first: 'can be neither paid nor cancelled',
    status: 'CREATE',
    onCancel: () => fail(409),
    seconds: 5,
    cancels: 1,
    reserves: 2,
    isAgreed: true,
  },
  { first: 'may be open', status: 'CREATE', onCancel: () => fail(502), cancels: 1, reserves: 1, error: true },
  {
    first: 'has long been open, though nobody can cancel it',
    status: 'CREATE',
    minutes: 6,
    onCancel: () => fail(502),
    cancels: 1,
    reserves: 2,
    isAgreed: true,
  },
  {
    first: 'has long been out of reach',
    status: undefined,
    minutes: 6,
    cancels: 0,
    reserves: 2,
    isAgreed: true,
  },
  {
    first: 'has been paid, with gaps in its record',
    status: 'CAPTURE',
    gaps: { paymentId: undefined, paymentType: undefined },
    cancels: 0,
    reserves: 1,
    ticket: true,
  },
  {
    first: 'is open, with no number to cancel it by',
    status: 'CREATE',
    gaps: { paymentId: undefined },
    cancels: 0,
    reserves: 1,
    error: true,
  },
  { first: 'is out of reach', status: undefined, cancels: 0, reserves: 1, error: true },
  { first: 'was not answered', onReserve: loseAnswer, status: 'CREATE', cancels: 1, reserves: 2 },
  { first: 'was refused unanswered', onReserve: loseAnswer, status: 'REJECT', cancels: 0, reserves: 2 },
  {
    first: 'was paid unanswered',
    onReserve: loseAnswer,
    status: 'CAPTURE',
    cancels: 0,
    reserves: 1,
    ticket: true,
  },
  {
    first: 'was paid unanswered, with no account in its record',
    onReserve: loseAnswer,
    status: 'CAPTURE',
    gaps: { customerAccountId: undefined },
    cancels: 0,
    reserves: 1,
    ticket: true,
  },
  {
    first: 'has not arrived yet',
    onReserve: neverArrives,
    status: 'CREATE',
    cancels: 0,
    reserves: 2,
    isAgreed: true,
  },
  {
    first: 'was turned down',
    onReserve: () => turnDown(400),
    status: 'CREATE',
    cancels: 0,
    reserves: 2,
  },
  {
    first: 'was one of too many',
    onReserve: () => turnDown(429),
    status: 'CREATE',
    cancels: 0,
    reserves: 2,
  },
  {
    first: 'was answered with nothing',
    onReserve: () => null,
    status: 'CREATE',
    cancels: 1,
    reserves: 2,
  },
  {
    first: 'was answered with something else',
    onReserve: () => ({}),
    status: 'CAPTURE',
    cancels: 0,
    reserves: 1,
    ticket: true,
  },
])(
  '"Pay" is pressed again after an order that $first',
  async ({ first, status, gaps, minutes = 0, seconds = 0, onReserve, onCancel, ...expected }) => {
    if (minutes) vi.setSystemTime(Date.now());
    onTestFinished(() => void vi.useRealTimers());
    await openConfirmation(vipps);
    answerReservation = onReserve ?? accept;
    await pay();
    expect(!!screen.queryByText(/sette i gang betalingen/)).toBe(!!onReserve);

    if (minutes) vi.setSystemTime(Date.now() + minutes * 60_000);
    answerReservation = accept;
    answerCancel = onCancel ?? answerCancel;
    orders.forEach((order) => Object.assign(order, { paymentStatus: status }, gaps));
    if (!status) vi.mocked(readDocumentsFromServer).mockRejectedValue(new Error('No network'));
    if (seconds) vi.useFakeTimers({ shouldAdvanceTime: true });
    await pay();
    if (seconds) await act(() => vi.advanceTimersByTimeAsync(seconds * 1000));
    expect({
      cancels: countCalls('/cancel'),
      reserves: countCalls('/reserve'),
      ticket: areTicketsOpen(),
      error: !!screen.queryByText(/sette i gang betalingen/),
      // Nothing is charged before the traveller has seen a page.
      isAgreed: !isExempt,
    }).toEqual({ ticket: false, error: false, isAgreed: false, ...expected });
  },
);

/** The first order is still on its way to the service. */
async function payAgainBeforeFirstArrives() {
  await openConfirmation(vipps);
  answerReservation = neverArrives;
  await pay();
  answerReservation = accept;
  await pay();
  const second = orders[0]!;
  return { second, first: { ...second, orderId: 'late', paymentId: 9, transactionId: 9 } };
}

test.each([
  { becomes: 'CAPTURE', first: 'CAPTURE', second: 'CANCEL', ticket: true },
  { becomes: 'CREATE', first: 'CANCEL', second: 'CREATE', ticket: false },
])(
  'a first order that turns up late as $becomes, beside a second one, is not paid twice',
  async ({ becomes, ticket, ...expected }) => {
    const { first, second } = await payAgainBeforeFirstArrives();
    orders.push(Object.assign(first, { paymentStatus: becomes }));
    await tell();
    await waitFor(() =>
      expect({ first: first.paymentStatus, second: second.paymentStatus }).toEqual(expected),
    );
    await waitFor(() => expect(areTicketsOpen()).toBe(ticket));
  },
);

test.each([
  // The first look finds it paid, but can't cancel the second.
  { fails: 'the end of the second', looks: [['CAPTURE', 'cancel']] },
  {
    fails: 'the end of the first, before it was paid, and then the next look',
    looks: [
      ['CREATE', 'cancel'],
      ['CAPTURE', 'read'],
    ],
  },
])('a second order is cancelled once the first is a ticket, though $fails went wrong', async ({ looks }) => {
  const { first, second } = await payAgainBeforeFirstArrives();
  orders.push(first);
  for (const [paymentStatus, failing] of looks) {
    first.paymentStatus = paymentStatus;
    answerCancel = () => fail(502);
    if (failing === 'read') vi.mocked(readDocumentsFromServer).mockRejectedValueOnce(new Error('No network'));
    await tell();
    await settle();
  }
  expect(areTicketsOpen()).toBe(true);
  expect(second.paymentStatus).toBe('CREATE');
  answerCancel = () => undefined;
  await lookAfterOrders('kari', new Set([first.orderId]));
  expect(second.paymentStatus).toBe('CANCEL');
});

test('an order that turns up while nobody can tell what it is gets cancelled soon after', async () => {
  onTestFinished(() => void vi.useRealTimers());
  const { first } = await payAgainBeforeFirstArrives();
  orders.push(first);
  vi.mocked(readDocumentsFromServer).mockRejectedValueOnce(new Error('No network'));
  vi.useFakeTimers({ shouldAdvanceTime: true });
  await tell();
  await act(() => vi.advanceTimersByTimeAsync(5000));
  expect(first.paymentStatus).toBe('CREATE');
  await act(() => vi.advanceTimersByTimeAsync(6000));
  expect(first.paymentStatus).toBe('CANCEL');
});

test('a card that was charged without an answer is known by its time, though the phone’s clock is fast', async () => {
  const now = Date.now();
  setOperatorTime(new Date(now - 10 * ONE_MINUTE_MS).toUTCString(), now);
  followOperator(false);
  onTestFinished(() => {
    setOperatorTime(new Date().toUTCString(), Date.now());
    followOperator(true);
  });
  await openConfirmation(storedCard);
  answerReservation = (order) => {
    order.created = new Date(now - 10 * ONE_MINUTE_MS);
    return fail();
  };
  await pay();
  await pay();
  expect(countCalls('/reserve')).toBe(1);
  expect(areTicketsOpen()).toBe(true);
});

const refuse = (order: Reservation) => {
  order.paymentStatus = 'REJECT';
  return accept(order);
};

test.each([
  { orders: 'one that was given up, and one that has not arrived', answers: [accept, neverArrives] },
  { orders: 'one that was refused, and one that has not arrived', answers: [refuse, neverArrives] },
  { orders: 'one that has not arrived, and one without an answer', answers: [neverArrives, loseAnswer] },
])('of $orders none is taken for the other: a card is not charged unasked', async ({ answers }) => {
  await openConfirmation(vipps);
  for (const answer of [...answers, accept]) {
    answerReservation = answer;
    await pay();
  }
  expect(isExempt).toBe(false);
});

const openOtherMethod = async () => {
  await press('Endre betalingsmåte');
  fireEvent.click(await screen.findByTestId('VisaButton'));
  await press('Bekreft valg');
};
const goBack = () => press('Tilbake');

test.each([
  { name: 'back, with nothing reserved', leave: goBack, isReserved: false, cancels: 0 },
  { name: 'back, with an open order', leave: goBack, isReserved: true, cancels: 1 },
  { name: 'another way to pay', leave: openOtherMethod, isReserved: true, cancels: 1 },
  { name: 'another user', leave: sayFarewell, isReserved: true, cancels: 1 },
])('$name', async ({ leave, isReserved, cancels }) => {
  await openConfirmation(vipps);
  if (isReserved) await pay();
  await leave();
  await settle();
  expect(countCalls('/cancel')).toBe(cancels);
});

test('an order that is left before it is answered gets cancelled, and its page never opens', async () => {
  await openConfirmation(vipps);
  let answer: () => void = () => {};
  answerReservation = (order) => new Promise((resolve) => (answer = () => resolve(accept(order))));
  await pay();
  await goBack();
  await settle();
  expect(countCalls('/cancel')).toBe(0);
  answer();
  await settle();
  expect(countCalls('/cancel')).toBe(1);
  expect(openAppUrl).not.toHaveBeenCalled();
});

test.each([
  { way: 'the app’s way', leave: goBack },
  { way: 'the phone’s way', leave: async () => act(() => navigationRef.goBack()) },
])('whoever goes back $way while an earlier order is looked up reserves no other', async ({ leave }) => {
  await openConfirmation(vipps);
  await pay();
  let answer: () => void = () => {};
  const lookUp = vi.mocked(readDocumentsFromServer).getMockImplementation()!;
  vi.mocked(readDocumentsFromServer).mockImplementationOnce(async (...request) => {
    await new Promise<void>((resolve) => (answer = resolve));
    return lookUp(...request);
  });
  await pay();
  await leave();
  answer();
  await settle();
  expect(orders.map(({ paymentStatus }) => paymentStatus)).toEqual(['CANCEL']);
});

test.each([
  { name: 'before its answer', answer: accept },
  { name: 'after the answer was lost', answer: loseAnswer },
])('whoever leaves a card that has been charged, $name, sees the ticket', async ({ answer }) => {
  await openConfirmation(storedCard);
  let goOn: () => void = () => {};
  answerReservation = (order) => new Promise((resolve) => (goOn = () => resolve(answer(order))));
  await pay();
  if (answer === accept) await goBack();
  goOn();
  if (answer === loseAnswer) {
    await screen.findByText(/sette i gang betalingen/);
    await goBack();
  }
  await tell();
  await waitFor(() => expect(areTicketsOpen()).toBe(true));
  expect(countCalls('/cancel')).toBe(0);
});

test.each([
  { service: 'refuses to cancel', onCancel: () => fail(409), seconds: 5 },
  { service: 'fails to cancel', onCancel: () => fail(500) },
  { service: 'is out of reach' },
])(
  'whoever goes back while the bank is at work sees the ticket, though the service $service',
  async ({ onCancel, seconds = 0 }) => {
    onTestFinished(() => void vi.useRealTimers());
    await openConfirmation(vipps);
    await pay();
    if (onCancel) answerCancel = onCancel;
    else vi.mocked(readDocumentsFromServer).mockRejectedValue(new Error('No network'));
    vi.useFakeTimers({ shouldAdvanceTime: true });
    await goBack();
    await act(() => vi.advanceTimersByTimeAsync(seconds * 1000));
    await settle();
    expect(areTicketsOpen()).toBe(false);
    orders[0]!.paymentStatus = 'CAPTURE';
    await tell();
    await waitFor(() => expect(areTicketsOpen()).toBe(true));
  },
);

/** Goes back from an order that the service can't cancel for now. */
async function leaveOpenOrder() {
  onTestFinished(() => void vi.useRealTimers());
  await openConfirmation(vipps);
  await pay();
  answerCancel = () => fail(502);
  vi.useFakeTimers({ shouldAdvanceTime: true });
  await goBack();
  await settle();
}

test('an order that can’t be cancelled when its traveller goes back is cancelled soon after', async () => {
  await leaveOpenOrder();
  expect(orders[0]!.paymentStatus).toBe('CREATE');
  answerCancel = () => undefined;
  await act(() => vi.advanceTimersByTimeAsync(11_000));
  expect(orders[0]!.paymentStatus).toBe('CANCEL');
});

test('an order that nobody can cancel is tried again more and more rarely, and for an hour at most', async () => {
  await leaveOpenOrder();
  const passHour = () => act(() => vi.advanceTimersByTimeAsync(61 * ONE_MINUTE_MS));
  await passHour();
  const cancels = countCalls('/cancel');
  expect(cancels).toBeGreaterThan(10);
  expect(cancels).toBeLessThan(25);
  await passHour();
  expect(countCalls('/cancel')).toBe(cancels);
});

test.each([
  {
    name: 'shows a ticket to an inspector',
    begin: () => navigationRef.navigate('Root_FareContractDetailsScreen', { fareContractId: '1' }),
    end: () => navigationRef.goBack(),
  },
  {
    name: 'photographs a parked scooter',
    begin: () => navigationRef.navigate('Root_ParkingPhotoScreen', { bookingId: '1' }),
    end: () => navigationRef.goBack(),
  },
  { name: 'has the sheet of a ride open', begin: () => sheet.open(() => null), end: () => sheet.close() },
  { name: 'looks at another window', begin: () => showApp(false), end: () => showApp(true) },
])('whoever $name is led to a ticket that was charged late only afterwards', async ({ begin, end }) => {
  await leaveOpenOrder();
  await act(async () => begin());
  orders[0]!.paymentStatus = 'CAPTURE';
  await tell();
  await settle();
  expect(areTicketsOpen()).toBe(false);
  await act(async () => end());
  await waitFor(() => expect(areTicketsOpen()).toBe(true));
});

test('whoever comes back from the photo to a ride that goes on is not led away from it', async () => {
  await leaveOpenOrder();
  await act(async () => navigationRef.navigate('Root_ParkingPhotoScreen', { bookingId: '1' }));
  orders[0]!.paymentStatus = 'CAPTURE';
  await tell();
  await settle();
  await act(async () => navigationRef.goBack());
  // As the map does once it is in front.
  await act(async () => sheet.open(() => null));
  await act(() => vi.advanceTimersByTimeAsync(5000));
  expect(areTicketsOpen()).toBe(false);
  await act(async () => sheet.close());
  await waitFor(() => expect(areTicketsOpen()).toBe(true));
});

test.each([
  {
    charge: 'while the app starts anew',
    async getCharged() {
      await pay();
      cleanup();
      await startApp();
    },
  },
  {
    charge: 'after two failures',
    async getCharged() {
      answerReservation = neverArrives;
      await pay();
      await pay();
      answerReservation = accept;
      reserve({ recurring_payment_id: card.id, sca_exemption: true });
    },
  },
])('a card that is charged $charge shows its ticket once, and pays the next', async ({ getCharged }) => {
  await openConfirmation(storedCard);
  await getCharged();
  await tell();
  await waitFor(() => expect(areTicketsOpen()).toBe(true));
  ticketOrderIds = new Set(['order 1']);
  await tell();
  cleanup();
  await openConfirmation(storedCard);
  await settle();
  expect(areTicketsOpen()).toBe(false);
  await pay();
  expect(orders).toHaveLength(2);
});

test('a card that was charged after the traveller had gone is not charged again unasked', async () => {
  await openConfirmation(storedCard);
  await pay();
  cleanup();
  await tell();
  await openConfirmation(storedCard);
  await waitFor(() => expect(areTicketsOpen()).toBe(true));
  cleanup();
  await openConfirmation(storedCard);
  await pay();
  expect(countCalls('/reserve')).toBe(2);
});

test('whoever logs out and in again after a seeming failure is not charged twice', async () => {
  await openConfirmation(storedCard);
  answerReservation = loseAnswer;
  await pay();
  await act(sayFarewell);
  cleanup();
  answerReservation = accept;
  await openConfirmation(storedCard);
  await pay();
  expect(countCalls('/reserve')).toBe(1);
  expect(areTicketsOpen()).toBe(true);
});

test('a stored card that is charged without a page keeps "Pay" busy until its order shows', async () => {
  await openConfirmation(storedCard);
  await pay();
  await press(/^Betal med Visa/);
  await press('Endre betalingsmåte');
  await settle();
  expect(countCalls('/reserve')).toBe(1);
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(areTicketsOpen()).toBe(false);
  await tell();
  await waitFor(() => expect(areTicketsOpen()).toBe(true));
  const remembered = JSON.parse(localStorage.getItem('@ORV_saved_payment_methods')!);
  expect(remembered.kari).toEqual(storedCard);
});

test('offers that the operator no longer sells are searched for anew', async () => {
  await openConfirmation(vipps);
  answerReservation = () => fail(400);
  await pay();
  expect(operator.mock.calls.filter(([request]) => request.includes('/search/'))).toHaveLength(2);
});

test('a card that the bank has taken away gives way to the choice of another', async () => {
  await openConfirmation(storedCard);
  cards = [];
  answerReservation = () => turnDown(400);
  await pay();
  await screen.findByRole('button', { name: 'Velg betalingsmåte' });
});

test('an offer older than half an hour is searched for anew, and paid only when the traveller has seen it', async () => {
  onTestFinished(() => void vi.useRealTimers());
  await openConfirmation(vipps);
  await screen.findByRole('button', { name: /^Betal med/ });
  vi.setSystemTime(Date.now() + 31 * 60_000);
  await pay();
  expect(countCalls('/reserve')).toBe(0);
  await pay();
  expect(countCalls('/reserve')).toBe(1);
});

test('a price that has just changed is not paid by a second, hasty press', async () => {
  onTestFinished(() => void vi.useRealTimers());
  await openConfirmation(vipps);
  await screen.findByRole('button', { name: /^Betal med/ });
  price = 50;
  vi.useFakeTimers({ shouldAdvanceTime: true, now: Date.now() + 31 * 60_000 });
  await pay();
  await act(() => vi.advanceTimersByTimeAsync(700));
  await pay();
  expect(screen.getByTestId('totalPrice').textContent).toBe('100 kr');
  expect(countCalls('/reserve')).toBe(0);
  await act(() => vi.advanceTimersByTimeAsync(2000));
  await pay();
  expect(countCalls('/reserve')).toBe(1);
});

test('only the return of its own payment ends a purchase', async () => {
  await openConfirmation(vipps);
  await screen.findByRole('button', { name: /^Betal med/ });
  act(() => emitLink('orv://purchase-callback'));
  expect(areTicketsOpen()).toBe(false);
  await pay();
  expect(openAppUrl).toHaveBeenCalledExactlyOnceWith('https://pay.example/1');
  act(() => emitLink('orv://purchase-callback'));
  expect(areTicketsOpen()).toBe(true);
});

test('a ticket that comes while the traveller looks for another way to pay ends the purchase', async () => {
  await openConfirmation(vipps);
  await pay();
  await press('Endre betalingsmåte');
  orders[0]!.paymentStatus = 'CAPTURE';
  await tell();
  expect(areTicketsOpen()).toBe(true);
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(countCalls('/cancel')).toBe(0);
});

test.each([
  ['paid', () => tell()],
  ['a ticket, which the app may not be able to read', () => (ticketOrderIds = new Set(['order 1']))],
])('an order from before that is %s has nothing to do with this purchase', async (_, hear) => {
  await openConfirmation(vipps);
  await pay();
  cleanup();
  orders[0]!.paymentStatus = 'CAPTURE';
  await hear();
  await openConfirmation(vipps);
  await pay();
  expect(areTicketsOpen()).toBe(false);
  expect(countCalls('/reserve')).toBe(2);
});

test('an order that stands alone on the phone, without a list, counts too', async () => {
  reserve({ sca_exemption: true });
  const order = {
    begunAt: Date.now(),
    paymentMethod: vipps,
    earlierOrderIds: [],
    reservation: accept(orders[0]!),
  };
  localStorage.setItem('@ORV_order_under_way_kari', JSON.stringify(order));
  await openConfirmation(vipps);
  await pay();
  expect(orders.map(({ paymentStatus }) => paymentStatus)).toEqual(['CANCEL', 'CREATE']);
});

/** Returns what answers at last. */
function holdCardsBack() {
  let answer: (cards: object[]) => void = () => {};
  const usual = operator.getMockImplementation()!;
  operator.mockImplementation((request, body) =>
    request.endsWith('/recurring-payments')
      ? new Promise((resolve) => (answer = resolve))
      : usual(request, body),
  );
  return () => answer([card]);
}

test('cards that come late are offered to whoever is choosing already', async () => {
  const answer = holdCardsBack();
  await openConfirmation();
  await press('Velg betalingsmåte');
  await screen.findByRole('dialog', { name: 'Velg betalingsmåte' });
  answer();
  await screen.findByText('Lagrede kort');
});

test('a list of cards that comes late puts no "Pay" where "Choose" has been', async () => {
  const answer = holdCardsBack();
  await openConfirmation(storedCard);
  await screen.findByRole('button', { name: 'Velg betalingsmåte' });
  answer();
  await settle();
  expect(screen.getByRole('button', { name: 'Velg betalingsmåte' })).toBeTruthy();
});

test.each([
  { answer: 'nobody', reserves: 1 },
  { answer: 'somebody else', newUser: 'ola', reserves: 0 },
  { answer: 'nobody, after the traveller has left', leaves: true, reserves: 0 },
])('"Pay" waits for a late login, which brings $answer', async ({ newUser, leaves, reserves }) => {
  let answerLogin = () => {};
  noteSignIn(
    new Promise((resolve, reject) => {
      answerLogin = () => (newUser ? resolve({ user: { uid: newUser } }) : reject(new Error('No')));
    }),
  );
  await openConfirmation(vipps);
  await pay();
  expect(countCalls('/reserve')).toBe(0);
  if (leaves) await goBack();
  answerLogin();
  await settle();
  expect(countCalls('/reserve')).toBe(reserves);
});

test.each([
  { order: 'whose ticket has been shown', isShown: true, ticketOf: 'order', isKept: false },
  { order: 'whose ticket nobody was led to', isShown: false, ticketOf: 'order', isKept: true },
  { order: 'without a ticket', isShown: true, ticketOf: 'another', isKept: true },
  { order: 'of the day before', isShown: false, ticketOf: 'another', daysAgo: 1.1, isKept: false },
])('the phone keeps an order $order: $isKept', async ({ isShown, ticketOf, daysAgo = 0, isKept }) => {
  await storeOrders('kari', [
    {
      begunAt: Date.now() - daysAgo * 86_400_000,
      paymentMethod: storedCard,
      earlierOrderIds: [],
      reservation: { order_id: 'order', payment_id: 1, transaction_id: 1 },
      isShown,
    },
  ]);
  await lookAfterOrders('kari', new Set([ticketOf]));
  expect(localStorage.getItem('@ORV_order_under_way_kari') !== null).toBe(isKept);
  // That happens at each change of the tickets.
  expect(readDocumentsFromServer).not.toHaveBeenCalled();
});

test('a gift for two is reserved for whoever gets it', async () => {
  await openConfirmation(vipps, { accountId: 'ORV:CustomerAccount:eva', phoneNumber: '+4790000004' });
  await pay();
  const [, body] = operator.mock.calls.find(([request]) => request.endsWith('/reserve'))!;
  expect(body).toMatchObject({
    offers: [{ count: 2, offer_id: 'offer' }],
    customer_account_id: 'ORV:CustomerAccount:eva',
  });
});
