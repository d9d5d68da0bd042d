import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { readCode } from '../sandbox/readCode';
import { checkAccessibility } from './checkAccessibility';
import { logIn } from './logIn';
import { openApp } from './openApp';

const LIV = '90000003';

const give = (kind: string, endsInMinutes?: number) => ({ phoneNumber: `+47${LIV}`, kind, endsInMinutes });

async function openTickets(page: Page) {
  await page.getByTestId('profileTab').click();
  await logIn(page, LIV);
  await page.getByTestId('ticketsTab').click();
  await page.getByTestId('activeTicketsTab').click();
}

const openDetails = (page: Page) => page.getByTestId('ticket0Details').click();
const close = (page: Page) => page.getByTestId('lhb').last().click();

/** As soon as it stands still. */
const expectCode = (page: Page, text: string) =>
  expect.poll(async () => readCode(await page.screenshot())).toBe(text);

test.each(['light', 'dark'] as const)(
  'in the %s theme, and without a network, a ticket shows its code until it runs out',
  async (colorScheme) => {
    const { page, post } = await openApp('/', {
      colorScheme,
      setUp: [['remote-config', { use_trygg_overgang_qr_code: true }]],
    });
    await openTickets(page);
    // A phone has the encoder from the start.
    const encoder = page.waitForResponse(/encoder/);
    const [ticket] = await (await post('tickets', give('single', 60))).json();
    await page.getByTestId('ticket0').waitFor();
    await checkAccessibility(page);
    await (await encoder).finished();
    await page.context().setOffline(true);
    await openDetails(page);
    const code = page.getByTestId('staticBarcode');
    await code.waitFor();
    await expectCode(page, ticket.qrCode);
    await checkAccessibility(page);

    await code.click();
    const enlarged = page.getByTestId('staticBigBarcode');
    await enlarged.waitFor();
    await expectCode(page, ticket.qrCode);
    await page.clock.setSystemTime(Date.now() + 61 * 60_000);
    await enlarged.waitFor({ state: 'detached' });
    await code.waitFor({ state: 'detached' });
    await page.getByText(/Utløpt for/).waitFor();
    await close(page);
    await page.getByText('Ingen aktive billetter').waitFor();
    await page.getByTestId('historicTicketsButton').waitFor();
  },
);

test('a journey of a carnet is used once, though the answer gets lost', async () => {
  const { page, change, look } = await openApp('/', { setUp: [['tickets', give('carnet')]] });
  await openTickets(page);
  await page.getByText('8 enkeltbilletter gjenstår').waitFor();
  const path = '/operator-api/ticket/v4/consume';
  await change('faults', [{ path, times: 1, status: 502, isDone: true }]);
  await page.getByTestId('consumeCarnetButton').click();
  const confirmButton = page.getByTestId('confirmButton');
  await confirmButton.dblclick();
  await confirmButton.waitFor({ state: 'detached' });
  await page.getByText('7 enkeltbilletter gjenstår').waitFor();
  expect(await page.getByTestId('consumeCarnetButton').count()).toBe(0);
  const requests: { path: string }[] = await look('requests');
  expect(requests.filter((request) => request.path.includes('/consume'))).toHaveLength(1);
});

test('a traveller gets a receipt for a ticket, and then the money back', async () => {
  const { page, look } = await openApp('/', { setUp: [['tickets', give('single')]] });
  await openTickets(page);
  await openDetails(page);
  await page.getByTestId('receiptButton').click();
  await page.getByRole('textbox', { name: 'E-post' }).fill('liv@orv.example');
  await page.getByTestId('sendButton').click();
  await page.getByText('Din kvittering ble sendt til liv@orv.example').waitFor();
  await checkAccessibility(page);
  expect(await look('receipts')).toMatchObject([{ emailAddress: 'liv@orv.example' }]);
  await close(page);

  await page.getByTestId('refundButton').click();
  await checkAccessibility(page);
  await page.getByTestId('confirmButton').click();
  await page.getByText('Refundert').waitFor();
  expect(await page.getByRole('img', { name: 'QR-kode' }).count()).toBe(0);
  await close(page);
  await page.getByTestId('historicTicketsButton').click();
  await page.getByText('Refundert').waitFor();
});
