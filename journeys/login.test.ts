import { expect, test } from 'vitest';
import { checkAccessibility } from './checkAccessibility';
import { openApp } from './openApp';

test('a traveller logs in with a code after a wrong one, and out again', async () => {
  const { page, look } = await openApp();
  await page.getByTestId('profileTab').click();
  await page.getByTestId('loginButton').click();
  await page.getByTestId('chooseLoginPhoneButton').click();
  await page.getByRole('textbox').fill('90000001');
  await page.getByTestId('sendCodeButton').click();

  const codeInput = page.getByTestId('loginConfirmCodeInput');
  await codeInput.fill('999999');
  await page.getByTestId('submitButton').click();
  await page
    .getByText(/feil|ugyldig/i)
    .first()
    .waitFor();
  await checkAccessibility(page);
  await codeInput.fill('123456');
  await page.getByTestId('submitButton').click();

  await page.getByTestId('profileTab').click();
  await page.getByText('900 00 001').waitFor();
  const reports = JSON.stringify([await look('reports'), await look('events')]);
  expect(reports).not.toContain('123456');

  await page.getByTestId('logoutButton').click();
  await page.getByRole('alertdialog').getByText('Logg ut').last().click();
  await page.getByTestId('profileTab').click();
  await page.getByTestId('loginButton').waitFor();
});
