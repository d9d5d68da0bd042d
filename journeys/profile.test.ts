import { test } from 'vitest';
import { checkAccessibility } from './checkAccessibility';
import { logIn } from './logIn';
import { openApp } from './openApp';

test('the app opens the way the traveller has set it: dark, in English, on the departures', async () => {
  const { page } = await openApp();
  const back = () => page.getByRole('button', { name: /^(Tilbake|Back)$/ }).click();
  await page.getByTestId('profileTab').click();
  await page.getByTestId('appearanceButton').click();
  await page.getByRole('switch', { name: 'Bruk fargetema fra telefonen' }).click();
  await page.getByRole('switch', { name: 'Nattmodus' }).click();
  await back();
  await page.getByTestId('languageButton').click();
  await page.getByTestId('toggleLanguage').click();
  await page.getByTestId('radioButtonEnglish').click();
  await back();
  await page.getByTestId('startScreenButton').click();
  await page.getByTestId('radioButtonDepartures').click();
  await page.getByRole('button', { name: 'Departures', pressed: true }).waitFor();

  await page.reload();
  await page.getByRole('tab', { name: 'Departures', selected: true }).waitFor();
  await page.getByTestId('profileTab').click();
  await page.getByRole('heading', { name: 'My profile' }).waitFor();
  await checkAccessibility(page);
  await page.getByTestId('appearanceButton').click();
  await page.getByRole('switch', { name: 'Dark mode', checked: true }).waitFor();
});

test('a traveller edits their profile, but not to an address that is taken, and deletes it', async () => {
  const { page } = await openApp();
  await page.getByTestId('profileTab').click();
  await logIn(page, '90000003');
  await page.getByRole('button', { name: 'Rediger Min profil' }).click();
  const email = page.getByRole('textbox', { name: 'E-postadresse' });
  const saveButton = page.getByRole('button', { name: 'Lagre' });
  await page.getByRole('textbox', { name: 'Fornavn' }).fill('Live');
  await email.fill('kari.nes@orv.example');
  await saveButton.click();
  await page.getByText('E-postadressen er allerede i bruk').waitFor();
  await checkAccessibility(page);
  await email.fill('live.sund@orv.example');
  await saveButton.click();
  await page.getByText('Profil oppdatert').waitFor();

  await page.getByRole('button', { name: 'Slett Min profil' }).click();
  await page.getByRole('button', { name: 'Aktiver for å slette kundeprofil' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  // The app opens anew for its new user.
  await page.getByRole('tab', { name: 'Reisesøk', selected: true }).waitFor();
  await page.getByTestId('profileTab').click();
  await page.getByTestId('loginButton').waitFor();
});
