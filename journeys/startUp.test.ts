import { expect, test } from 'vitest';
import { openApp } from './openApp';

test('a new traveller gets to the tabs without a login, and is not asked again', async () => {
  const { page } = await openApp('/', { isNew: true, sharesPosition: false });
  await page.getByTestId('useAppAnonymouslyButton').click();
  await page.getByTestId('acceptLimitationsButton').click();
  await page.getByTestId('profileTab').click();
  await page.getByRole('heading', { name: 'Min profil' }).waitFor();

  await page.reload();
  await page.getByTestId('profileTab').click();
  await page.getByRole('heading', { name: 'Min profil' }).waitFor();
});

test('a start that fails offers another try after ten seconds, and it works', async () => {
  const { page, change } = await openApp('/', {
    setUp: [['faults', [{ path: '/identitytoolkit.googleapis.com', status: 500 }]]],
  });
  await page.getByText('Noe gikk galt').waitFor({ timeout: 20_000 });
  await change('faults', []);
  await page.getByRole('button', { name: 'Prøv på nytt' }).click();
  await page.getByTestId('profileTab').waitFor();
});

test('a message, and then a forced update, reach the running app', async () => {
  const { page, change, patch } = await openApp();
  await page.getByTestId('departuresTab').click();
  await change('documents/globalMessagesV2/strike', {
    active: true,
    context: ['app-departures'],
    type: 'warning',
    body: [{ lang: 'nob', value: 'Streik fra mandag' }],
  });
  await page.getByText('Streik fra mandag').waitFor();

  // Whoever joins a test group gets the operator's newest settings at once.
  await patch('remote-config', { minimum_app_version: '1.67' });
  await page.getByTestId('profileTab').click();
  await page.getByTestId('invitationCodeButton').click();
  await page.getByRole('textbox').fill('fjord2025');
  await page.getByRole('button', { name: 'Send inn kode' }).click();
  await page.getByText('Du må oppdatere appen').waitFor();
  expect(await page.getByTestId('profileTab').count()).toBe(0);
});
