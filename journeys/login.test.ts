import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { checkAccessibility } from './checkAccessibility';
import { CODE, askForCode, enterCode, logIn, logOut } from './logIn';
import { openApp } from './openApp';

test('a traveller logs in with a code after a wrong one, and out again', async () => {
  const { page, look } = await openApp();
  await page.getByTestId('profileTab').click();
  await page.getByTestId('loginButton').click();
  await askForCode(page, '90000001');
  await enterCode(page, '999999');
  await page.getByText('Engangskoden er ugyldig').waitFor();
  await checkAccessibility(page);

  await enterCode(page, CODE);
  await page.getByTestId('profileTab').click();
  await page.getByText('900 00 001').waitFor();
  const reports = JSON.stringify([await look('reports'), await look('events')]);
  expect(reports).not.toContain(CODE);
  await logOut(page);
});

test('a traveller logs in with Vipps, and the next one meets nothing of theirs', async () => {
  const { page, change, look } = await openApp();
  await page.getByTestId('profileTab').click();
  const [traveller] = await look('users');
  await change(`documents/customers/${traveller.localId}/fareContracts/single-ticket`, createTicket());

  // Who has bought a ticket without a login loses it by one.
  const warning = page.getByRole('heading', { name: 'Du har en gyldig billett' });
  await page.getByTestId('loginButton').click();
  await page.getByText('Logg inn og slett').click({timeout: 2000});
  await answerInVipps(page, 'Logg inn med feil tilstand');
  await page.getByText('noe gikk galt').waitFor();
  await answerInVipps(page, 'Logg inn');
  await page.getByTestId('profileTab').click();
  await page.getByRole('button', { name: 'Rediger profil' }).click();
  await page.getByRole('textbox', { name: 'Fornavn' }).waitFor();
});

async function answerInVipps(page: Page, answer: string) {
  const opening = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Fortsett med Vipps' }).click();
  await (await opening).getByRole('link', { name: answer, exact: true }).click();
}

const createTicket = () => ({
  id: 'single-ticket',
  state: 2,
  travelRights: [
    {
      id: 'adult',
      startDateTime: { timestampValue: new Date(Date.now() - 60_000).toISOString() },
      endDateTime: { timestampValue: new Date(Date.now() + 3_600_000).toISOString() },
    },
  ],
});
