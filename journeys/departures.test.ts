import { expect, test } from 'vitest';
import { openApp } from './openApp';

test('a traveller finds their stop and sees what is late, cancelled and disrupted', async () => {
  const { page, change, letItBe } = await openApp();
  await letItBe('Monday 08:00');
  await change('disruptions', [
    { line: '1', delayMinutes: 5 },
    { line: '2', cancelledStops: 'all' },
    { line: '4', incident: 'Elg i vegen' },
  ]);
  const findDeparture = (label: RegExp) => page.getByRole('button', { name: label }).first();
  await page.getByTestId('departuresTab').click();
  await page.getByRole('button', { name: /^Storhamn rutebilstasjon/ }).click();
  await findDeparture(/^Avgangen fra denne holdeplassen er kansellert\.\s+Linje 2, /).waitFor();
  await findDeparture(/^Linje 4, Fjellsida\.\s+Med advarsler/).waitFor();

  const late = findDeparture(/^Linje 1, Skogly via Sentrum\.\s+sanntid\s+08:11\s+rutetid 08:06$/);
  expect(await late.innerText()).toMatch(/08:11\s+08:06$/);
  await late.click();
  await page.getByRole('heading', { name: /^Linje 1, Skogly via Sentrum\.\s+sanntid\s+08:11/ }).waitFor();
});

test('departures that can not be loaded are asked for again', async () => {
  const { page, change, letItBe } = await openApp();
  await letItBe('Monday 08:00');
  await page.getByTestId('departuresTab').click();
  await page.getByRole('button', { name: /^Storhamn rutebilstasjon/ }).click();
  const departures = page.getByTestId('estimatedCallItem');
  await departures.first().waitFor();

  await change('faults', [{ path: '/operator-api/bff/v2/departures', status: 500 }]);
  await page.getByTestId('nextDayButton').click();
  const retryButton = page.getByRole('button', { name: /Kunne ikke laste avganger/ });
  await retryButton.waitFor();
  // Those of today are not those of tomorrow.
  expect(await departures.count()).toBe(0);

  await change('faults', []);
  await retryButton.click();
  await departures.first().waitFor();
  expect(await retryButton.count()).toBe(0);
});

test('a favourite shows on the first screen and alone at its stop, until it is removed', async () => {
  const { page, letItBe } = await openApp();
  await letItBe('Monday 08:00');
  const findDeparture = (label: RegExp) => page.getByRole('button', { name: label }).first();
  // A mouse could miss it while the news above it is drawn.
  await page.getByTestId('addFavoriteDeparture').dispatchEvent('click');
  await page.getByRole('button', { name: /^Storhamn rutebilstasjon/ }).click();
  await findDeparture(/^Linje 1, Skogly via Sentrum/).click();
  await page.getByTestId('onlySelectedDeparture').click();
  await findDeparture(/Denne variasjonen av linjen er favoritt$/).waitFor();
  await page.getByTestId('confirmButton').click();
  await page.getByTestId('favoriteDepartures').getByText('1 Skogly via Sentrum').waitFor();

  await page.getByTestId('departuresTab').click();
  await page.getByRole('button', { name: /^Storhamn rutebilstasjon/ }).click();
  await findDeparture(/^Linje 100, /).waitFor();
  await page.getByRole('switch', { name: 'Vis kun favorittavganger' }).click();
  await findDeparture(/^Linje 100, /).waitFor({ state: 'detached' });
  await findDeparture(/^Linje 1, Skogly via Sentrum/).waitFor();

  await page.getByTestId('profileTab').click();
  await page.getByTestId('favoriteDeparturesButton').click();
  await page.getByTestId('deleteFavorite0').click();
  await page.getByRole('alertdialog').getByText('Slett', { exact: true }).click();
  await page.getByTestId('deleteFavorite0').waitFor({ state: 'detached' });
  await page.getByTestId('departuresTab').click();
  await findDeparture(/^Linje 100, /).waitFor();
  await page.getByTestId('assistantTab').click();
  await page.getByTestId('noFavoriteWidget').waitFor();
});
