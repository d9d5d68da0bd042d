import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { checkAccessibility } from './checkAccessibility';
import { findPlace } from './findPlace';
import { openApp } from './openApp';

/** Without a start, from where the traveller is. */
async function planTrip(page: Page, { from, to }: { from?: string; to: string }) {
  if (from) {
    await page.getByTestId('searchFromButton').click();
    await findPlace(page, from);
  }
  await page.getByTestId('searchToButton').click();
  await findPlace(page, to);
}

test('a traveller plans to be at a stop by tomorrow, and sees every trip there is', async () => {
  const { page, change, letItBe } = await openApp();
  await letItBe('Monday 08:00');
  await planTrip(page, { to: 'Austmarka' });
  await page.getByTestId('dashboardDateTimePicker').click();
  await page.getByRole('radio', { name: 'Ankomsttid' }).click();
  await page.getByRole('spinbutton', { name: 'Dag' }).press('ArrowUp');
  await page.getByRole('button', { name: 'Bekreft' }).click();
  await page.getByRole('heading', { name: /^I morgen/ }).waitFor();
  await page.getByRole('button', { name: /^Reiseresultat 1 .* ankomst klokken 07:58/ }).waitFor();

  const trips = page.getByTestId(/^tripSearchSearchResult\d+$/);
  const moreButton = page.getByRole('button', { name: 'Last inn flere reiseforslag' });
  // A mouse could miss it while the trips above are drawn.
  const loadMore = () => moreButton.press('Enter');
  await moreButton.waitFor();
  await checkAccessibility(page);
  const count = await trips.count();
  await loadMore();
  await trips.nth(count).waitFor();
  await moreButton.waitFor();
  const lastPage = { trip: { tripPatterns: [] } };
  await change('faults', [{ path: '/operator-api/bff/v2/trips', status: 200, body: lastPage }]);
  await loadMore();
  await moreButton.waitFor({ state: 'detached' });
  expect(await trips.count()).toBeGreaterThan(count);
});

test('a traveller leaves out the buses, in later searches too, until they are wanted again', async () => {
  const { page, letItBe } = await openApp();
  await letItBe('Monday 08:00');
  const bus = page.getByRole('button', { name: /^Reiseresultat .* Bussnummer 2 / }).first();
  const train = page.getByRole('button', { name: /^Reiseresultat .* Tognummer R1 / }).first();
  await planTrip(page, { to: 'Austmarka' });
  await bus.waitFor();
  await page.getByTestId('filterButton').click();
  await page.getByRole('switch', { name: 'Buss', exact: true }).click();
  await page.getByTestId('saveFilter').click();
  await checkAccessibility(page);
  await page.getByTestId('confirmButton').click();
  await page.locator('[data-testid=filterButton]:focus').waitFor();
  // What was read aloud does not stay in the page.
  await page.locator('body > [aria-live]:empty').waitFor({ state: 'attached' });
  await bus.waitFor({ state: 'detached' });
  await train.waitFor();

  await page.reload();
  await planTrip(page, { to: 'Austmarka' });
  await train.waitFor();
  expect(await bus.count()).toBe(0);
  await page.getByTestId('selectedFilterButton').click();
  await bus.waitFor();
});

test('a trip tells what has become of it since it was found', async () => {
  const { page, change, letItBe } = await openApp('/', { colorScheme: 'dark' });
  await letItBe('Monday 08:00');
  await planTrip(page, { to: 'Austmarka' });
  const trip = page.getByRole('button', { name: /^Reiseresultat .* Bussnummer 2 / }).first();
  await trip.waitFor();
  await change('disruptions', [{ line: '2', cancelledStops: 'all', incident: 'Elg i vegen' }]);
  await trip.click();
  await page.getByText('Avgangen fra denne holdeplassen er kansellert.').waitFor();
  await page.getByRole('button', { name: /Elg i vegen/ }).waitFor();
  await checkAccessibility(page);

  await page.getByRole('button', { name: 'Tilbake' }).click();
  await change('faults', [{ path: '/operator-api/bff/v2/singleTrip', status: 410 }]);
  await trip.click();
  await page.getByText('Vi kunne ikke oppdatere reiseforslaget ditt').first().waitFor();
});

test('a traveller sees their bus come closer on the map', async () => {
  const { page, letItBe } = await openApp();
  await letItBe('Monday 08:00');
  await planTrip(page, { to: 'Austmarka' });
  await page
    .getByRole('button', { name: /^Reiseresultat .* Bussnummer 2 / })
    .first()
    .click();
  await page.getByRole('button', { name: 'Følg buss' }).click();
  const map = page.getByTestId('travelDetailsMap');
  await map.getByRole('button', { name: 'Følg buss' }).waitFor();
  // The browser may tell the traveller's place later than the operator the bus's.
  await map.locator('.maplibregl-marker').nth(1).waitFor();
  // The map moves with the bus, and so the traveller's own place on it tells.
  const getDistance = () =>
    map.evaluate((element) => {
      const markers = [...element.querySelectorAll('.maplibregl-marker')];
      const [traveller, bus] = markers.map((marker) => marker.getBoundingClientRect());
      return Math.round(Math.hypot(bus!.x - traveller!.x, bus!.y - traveller!.y));
    });
  const distance = await getDistance();
  await expect.poll(getDistance).toBeLessThan(distance - 3);
});

test('a bus that only comes when it is ordered tells how, and until when', async () => {
  const { page, letItBe } = await openApp();
  await letItBe('Monday 08:00');
  await planTrip(page, { from: 'Ytterstranda', to: 'Nordøya' });
  await page.getByRole('button', { name: /^Reiseresultat 1 Krever reservasjon/ }).click();
  await page.getByText('krever reservasjon innen i dag kl. 08:10').waitFor();
  await page.getByRole('link', { name: 'Reserver på nett' }).waitFor();
  await checkAccessibility(page);
});
