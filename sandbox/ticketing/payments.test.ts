/*
 * Buys tickets through a running sandbox over HTTP and checks what the customer then sees, both in
 * the answers and in the live Firestore collections. Each test opens a shop of its own with a
 * fresh sandbox, so that payments, cards and discounts don't leak from one to another. Reserving
 * always searches first, since a reservation needs the id of an offer. What happens after a delay
 * is polled or waited for.
 */
import { collection, type Firestore, onSnapshot, orderBy, query, where } from 'firebase/firestore';
import { expect, onTestFinished, test, vi } from 'vitest';
import { productIds } from '../data/configuration/productIds';
import { startSandbox } from '../startSandbox';
import { type LoggedIn, logIn } from '../testing/logIn';
import { openFirestore } from '../testing/openFirestore';
import type { Reservation } from './payments';
import { PAYMENT_TYPES } from './records';

const ADULT = { id: 'ADULT', user_type: 'ADULT', count: 1 };
/**
 * Three zones are paid for here: 26 + 18 * 3 = 80 for an adult.
 */
const ZONES = { zones: ['ORV:TariffZone:1', 'ORV:TariffZone:3'] };

async function openShop() {
  const { url, stop } = await startSandbox({});
  onTestFinished(stop);
  const door = (method: string, path: string, content?: unknown) =>
    fetch(`${url}/sandbox/${path}`, { method, body: JSON.stringify(content) });
  // Shortens the wait between payment and ticket from two seconds to a tenth of one.
  await door('PUT', 'ticket-delay', 100);
  const listPayments = async (): Promise<{ orderId: string; status: string }[]> =>
    (await door('GET', 'payments')).json();
  return { url, door, listPayments, anna: await logIn(url, '+4791111111') };
}

/**
 * The request is spread last, so a test can bring travellers of its own instead of the one adult.
 */
const search = async ({ call }: LoggedIn, kind: string, request: object) =>
  call('POST', `ticket/v3/search/${kind}`, { travellers: [ADULT], ...request });

const findSingleTicket = async (buyer: LoggedIn) =>
  (await (await search(buyer, 'zones', { ...ZONES, products: [productIds.single] })).json())[0];

/**
 * Reserves two adult tickets with VIPPS unless the details say otherwise. That payment type uses
 * no stored card, so the payment waits on a page until somebody answers it.
 */
async function reserve(buyer: LoggedIn, details: Partial<Reservation> = {}) {
  const { offer_id } = await findSingleTicket(buyer);
  const answer = await buyer.call('POST', 'ticket/v3/reserve', {
    payment_redirect_url: 'orv://purchase-callback',
    offers: [{ offer_id, count: 2 }],
    payment_type: PAYMENT_TYPES.VIPPS,
    sca_exemption: true,
    customer_account_id: buyer.accountId,
    ...details,
  });
  const reservation = await answer.json();
  const { payment_id, transaction_id } = reservation;
  const path = `ticket/v3/payments/${payment_id}/transactions/${transaction_id}/cancel`;
  // Gives just the status, so that a test can cancel several times and compare.
  const cancel = async () => (await buyer.call('PUT', path, {})).status;
  return { ...reservation, cancel };
}

const press = (page: string, answer: string) => fetch(page, { method: 'POST', body: answer });

/** Follows a collection as the app does: newest first, from an hour ago. */
function follow(firestore: Firestore, { userId }: LoggedIn, name: string) {
  const onChange = vi.fn<(documents: object[]) => void>();
  const documents = collection(firestore, `customers/${userId}/${name}`);
  const recent = query(
    documents,
    where('created', '>', new Date(Date.now() - 3_600_000)),
    orderBy('created', 'desc'),
  );
  // onSnapshot returns the function that ends the subscription, which is what runs when the test
  // has finished.
  onTestFinished(onSnapshot(recent, ({ docs }) => onChange(docs.map((document) => document.data()))));
  // Looks at the latest snapshot only. The arrays must be equally long, so an unexpected extra
  // document fails as well, while fields that aren't named are ignored.
  return (...expected: object[]) =>
    vi.waitFor(() => expect(onChange.mock.lastCall?.[0]).toMatchObject(expected), 10_000);
}

