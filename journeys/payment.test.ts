import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { checkAccessibility } from './checkAccessibility';
import { CODE, askForCode, enterCode, logIn } from './logIn';
import { openApp } from './openApp';

async function chooseTicket(page: Page) {
  await page.getByTestId('ticketsTab').click();
  await page.getByTestId('purchaseTab').click();
  // A mouse could miss it while the last purchases above are drawn.
  await page.getByTestId('singleFareProduct').dispatchEvent('click');
}

async function openConfirmation(page: Page) {
  await chooseTicket(page);
  await page.getByTestId('goToPaymentButton').click();
}

async function chooseMethod(page: Page, name: string) {
  await page.getByTestId('choosePaymentMethodButton').click();
  await page.getByTestId(`${name}Button`).click();
}

async function openConfirmationWithCard(page: Page) {
  await openConfirmation(page);
  await page.getByTestId('choosePaymentMethodButton').click();
  await page.getByTestId('recurringPayment0').click();
  await page.getByTestId('confirmButton').click();
  await payButton(page).waitFor();
}

const getTickets = (page: Page) => page.getByRole('button', { name: /^Vis detaljer/ });

const payButton = (page: Page) => page.getByRole('button', { name: /^Betal med/ });

/** What opens when "Pay" is pressed. */
async function openPaymentPage(page: Page, clickCount = 1) {
  const opening = page.waitForEvent('popup');
  await payButton(page).click({ clickCount });
  const paymentPage = await opening;
  await paymentPage.getByRole('button', { name: 'Betal', exact: true }).waitFor();
  return paymentPage;
}

const logInByPhone = async (page: Page, phoneNumber: string) => {
  await page.getByTestId('profileTab').click();
  await logIn(page, phoneNumber);
  // News about what only they can do.
  await chooseTicket(page);
  await page.getByTestId('closePopover').click();
  await page.getByTestId('lhb').last().click();
};

const fault = { path: '/operator-api/ticket/v3/reserve', times: 1 };
const losesAnswer = [{ ...fault, status: 502, isDone: true }];

async function openShop(options?: Parameters<typeof openApp>[1]) {
  const { look, ...app } = await openApp('/', options);
  const listPayments = (): Promise<Record<'orderId' | 'status' | 'receiver' | 'accountId', string>[]> =>
    look('payments');
  const getStatuses = async () => (await listPayments()).map(({ status }) => status);
  return { ...app, listPayments, getStatuses };
}

test('however often the payment fails, a traveller with Vipps pays once', async () => {
  const { page, change, getStatuses } = await openShop();
  await openConfirmation(page);
  await chooseMethod(page, 'Vipps');
  await page.getByTestId('confirmButton').click();

  await change('faults', losesAnswer);
  await payButton(page).click();
  await page.getByText(/sette i gang betalingen/).waitFor();
  await checkAccessibility(page);

  await (await openPaymentPage(page)).close();
  expect(await getStatuses()).toEqual(['CANCEL', 'CREATE']);
  const cancelledPage = await openPaymentPage(page, 2);
  expect((await getStatuses()).filter((status) => status === 'CREATE')).toHaveLength(1);
  await cancelledPage.getByRole('button', { name: 'Avbryt' }).click();
  await page.getByText('Ingen aktive billetter').waitFor();

  await openConfirmation(page);
  await openPaymentPage(page);
  await page.reload();
  await openConfirmation(page);
  const refusedPage = await openPaymentPage(page);
  await refusedPage.getByRole('button', { name: 'Banken avviser' }).click();
  await page.getByText('Billetten er ikke gyldig. Betaling avvist.').waitFor();

  await openConfirmation(page);
  const paidPage = await openPaymentPage(page);
  await paidPage.getByRole('button', { name: 'Betal', exact: true }).click();
  await getTickets(page).waitFor();
  const statuses = await getStatuses();
  expect(statuses).not.toContain('CREATE');
  expect(statuses.filter((status) => status === 'CAPTURE')).toHaveLength(1);
});

test('a card that is charged from two windows at once pays one ticket', async () => {
  const { page, change, getStatuses } = await openShop();
  await logInByPhone(page, '900 00 004');
  const otherPage = await page.context().newPage();
  await otherPage.goto('/');
  const pages = [page, otherPage];
  for (const window of pages) await openConfirmationWithCard(window);
  await change('faults', [{ path: '/operator-api/ticket/v3/reserve', status: 'none' }]);
  for (const window of pages) await payButton(window).click();
  // The first gets its answer once the other waits for its turn.
  const countWaiting = () => otherPage.evaluate(async () => (await navigator.locks.query()).pending?.length);
  await expect.poll(countWaiting).toBe(1);
  await change('faults', []);
  for (const window of pages) await getTickets(window).first().waitFor();
  expect(await getStatuses()).toEqual(['CAPTURE']);
});

