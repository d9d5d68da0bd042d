/*
 * Tests tickets mostly over HTTP: a test starts its own sandbox, logs people in, has the control
 * door give a ticket of some kind, and checks the answers and lists that follow. The last test
 * needs no server: it compares the sandbox's own judgement of which tickets are available with the
 * app's.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { getAvailabilityStatus } from '../../src/domain/ticketing/getAvailabilityStatus';
import { FareContractType } from '../../src/domain/ticketing/schemas';
import { DocumentStore } from '../firebase/firestore/documentStore';
import { startSandbox } from '../startSandbox';
import { logIn } from '../testing/logIn';
import { ContractState, type FareContract } from './records';
import { createTicketOfKind, type TicketKind, ticketKinds } from './ticketKinds';
import { Tickets } from './tickets';

// Vitest moves this above the imports, so app code that is imported here gets this silent
// notifyBugsnag.
vi.mock('@/core/error-reporting/errorReporting', () => ({ notifyBugsnag: vi.fn() }));

const EVA = '+4790000004';
const ANNA = '+4791111111';

/**
 * The sandbox stops when the test finishes, whether it passed or failed. Tickets from give belong
 * to Anna, and find searches her list.
 */
async function openTickets() {
  const { url, stop } = await startSandbox({});
  onTestFinished(stop);
  const anna = await logIn(url, ANNA);
  const give = async (kind: TicketKind, times: object = {}): Promise<FareContract> => {
    const body = JSON.stringify({ phoneNumber: ANNA, kind, ...times });
    const [ticket] = await (await fetch(`${url}/sandbox/tickets`, { method: 'POST', body })).json();
    return ticket;
  };
  // Undefined means that the ticket is not in that list, which is how the tests tell available
  // tickets from historical ones.
  const find = async (id: string, availability = 'Available'): Promise<FareContract | undefined> => {
    const { fareContracts } = await anna.read(`ticket/v4/list?availability=${availability}`);
    return fareContracts.find((ticket: FareContract) => ticket.id === id);
  };
  return { url, anna, give, find };
}

test('a punch card is used once at a time, and only by its owner', async () => {
  const { url, anna, give, find } = await openTickets();
  const { id } = await give('carnet');
  const eva = await logIn(url, EVA);
  const use = async (person = anna) =>
    (await person.call('POST', 'ticket/v4/consume', { fareContractId: id })).status;
  // The entries are awaited from left to right, so their order matters: Eva is not the owner,
  // Anna's first use opens an access, and her second comes while that access still runs.
  expect([await use(eva), await use(), await use()]).toEqual([403, 200, 400]);

  const [right] = (await find(id))!.travelRights;
  // The kind starts with two used accesses, and the one successful use makes three.
  expect(right).toMatchObject({ numberOfUsedAccesses: 3, maximumNumberOfAccesses: 10 });
  expect(Date.parse(String(right!.usedAccesses!.at(-1)!.endDateTime))).toBeGreaterThan(Date.now());
  // This card's validity runs on for months, but all ten accesses are used and the last has ended,
  // so it counts as historical.
  expect(await find((await give('carnet-used-up')).id, 'Historical')).toBeDefined();
});

test('a ticket that was to start later starts now, and lasts as long', async () => {
  const { anna, give, find } = await openTickets();
  const { id } = await give('upcoming', { startsInMinutes: 600, endsInMinutes: 690 });
  const start = async () => (await anna.call('PUT', 'ticket/v4/start-time', { fareContractId: id })).status;
  // The second attempt fails because the first has already made the ticket begin.
  expect([await start(), await start()]).toEqual([200, 400]);
  const { startDateTime, endDateTime } = (await find(id))!.travelRights[0]!;
  const [from, until] = [startDateTime, endDateTime].map((text) => Date.parse(String(text)));
  // Ten seconds of slack cover the time that the requests take.
  expect(Math.abs(from! - Date.now())).toBeLessThan(10_000);
  // 690 - 600 = 90 minutes, the length that was asked for.
  expect(until! - from!).toBe(90 * 60_000);
});

test('money goes back once, to who has paid', async () => {
  const { url, anna, give, find } = await openTickets();
  const { id, orderId } = await give('single');
  const eva = await logIn(url, EVA);
  const refund = async (person = anna) => (await person.call('POST', 'sales/v1/refund', { orderId })).status;
  const isRefundable = async () => (await anna.read(`sales/v1/refund/options/${orderId}`)).is_refundable;
  expect(await isRefundable()).toBe(true);
  // Eva did not pay, Anna did, and after the first refund the ticket is over, so there is nothing
  // left to refund.
  expect([await refund(eva), await refund(), await refund()]).toEqual([403, 200, 400]);
  expect(await isRefundable()).toBe(false);
  expect(await find(id)).toBeUndefined();
  expect(await find(id, 'Historical')).toMatchObject({ state: ContractState.refunded });

  // Anna owns this ticket, but somebody else paid for it.
  const received = await give('received');
  expect((await anna.read(`sales/v1/refund/options/${received.orderId}`)).is_refundable).toBe(false);
});

// 'carnet' has journeys left but none under way, which is what sets it apart from 'carnet-in-use'.
// 'upcoming' is not over, but has not begun either.
test.each([
  ['single', true],
  ['carnet-in-use', true],
  ['carnet', false],
  ['upcoming', false],
  ['refunded', false],
] as const)("an inspector accepts a ticket's own code while it is valid: %s", async (kind, isGood) => {
  const { url, give } = await openTickets();
  const { qrCode, customerAccountId } = await give(kind);
  const body = JSON.stringify(qrCode);
  const verdict = await (await fetch(`${url}/sandbox/inspections`, { method: 'POST', body })).json();
  // The account is named for a rejected ticket too, since its code is still recognised.
  expect(verdict).toMatchObject({ isGood, accountId: customerAccountId });
});

test('a receipt names what was paid', async () => {
  const { url, give } = await openTickets();
  const { orderId, totalAmount } = await give('single');
  const send = (order_id: string) =>
    fetch(`${url}/operator-api/ticket/v3/receipt`, {
      method: 'POST',
      body: JSON.stringify({ order_id, order_version: 1, email_address: 'anna@orv.example' }),
    });
  const { reference } = await (await send(orderId)).json();
  // toMatchObject also compares the length of an array, so the check below proves that this failed
  // request left no receipt.
  expect((await send('NONE')).ok).toBe(false);
  expect(await (await fetch(`${url}/sandbox/receipts`)).json()).toMatchObject([
    { reference, orderId, totalAmount, emailAddress: 'anna@orv.example' },
  ]);
});

test.each(Object.keys(ticketKinds) as TicketKind[])('the app sees "%s" as the operator does', (kind) => {
  // One fixed moment serves for building, listing and the app's own check, so no ticket can run
  // out between them.
  const now = new Date();
  const tickets = new Tickets(new DocumentStore(), () => now);
  const ticket = createTicketOfKind({ kind, holder: 'anna', other: 'eva', now });
  tickets.issue(ticket);
  const { availability } = getAvailabilityStatus(FareContractType.parse(ticket), now.getTime());
  const isListed = tickets.list(ticket.customerAccountId, 'Available').length > 0;
  // A ticket that is not listed must be 'historical' to the app; its other statuses would fail the
  // test.
  expect(availability).toBe(isListed ? 'available' : 'historical');
});