test('a reservation becomes one ticket once it is paid, and can’t be cancelled any more', async () => {
  const { url, anna, listPayments } = await openShop();
  const expectReservations = follow(openFirestore(url), anna, 'reservations');
  const { order_id: orderId, url: page, cancel } = await reserve(anna);
  await expectReservations({ orderId, paymentStatus: 'CREATE', url: page });

  expect(await (await press(page, 'CAPTURE')).text()).toBe('orv://purchase-callback');
  // A paid payment can't be refused afterwards: another answer than the one it ended with is a
  // conflict.
  expect((await press(page, 'REJECT')).status).toBe(409);
  await expectReservations({ orderId, paymentStatus: 'CAPTURE' });
  expect(await cancel()).toBe(409);
  // Two adults at 80 kroner make 160.
  expect(await listPayments()).toMatchObject([{ orderId, status: 'CAPTURE', amount: 160 }]);

  // The ticket is issued by a timer after the payment, so the first readings may still be empty.
  await expect
    .poll(() => anna.read('ticket/v4/list?availability=Available'))
    .toMatchObject({
      fareContracts: [
        { orderId, totalAmount: '160.00', travelRights: [{ tariffZoneRefs: ZONES.zones }, {}] },
      ],
    });
  expect(await anna.read('ticket/v3/recent')).toMatchObject([
    { products: [productIds.single], zones: ZONES.zones, users: { 'ORV:UserProfile:8ee842e3': '2' } },
  ]);
  // The purchase for two counts as one discounted contract, which is step 1: five percent off 80
  // leaves 76.
  const [{ amount_float, original_amount_float }] = (await findSingleTicket(anna)).prices;
  expect([amount_float, original_amount_float]).toEqual([76, 80]);
});

test('a payment that is cancelled or refused costs nothing', async () => {
  const { anna, listPayments } = await openShop();
  const [cancelled, refused] = [await reserve(anna), await reserve(anna)];
  // Cancelling twice succeeds twice, since the payment already has the status that is asked for.
  expect([await cancelled.cancel(), await cancelled.cancel()]).toEqual([204, 204]);
  await press(refused.url, 'REJECT');
  for (const { url } of [cancelled, refused]) expect((await press(url, 'CAPTURE')).ok).toBe(false);
  // The list keeps the order in which the reservations were made, even though their statuses
  // changed later.
  expect((await listPayments()).map(({ status }) => status)).toEqual(['CANCEL', 'REJECT']);
});

test('a gift arrives with both, and its receiver is remembered', async () => {
  const { url, door, anna } = await openShop();
  const liv = await logIn(url, '+4790000003');
  const firestore = openFirestore(url);
  // The buyer and the receiver follow collections of different names, each under their own user
  // id.
  const expectSent = follow(firestore, anna, 'sentFareContracts');
  const expectReceived = follow(firestore, liv, 'fareContracts');
  // Anna pays and Liv owns the ticket. The alias is what makes the sandbox remember her as a
  // recipient.
  const { order_id: orderId } = await reserve(anna, {
    customer_account_id: liv.accountId,
    store_alias: { alias: 'Liv', phone_number: '+4790000003' },
  });
  // Pays by order id through the sandbox's own door, without visiting the payment page.
  await door('PUT', `payments/${orderId}`, 'CAPTURE');
  const gift = { orderId, customerAccountId: liv.accountId, purchasedBy: anna.accountId };
  await expectSent(gift);
  await expectReceived(gift);
  expect(await anna.read('profile/v1/on-behalf-of/accounts')).toEqual([
    { sentToAccountId: liv.accountId, sentToAlias: 'Liv', sentToPhoneNumber: '+4790000003' },
  ]);
});

