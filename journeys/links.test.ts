import { expect, test } from 'vitest';
import { stopPlaces } from '../sandbox/data/network/network';
import { openApp } from './openApp';

const startWith = (link: string) => `/?${new URLSearchParams({ link })}`;

test('links start the app where they lead, with a way back', async () => {
  const { page, letItBe } = await openApp(startWith('orv://widget/privacy'));
  await page.getByRole('heading', { name: 'Personvern' }).waitFor();
  await page.getByRole('button', { name: 'Tilbake' }).click();
  await page.getByRole('heading', { name: 'Min profil' }).waitFor();

  await page.goto(startWith('orv://widget/addFavoriteDeparture'));
  await page.getByRole('button', { name: /^Storhamn rutebilstasjon/ }).waitFor();
});