test('a double press that leads to "Pay" pays nothing', async () => {
  const { page, getStatuses } = await openShop();
  await logInByPhone(page, '900 00 004');
  // So low that "Pay" comes up where the traveller has just pressed, as it may with large letters.
  await page.setViewportSize({ width: 390, height: 377 });
  async function pressTwice(name: string) {
    const button = page.getByTestId(name);
    await button.scrollIntoViewIfNeeded();
    await button.click({ trial: true });
    const { x, y } = (await button.boundingBox())!;
    // The page itself keeps the time: on a busy machine two clicks from outside could come too far apart.
    await page.evaluate(
      async ([left, top]) => {
        for (const pause of [150, 1000]) {
          (document.elementFromPoint(left, top) as HTMLElement).click();
          await new Promise((resolve) => setTimeout(resolve, pause));
        }
      },
      [x + 50, y + 20] as const,
    );
  }
  await openConfirmation(page);
  await page.getByTestId('choosePaymentMethodButton').click();
  await page.getByTestId('recurringPayment0').click();
  await pressTwice('confirmButton');
  expect(await getStatuses()).toEqual([]);

  await payButton(page).click();
  await getTickets(page).first().waitFor();
  await chooseTicket(page);
  await pressTwice('goToPaymentButton');
  await payButton(page).waitFor();
  expect(await getStatuses()).toEqual(['CAPTURE']);
});

test('a card whose first payment is carried out late pays one ticket', async () => {
  const { page, change, getStatuses } = await openShop();
  await logInByPhone(page, '900 00 004');
  await openConfirmationWithCard(page);
  await change('faults', [{ ...fault, status: 504, doneAfter: 600_000 }]);
  await payButton(page).click();
  await page.getByText(/sette i gang betalingen/).waitFor();
  const terminal = await openPaymentPage(page);
  expect(await getStatuses()).toEqual(['CREATE']);
  await change('faults', []);
  await getTickets(page).first().waitFor();
  await expect.poll(getStatuses).toEqual(['CANCEL', 'CAPTURE']);
  await expect.poll(() => terminal.isClosed()).toBe(true);
});

test('whoever gave an order up while the bank was at work is led to its ticket, though the app has started anew', async () => {
  const { page, change, getStatuses } = await openShop();
  await openConfirmation(page);
  await chooseMethod(page, 'Vipps');
  await page.getByTestId('confirmButton').click();
  const vipps = await openPaymentPage(page);
  await change('faults', [{ path: '/operator-api/ticket/v3/payments', status: 502 }]);
  await page.getByRole('button', { name: 'Tilbake' }).click();
  await page.getByTestId('goToPaymentButton').waitFor();
  await page.reload();
  await page.getByTestId('ticketsTab').waitFor();
  // The app doesn't hear from this page that it is done.
  const bank = await page.context().newPage();
  await bank.goto(vipps.url());
  await bank.getByRole('button', { name: 'Betal', exact: true }).click();
  await page.bringToFront();
  await page.getByTestId('activeTicketsTab').waitFor();
  expect(await getStatuses()).toEqual(['CAPTURE']);
});

test('a ticket that the app can’t read stands in the way of no other', async () => {
  const { page, change, listPayments, getStatuses } = await openShop();
  await change('ticket-delay', 3_600_000);
  await openConfirmation(page);
  await chooseMethod(page, 'Vipps');
  await page.getByTestId('confirmButton').click();
  const vipps = await openPaymentPage(page);
  await vipps.getByRole('button', { name: 'Betal', exact: true }).click();
  await page.getByTestId('activeTicketsTab').waitFor();
  const [payment] = await listPayments();
  const userId = payment!.accountId.split(':').at(-1);
  await change(`documents/customers/${userId}/fareContracts/odd`, { orderId: payment!.orderId });
  await page.getByText('Ingen aktive billetter').waitFor();
  await openConfirmation(page);
  await openPaymentPage(page);
  expect(await getStatuses()).toEqual(['CAPTURE', 'CREATE']);
});

