import { test } from 'vitest';
import { checkAccessibility } from './checkAccessibility';
import { logIn, logOut } from './logIn';
import { openApp } from './openApp';

test('a valid ticket is at hand on the first screen, for its owner alone', async () => {
  const ticket = { phoneNumber: '+4790000003', kind: 'single', endsInMinutes: 60 };
  const { page } = await openApp('/', { setUp: [['tickets', ticket]] });
  const openTab = (name: string) => page.getByRole('tab', { name }).click();
  const buyButton = page.getByTestId('buyTicketsButton');
  await buyButton.waitFor();
  await openTab('Min profil');
  await logIn(page, '90000003');
  await openTab('Reisesøk');
  const card = page.getByRole('button', { name: /^(5\d|60) minutter.* igjen 1 Voksen Enkeltbillett/ });
  await card.waitFor();
  await checkAccessibility(page);
  await card.click();
  await page.getByText('Billettdetaljer').waitFor();
  await page.getByTestId('lhb').last().click();

  await openTab('Min profil');
  await logOut(page);
  await openTab('Reisesøk');
  await buyButton.waitFor();
  await card.waitFor({ state: 'detached' });
});
