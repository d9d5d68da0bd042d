import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { createUserId } from '../sandbox/data/customers';
import { checkAccessibility } from './checkAccessibility';
import { logIn } from './logIn';
import { openApp } from './openApp';

/** The operator lets her see the developer menu. */
const IDA = '90000009';

const press = (page: Page, text: string) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first().click();
const goBack = (page: Page) =>
  page.getByRole('button', { name: 'Tilbake' }).filter({ visible: true }).first().click();

async function openAsDeveloper() {
  const app = await openApp();
  await app.page.getByTestId('profileTab').click();
  await logIn(app.page, IDA);
  return app;
}

test('a developer sees every component and ticket, for as long as the operator lets her', async () => {
  const { page, change } = await openAsDeveloper();
  await press(page, 'Design system');
  await page.getByText('Current font scale: 1.000').waitFor();
  await press(page, 'Fare contracts');
  await page.getByText('Gå til Vipps for betaling').waitFor();
  await page.getByText('Storhamn hurtigbåtkai').last().waitFor();
  expect(await page.getByTestId(/^ticket\d$/).count()).toBe(7);
  await checkAccessibility(page);

  // Out of both screens.
  await page.getByTestId('profileTab').click();
  await press(page, 'Component gallery');
  await page.getByRole('heading', { name: 'Text', exact: true }).waitFor();
  await press(page, 'Back to app');

  await page.getByTestId('profileTab').click();
  const menu = page.getByText('Developer menu');
  await menu.waitFor();
  await change(`documents/customers/${createUserId(`+47${IDA}`)}`, { debug: false });
  await menu.waitFor({ state: 'detached' });
});

test('a developer changes what the app does: its toggles, its labels and the server of the travel token', async () => {
  const { page } = await openAsDeveloper();
  const openDebugInfo = () => page.getByTestId('debugButton').click();
  const travelAidButton = page.getByTestId('travelAidButton');
  await travelAidButton.waitFor();
  await openDebugInfo();
  await checkAccessibility(page);

  await press(page, 'Feature toggle overrides');
  await page.getByLabel("'isTravelAidEnabled': False").click();
  await page.getByRole('switch', { name: 'Toggle test-ID' }).click();
  await goBack(page);
  await travelAidButton.waitFor({ state: 'detached' });
  const readLabel = () =>
    page.getByTestId('debugButton').evaluate((button) => getComputedStyle(button, '::before').content);
  await expect.poll(readLabel).toContain('debugButton');

  await page.reload();
  await page.getByTestId('profileTab').click();
  await expect.poll(readLabel).toContain('debugButton');
  expect(await travelAidButton.count()).toBe(0);

  await openDebugInfo();
  await page.getByRole('switch', { name: 'Toggle test-ID' }).click();
  await press(page, 'Mobile token state');
  await press(page, 'Modify Server Endpoint');
  const useServer = async (address: string, path: string) => {
    const request = page.waitForRequest(`**${path}/tokens/**`);
    await page.getByLabel('Server IP Address').fill(address);
    await press(page, 'Use IP Address');
    await press(page, 'Reload token(s)');
    await request;
  };
  await useServer(`${new URL(page.url()).origin}/another-server`, '/another-server');
  await useServer('', '/operator-api');
  await page.getByText('Remote tokens status: success').waitFor();

  // All that was fetched before seems to come from later.
  await page.clock.setSystemTime(Date.now() - 3_600_000);
  const settings = page.waitForRequest(/firebaseremoteconfig/);
  await press(page, 'Force refresh remote config');
  await settings;
});
