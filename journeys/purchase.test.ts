import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { checkAccessibility } from './checkAccessibility';
import { findPlace } from './findPlace';
import { openApp } from './openApp';

async function chooseTicket(page: Page, type: string) {
  await page.getByTestId('ticketsTab').click();
  // A mouse could miss it while the last purchases above are drawn.
  await page.getByTestId(`${type}FareProduct`).dispatchEvent('click');
}

const findPrice = (page: Page, kroner: number) => page.getByText(`Totalt ${kroner} kr`).waitFor();
const goToPayment = (page: Page) => page.getByTestId('goToPaymentButton').click();

test('a family buys for tomorrow, and sees at each step what it costs', async () => {
  const { page, letItBe } = await openApp();
  await letItBe('Monday 08:00');
  await chooseTicket(page, 'single');
  await findPrice(page, 44);

  // Whoever reads about the ticket goes on from there with the keyboard.
  const findFocusedHeading = (name: string) =>
    page.locator('[role=heading]:focus', { hasText: name }).waitFor();
  await findFocusedHeading('Enkeltbillett');
  await page.getByTestId('ticketInformationButton').press('Enter');
  await findFocusedHeading('Om billetten');
  await page.getByRole('button', { name: 'Lukk' }).press('Enter');
  await page.locator(':focus', { hasText: 'Om billetten' }).waitFor();

  await page.getByTestId('selectTravellerButton').click();
  await page.getByTestId('counterInput_child_add').click({ clickCount: 2 });
  await checkAccessibility(page);
  await page.getByTestId('confirmButton').click();
  await findPrice(page, 88);

  await page.getByTestId('selectZonesButton').click();
  await page.getByRole('button', { name: 'Valgt ankomstsone er Storhamn' }).click();
  await page.getByTestId('tariffZoneBreidalButton').click();
  await page.getByTestId('saveZonesButton').click();
  await page.getByRole('button', { name: /^Valgte soner: Fra Sone Storhamn, Til Sone Breidal/ }).waitFor();
  await findPrice(page, 124);

  await page.getByTestId('selectTimeButton').click();
  await page.getByRole('radio', { name: 'Senere' }).click();
  await page.getByRole('spinbutton', { name: 'Dag' }).press('ArrowUp');
  await page.getByRole('button', { name: 'Bekreft' }).click();
  await page.getByText(/^Oppstart \d/).waitFor();
  await findPrice(page, 124);
  await checkAccessibility(page);

  await goToPayment(page);
  await page.getByRole('group', { name: /^Oppstart \d/ }).waitFor();
  await page.getByText('124 kr', { exact: true }).waitFor();
});

test('a boat costs what lies between the quays, and some trips are free', async () => {
  const { page, letItBe } = await openApp('/', { colorScheme: 'dark' });
  await letItBe('Monday 08:00');
  const chooseHarbor = async (label: RegExp, name: string) => {
    await page.getByRole('button', { name: label }).click();
    await page.getByTestId('searchInput').fill(name);
    await page.getByRole('button', { name }).click();
  };
  await chooseTicket(page, 'boat-single');
  await chooseHarbor(/^Valgt avreisekai/, 'Fagernes hurtigbåtkai');
  await chooseHarbor(/^Valgt ankomstkai/, 'Tverrvik hurtigbåtkai');
  await page.getByText('Denne reisen er gratis og krever ikke billett.').waitFor();
  await checkAccessibility(page);
  expect(await page.getByTestId('goToPaymentButton').isDisabled()).toBe(true);

  await chooseHarbor(/^Valgt ankomstkai/, 'Storhamn hurtigbåtkai');
  await goToPayment(page);
  await page.getByText('Gyldig fra Fagernes hurtigbåtkai til Storhamn hurtigbåtkai').waitFor();
});

test('the details of a trip lead to its ticket', async () => {
  const { page, letItBe } = await openApp();
  await letItBe('Monday 08:00');
  await page.getByTestId('searchToButton').click();
  await findPlace(page, 'Austmarka');
  await page
    .getByRole('button', { name: /^Reiseresultat .* Bussnummer 2 / })
    .first()
    .click();
  await page.getByTestId('buyTicketButton').click();
  await page.getByText(/^Vi har fylt inn starttidspunkt og holdeplasser/).waitFor();
  await page.getByRole('button', { name: /^Valgt.* sone.*Austmarka/ }).waitFor();
  await goToPayment(page);
  await page.getByText('Totalt', { exact: true }).waitFor();
});

const getTickets = (page: Page) => page.getByRole('button', { name: /^Vis detaljer/ });

async function chooseMethod(page: Page, name: string) {
  await page.getByTestId('choosePaymentMethodButton').click();
  await page.getByTestId(`${name}Button`).click();
  await page.getByTestId('confirmButton').click();
}

async function pay(page: Page) {
  const opening = page.waitForEvent('popup');
  await page.getByRole('button', { name: /^Betal med/ }).click();
  await (await opening).getByRole('button', { name: 'Betal', exact: true }).click();
  await getTickets(page).first().waitFor();
}

test('who has paid before needs four presses from the first screen to a valid ticket', async () => {
  const { page, letItBe, look } = await openApp();
  await letItBe('Monday 08:00');
  await chooseTicket(page, 'single');
  await goToPayment(page);
  await chooseMethod(page, 'Vipps');
  await pay(page);

  await letItBe('Monday 16:00');
  await page.reload();
  await chooseTicket(page, 'single');
  await goToPayment(page);
  await pay(page);
  await page
    .getByTestId('ticket0')
    .getByText(/^1 time og \d+ minutter igjen$/)
    .waitFor();
  const payments: { status: string }[] = await look('payments');
  expect(payments.map(({ status }) => status)).toEqual(['CAPTURE', 'CAPTURE']);
});

test('a period ticket that starts tomorrow waits among the tickets', async () => {
  const { page } = await openApp();
  await chooseTicket(page, 'period');
  await page.getByTestId('chip7dager').click();
  await findPrice(page, 320);
  await page.getByTestId('selectTimeButton').click();
  await page.getByRole('radio', { name: 'Senere' }).click();
  await page.getByRole('spinbutton', { name: 'Dag' }).press('ArrowUp');
  await page.getByRole('button', { name: 'Bekreft' }).click();
  await page.getByText(/^Oppstart \d/).waitFor();
  await goToPayment(page);
  await chooseMethod(page, 'Visa');
  await pay(page);
  await page.getByText(/^Blir gyldig om \d/).waitFor();
});