test('a card is stored at the terminal, and charged at once from then on', async () => {
  const { anna, listPayments } = await openShop();
  const register = async () =>
    (
      await anna.call('POST', 'ticket/v3/recurring-payments', {
        paymentRedirectUrl: 'orv://payment-method-callback',
      })
    ).json();
  const { recurring_payment_id: id, terminal_url } = await register();
  // The card is registered by now, but stays out of the list until the terminal has been answered.
  expect(await anna.read('ticket/v3/recurring-payments')).toEqual([]);
  // The terminal answers with the address that leads back to the app, with the outcome in its
  // query.
  const address = new URL(await (await press(terminal_url, 'MASTERCARD')).text());
  expect(Object.fromEntries(address.searchParams)).toEqual({
    response_code: 'OK',
    recurring_payment_id: String(id),
  });
  expect(await anna.read('ticket/v3/recurring-payments')).toMatchObject([
    { id, payment_type: PAYMENT_TYPES.MASTERCARD },
  ]);

  // 160 kroner is within the limit of 500 and the exemption is set by default, so no page is
  // needed and the payment is captured right away.
  const reservation = await reserve(anna, {
    payment_type: PAYMENT_TYPES.MASTERCARD,
    recurring_payment_id: id,
  });
  expect(reservation).not.toHaveProperty('url');
  expect(await listPayments()).toMatchObject([{ status: 'CAPTURE' }]);
  await anna.call('DELETE', `ticket/v3/recurring-payments/${id}`);
  expect(await anna.read('ticket/v3/recurring-payments')).toEqual([]);
});

// In the first case the reservation has been made although the answer is a 502, so one payment is
// there at once. In the second it isn't there yet, and shows up only after the faults have been
// taken away.
test.each([
  ['is lost', { isDone: true }, 1],
  ['was given up before it arrived', { doneAfter: 600_000 }, 0],
])('a reservation whose answer %s still stands', async (_, fault, count) => {
  const { door, anna, listPayments } = await openShop();
  const path = '/operator-api/ticket/v3/reserve';
  await door('PUT', 'faults', [{ path, times: 1, status: 502, body: {}, ...fault }]);
  // The fault answers with an empty body, so the buyer never learns the order id.
  expect(await reserve(anna)).not.toHaveProperty('order_id');
  expect(await listPayments()).toHaveLength(count);
  await door('PUT', 'faults', []);
  await expect.poll(listPayments).toMatchObject([{ status: 'CREATE' }]);
});

const [storhamn, fagernes, tverrvik] = ['74007', '40114', '74006'].map((number) => `NSR:StopPlace:${number}`);

// At noon the night has already ended, so the price list has no end for the ticket. The crossing
// is refused because nobody pays for it. Both must give the exact text by which the app knows this
// answer.
test.each([
  ['authority', 'a night ticket by day', { products: [productIds.night] }],
  ['stop-places', 'a free crossing', { products: [productIds.boat], from: fagernes, to: tverrvik }],
])('%s: %s is not for sale', async (kind, _, request) => {
  const { door, anna } = await openShop();
  await door('PUT', 'clock', 'Monday 12:00');
  const answer = await search(anna, kind, request);
  expect([answer.status, await answer.text()]).toEqual([400, 'NotAvailable']);
});

test('each traveller has a price of their own, by zones or by sea miles', async () => {
  const { anna } = await openShop();
  const travellers = [ADULT, { id: 'CHILD', user_type: 'CHILD', count: 3 }];
  const readPrices = async (kind: string, request: object) => {
    const offers = await (await search(anna, kind, { travellers, ...request })).json();
    return offers.map((offer: { prices: { amount_float: number }[] }) => offer.prices[0]!.amount_float);
  };
  const products = [productIds.single];
  // One zone costs 26 + 18 = 44, and a child pays half. The count of three children doesn't
  // multiply the price, which is for one traveller.
  expect(await readPrices('zones', { products, zones: ['ORV:TariffZone:1'] })).toEqual([44, 22]);
  expect(await readPrices('zones', { products, ...ZONES })).toEqual([80, 40]);
  const [adult, child] = await readPrices('stop-places', {
    products: [productIds.boat],
    from: storhamn,
    to: fagernes,
  });
  // A boat ticket costs 50 kroner before the first kilometre is added.
  expect(adult).toBeGreaterThan(50);
  expect(child).toBe(Math.round(adult / 2));
});