test('nobody pays for an account that they have left', async () => {
  const { page, getStatuses } = await openShop();
  await openConfirmation(page);
  await chooseMethod(page, 'Vipps');
  await page.getByTestId('confirmButton').click();
  await openPaymentPage(page);
  await page.reload();
  await page.getByTestId('profileTab').click();
  await page.getByTestId('loginButton').click();
  await page.getByRole('button', { name: 'Logg inn og slett' }).click();
  await askForCode(page, '900 00 003');
  await enterCode(page, CODE);
  await page.getByTestId('profileTab').click();
  await page.getByTestId('logoutButton').waitFor();
  await expect.poll(getStatuses).toEqual(['CANCEL']);
});

test('a card that is typed in once pays each further ticket at a press, until it is removed', async () => {
  const { page, change, getStatuses } = await openShop();
  const tickets = getTickets(page);
  await logInByPhone(page, '900 00 003');
  await openConfirmation(page);
  await chooseMethod(page, 'Visa');
  await page.getByRole('checkbox', { name: 'Lagre kort' }).click();
  await checkAccessibility(page);
  await page.getByTestId('confirmButton').click();
  const terminal = await openPaymentPage(page);
  await terminal.getByRole('button', { name: 'Betal', exact: true }).click();
  await tickets.waitFor();

  await openConfirmation(page);
  await payButton(page).filter({ hasText: '****' }).dblclick();
  await tickets.nth(1).waitFor();
  expect(await getStatuses()).toEqual(['CAPTURE', 'CAPTURE']);

  await openConfirmation(page);
  await change('faults', losesAnswer);
  await payButton(page).click();
  await tickets.nth(2).waitFor();
  expect(await getStatuses()).toEqual(['CAPTURE', 'CAPTURE', 'CAPTURE']);

  await page.getByTestId('profileTab').click();
  await page.getByRole('button', { name: 'Betalingskort' }).click();
  await page.getByRole('button', { name: /^Aktiver for å fjerne Visa/ }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Fjern' }).click();
  await page.getByText('Du har ingen lagrede betalingskort.').waitFor();
  for (const answer of ['Avbryt', 'Lagre Mastercard']) {
    const opening = page.waitForEvent('popup');
    await page.getByRole('button', { name: 'Legg til betalingskort' }).click();
    const cardPage = await opening;
    await cardPage.getByRole('button', { name: answer }).click();
    // Until then the app opens no other.
    await expect.poll(() => cardPage.isClosed()).toBe(true);
  }
  await page.getByRole('button', { name: /^Aktiver for å fjerne MasterCard/ }).waitFor();
  await checkAccessibility(page);
});

test('a traveller sends a ticket to somebody new, who is there the next time', async () => {
  const { page, listPayments } = await openShop();
  const sendToOthers = async () => {
    await chooseTicket(page);
    await page.getByTestId('onBehalfOfToggle').click();
    await page.getByTestId('goToPaymentButton').click();
  };
  await logInByPhone(page, '900 00 001');
  await sendToOthers();
  await page.getByTestId('toPaymentButton').click();
  await page.getByText('Du må velge mottaker').waitFor();
  await page.getByRole('button', { name: 'Send til noen andre' }).click();
  await page.getByRole('checkbox', { name: 'Lagre denne mottakeren til senere' }).click();
  await page.getByRole('textbox', { name: 'Telefonnummer' }).fill('900 00 004');
  await page.getByTestId('toPaymentButton').click();
  await page.getByText('Du må legge inn navn på mottaker').waitFor();
  await checkAccessibility(page);
  await page.getByRole('textbox', { name: 'Navn' }).fill('Eva');
  await page.getByTestId('toPaymentButton').click();
  await page.getByText('Sendes til Eva').waitFor();
  await chooseMethod(page, 'Vipps');
  await page.getByTestId('confirmButton').click();
  const vipps = await openPaymentPage(page);
  await vipps.getByRole('button', { name: 'Betal', exact: true }).click();
  await page.getByTestId('activeTicketsTab').waitFor();
  const [payment] = await listPayments();
  expect(payment).toMatchObject({ status: 'CAPTURE' });
  expect(payment!.receiver).not.toBe(payment!.accountId);

  // It says where the sent tickets are.
  await page.getByTestId('closePopover').click();
  await sendToOthers();
  await page.getByRole('button', { name: /^Eva/ }).click();
  await page.getByTestId('toPaymentButton').click();
  await page.getByText('Sendes til Eva').waitFor();
});
