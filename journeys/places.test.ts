import type { Route } from 'playwright-core';
import { expect, test } from 'vitest';
import { checkAccessibility } from './checkAccessibility';
import { findPlace } from './findPlace';
import { openApp } from './openApp';

test('a place is found by its name after a search that fails, and again among the last ones', async () => {
  const { page } = await openApp();
  const destination = page.getByTestId('searchToButton');
  await destination.click();
  await page.getByTestId('locationSearchInput').fill('feil');
  await page.getByText('vi feila med søket').first().waitFor();
  await checkAccessibility(page);
  await findPlace(page, 'Tindetoppen');
  await destination.filter({ hasText: 'Tindetoppen' }).click();
  await findPlace(page, 'Kaiplassen');
  await destination.filter({ hasText: 'Kaiplassen' }).click();
  await page.getByRole('button', { name: 'Tøm redigeringsfelt' }).click();
  await page.getByTestId('previousResultItem1').click();
  await destination.filter({ hasText: 'Tindetoppen' }).waitFor();
});

test('a place is picked on the map, and the last press counts', async () => {
  const { page, change } = await openApp();
  await page.getByTestId('searchToButton').click();
  await page.getByTestId('mapLocationChip').click();
  const map = page.locator('[data-testid=exploreLocationMapView][aria-busy=false]');
  await map.waitFor();
  await change('faults', [{ path: '/operator-api/bff/v1/geocoder/reverse', times: 1, delay: 500 }]);
  const slowSearch = page.waitForRequest(/geocoder\/reverse/);
  await map.click({ position: { x: 100, y: 200 } });
  await slowSearch;
  // The second press is on the pin, which stands there by then.
  for (const y of [420, 400]) {
    const search = page.waitForRequest(/geocoder\/reverse/);
    await map.click({ position: { x: 300, y } });
    await search;
  }
  await (await slowSearch).response();
  await page.getByTestId('locationBar').filter({ hasText: 'Parkvegen' }).click();
  await page.getByTestId('searchToButton').filter({ hasText: 'Parkvegen' }).waitFor();
});

test('favourite places are kept in order, changed and removed', async () => {
  const { page } = await openApp();
  await page.getByTestId('addFavoriteButton').click();
  await findPlace(page, 'Tindetoppen');
  await page.getByTestId('nameInput').fill('Hytta');
  await page.getByTestId('iconButton').click();
  await page.getByRole('button', { name: '😀' }).click();
  await checkAccessibility(page);
  await page.getByTestId('saveButton').click();

  await page.getByTestId('profileTab').click();
  await page.getByTestId('favoriteLocationsButton').click();
  await page.getByRole('button', { name: 'Legg til favorittsted' }).click();
  await findPlace(page, 'Kaiplassen');
  await page.getByTestId('saveButton').click();
  await page.getByTestId('changeOrderButton').click();
  await page.getByRole('button', { name: 'Flytt Kaiplassen opp' }).click();
  await page.getByRole('button', { name: 'Lagre' }).click();
  await page.getByTestId('favorite1').click();
  await page.getByTestId('deleteButton').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Slett' }).click();
  await page.getByTestId('favorite0').click();
  await page.getByTestId('nameInput').fill('Jobb');
  await page.getByTestId('saveButton').click();

  await page.getByTestId('assistantTab').click();
  await page.getByTestId('favoriteChip0').filter({ hasText: 'Jobb' }).click();
  await page.getByTestId('searchToButton').filter({ hasText: 'Kaiplassen' }).waitFor();
});

test('a stop that is pressed on the map shows its departures', async () => {
  const { page, letItBe, look } = await openApp('/', {
    colorScheme: 'dark',
    setUp: [['remote-config', { enable_posthog: true }]],
  });
  await letItBe('Monday 08:00');
  await page.getByTestId('mapTab').click();
  // The traveller stands beside it.
  await page.locator('[data-testid=mapView][aria-busy=false]').click();
  const stop = page.getByRole('dialog', { name: 'Storhamn rutebilstasjon' });
  await stop
    .getByRole('button', { name: /^Linje 1, Skogly via Sentrum/ })
    .first()
    .waitFor();
  await checkAccessibility(page);
  await stop.getByRole('button', { name: 'Reis til' }).click();
  await page.getByTestId('searchToButton').filter({ hasText: 'Storhamn rutebilstasjon' }).waitFor();
  // Sheets stand outside of all screens, and their presses are counted too.
  const readEvents = async () => (await look('events')).map(({ event }: { event: string }) => event);
  await expect.poll(readEvents).toContain('Map: Stop place travelTo button clicked');
});

test('a map that does not arrive is asked for again', async () => {
  const { page, change } = await openApp();
  await change('faults', [{ path: '/map-server/tilesets', times: 2, status: 503 }]);
  const tile = page.waitForRequest(/map-server\/tiles\//);
  await page.getByTestId('mapTab').click();
  await tile;
});

test('a map that arrives slowly can be used from its first tile on', async () => {
  const { page } = await openApp();
  const tiles: Route[] = [];
  await page.route(/map-server\/tiles\//, (tile) => void tiles.push(tile));
  await page.getByTestId('mapTab').click();
  const map = page.getByTestId('mapView');
  const sign = map.getByRole('progressbar', { includeHidden: true });
  await sign.waitFor();
  await expect.poll(() => tiles.length).toBeGreaterThan(1);
  await tiles[0]!.continue();
  await sign.waitFor({ state: 'detached' });
  expect(await map.getAttribute('aria-busy')).toBe('true');
});

test('whoever refuses to share the position can do so later', async () => {
  const { page } = await openApp('/', { sharesPosition: false });
  await page.getByTestId('departuresTab').click();
  const sharingButton = page.getByRole('button', { name: 'Del din posisjon' });
  await sharingButton.click();
  const advice = page.getByRole('alertdialog', { name: /i nettleserens innstillinger/ });
  await advice.getByRole('button', { name: 'OK' }).click();
  await page.context().grantPermissions(['geolocation']);
  await sharingButton.click();
  await page.getByRole('button', { name: /^Storhamn rutebilstasjon/ }).waitFor();
});
