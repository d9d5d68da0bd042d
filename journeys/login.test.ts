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
  const wrongCode = '999999';
  await enterCode(page, wrongCode);
  await page.getByText('Engangskoden er ugyldig').waitFor();
  await checkAccessibility(page);

  await enterCode(page, CODE);
  await page.getByTestId('profileTab').click();
  await page.getByText('900 00 001').waitFor();
  // The failed request is reported, which takes a while.
  await expect.poll(() => look('reports')).not.toEqual([]);
  const reports = JSON.stringify([await look('reports'), await look('events')]);
  for (const code of [wrongCode, CODE]) expect(reports).not.toContain(code);
  await logOut(page);
});

test('a traveller logs in with Vipps, and the next one meets nothing of theirs', async () => {
  const { page, change } = await openApp('/', {
    setUp: [['tickets', { phoneNumber: '+4790000001', kind: 'single' }]],
  });
  await page.getByTestId('profileTab').click();
  await page.getByTestId('loginButton').click();
  await answerInVipps(page, 'Logg inn med feil tilstand');
  await page.getByText('noe gikk galt').waitFor();
  await answerInVipps(page, 'Logg inn');

  await page.getByTestId('profileTab').click();
  await page.getByRole('button', { name: 'Rediger Min profil' }).click();
  const firstName = page.getByRole('textbox', { name: 'Fornavn' });
  await page.locator('input[value=Kari]').waitFor();
  await page.getByRole('button', { name: 'Slett Min profil' }).click();
  const ticketWarning = page.getByText('Kan ikke slette Min profil mens du har aktive billetter');
  await ticketWarning.waitFor();
  await page.getByTestId('profileTab').click();
  await logOut(page);

  // Whatever does not come must not be what was there before.
  await change('faults', [{ path: '/operator-api/profile', status: 'none' }]);
  await logIn(page, '90000002');
  await page.getByRole('button', { name: 'Rediger Min profil' }).click();
  await page.getByText('+47 900 00 002 kan ikke endres').waitFor();
  expect(await firstName.inputValue()).toBe('');
  await page.getByRole('button', { name: 'Slett Min profil' }).click();
  await page.getByRole('button', { name: 'Aktiver for å slette kundeprofil' }).waitFor();
  expect(await ticketWarning.count()).toBe(0);
});

async function answerInVipps(page: Page, answer: string) {
  const opening = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Fortsett med Vipps' }).click();
  const link = (await opening).getByRole('link', { name: answer, exact: true });
  // The app closes the page at once, and a click that lasts longer would fail.
  await link.evaluate((element: HTMLElement) => void setTimeout(() => element.click()));
}
