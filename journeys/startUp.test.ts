import { expect, test } from 'vitest';
import { checkAccessibility } from './checkAccessibility';
import { openApp } from './openApp';

test('a new traveller gets to the tabs without a login, and is not asked again', async () => {
  const { page } = await openApp('/', { isNew: true, sharesPosition: false });
  // The browser asks for the position, and nobody answers.
  await page.context().clearPermissions();
  await page.addInitScript(() => {
    navigator.geolocation.getCurrentPosition = () => undefined;
  });
  await page.reload();
  await page.getByTestId('useAppAnonymouslyButton').click();
  const acceptButton = page.getByTestId('acceptLimitationsButton');
  await acceptButton.waitFor();
  await checkAccessibility(page);
  await acceptButton.click();
  await page.getByTestId('locationWhenInUsePermissionButton').click();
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
  const retryButton = page.getByTestId('retryAuthButton');
  await retryButton.waitFor();
  await checkAccessibility(page);
  await change('faults', []);
  await retryButton.click();
  await page.getByTestId('profileTab').waitFor();
});

test('a page whose scripts a release has removed is loaded anew by another try', async () => {
  const { page } = await openApp();
  await page.route(/laterScreens/, (route) => route.fulfill({ status: 404 }));
  await page.reload();
  await page.getByTestId('profileTab').click();
  const retryButton = page.getByRole('button', { name: 'Prøv på nytt' });
  await retryButton.waitFor();
  await checkAccessibility(page);
  const isLoadedAnew = page.waitForEvent('load');
  await retryButton.click();
  await isLoadedAnew;
  await page.unroute(/laterScreens/);
  await page.getByTestId('profileTab').click();
  await page.getByRole('heading', { name: 'Min profil' }).waitFor();
});

test('news reach the running app, and stay away once they are closed', async () => {
  const { page, change } = await openApp();
  await page.getByTestId('departuresTab').click();
  const publish = (id: string, text: string) =>
    change(`documents/globalMessagesV2/${id}`, {
      active: true,
      context: ['app-departures'],
      type: 'warning',
      isDismissable: true,
      body: [{ lang: 'nob', value: text }],
    });
  await publish('strike', 'Streik fra mandag');
  const strike = page.getByTestId('globalMessage').filter({ hasText: 'Streik fra mandag' });
  await strike.getByRole('button').click();
  await strike.waitFor({ state: 'detached' });

  await publish('ice', 'Glatt på veiene. '.repeat(100));
  await page.reload();
  await page.getByTestId('departuresTab').click();
  await page.getByText('Glatt på veiene').waitFor();
  expect(await strike.count()).toBe(0);
  // The longest of them leaves room for the screen itself.
  const stops = await page.getByText('I nærheten', { exact: true }).boundingBox();
  expect(stops!.y).toBeLessThan(700);
});

test('a version that is too old has to be updated, also while it runs', async () => {
  const { page, patch } = await openApp();
  await page.getByTestId('profileTab').click();
  await page.getByTestId('invitationCodeButton').click();
  await patch('remote-config', { minimum_app_version: '1000' });
  // Whoever joins a test group gets the operator's newest settings at once.
  await page.getByRole('textbox', { name: 'Kode' }).fill('fjord2025');
  await page.getByRole('button', { name: 'Send inn kode' }).click();
  await page.getByRole('heading', { name: 'Du må oppdatere appen' }).waitFor();
  expect(await page.getByTestId('profileTab').count()).toBe(0);
  await checkAccessibility(page);
});
