import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { landmarks } from '../sandbox/data/network/landmarks';
import { checkAccessibility } from './checkAccessibility';
import { logIn, logOut } from './logIn';
import { openApp } from './openApp';

/** Has two stored cards. */
const EVA = '90000004';

type App = Awaited<ReturnType<typeof openApp>>;

async function openMap(page: Page) {
  await page.getByTestId('mapTab').click();
  await page.locator('[data-testid=mapView][aria-busy=false]').waitFor();
}

async function logInAndOpenMap({ page, letItBe }: App) {
  await page.getByTestId('profileTab').click();
  await logIn(page, EVA);
  // Vehicles stand still around a full hour.
  await letItBe('Monday 08:00');
  await openMap(page);
}

interface Scooter {
  lat: number;
  lon: number;
  system: { id: string };
  currentFuelPercent: number;
}

const POSITION = { lat: 62.40271, lon: 6.21967 };
/** The map opens with the traveller in the middle, and shows as many degrees to the north and south of them. */
const DEGREES_IN_SIGHT = 0.003;

/** Presses on a scooter near the traveller that is rented in the app and has so much charge. */
async function pressOnScooter(page: Page, hasCharge: (percent: number) => boolean) {
  const { lat, lon } = POSITION;
  const answer = await page.request.get(
    `/operator-api/bff/v2/mobility/vehicles_v2?lat=${lat}&lon=${lon}&range=300&includeScooters=true`,
  );
  const { scooters }: { scooters: Scooter[] } = await answer.json();
  const map = page.getByTestId('mapView');
  const { width, height } = (await map.boundingBox())!;
  const pixelsToNorth = height / 2 / DEGREES_IN_SIGHT;
  const pixelsToEast = pixelsToNorth * Math.cos((lat * Math.PI) / 180);
  const [position] = scooters
    .filter(({ system, currentFuelPercent }) => system.id === 'kystspark' && hasCharge(currentFuelPercent))
    .map((scooter) => ({
      x: width / 2 + (scooter.lon - lon) * pixelsToEast,
      y: height / 2 - (scooter.lat - lat) * pixelsToNorth,
    }))
    .filter(({ x, y }) => x > 0 && x < width && y > 0 && y < height);
  await map.click({ position });
}

async function acceptTerms(page: Page) {
  await page.getByRole('button', { name: 'Fullfør steg' }).click();
  await checkAccessibility(page);
  await page.getByTestId('shmoTermsButton').click();
}

async function endTrip(page: Page) {
  await page.getByTestId('endTripButton').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Avslutt turen' }).click();
}

/** This browser has no camera. */
async function sendPhoto(page: Page) {
  const choosing = page.waitForEvent('filechooser');
  await page.getByTestId('choosePhotoButton').click();
  await (
    await choosing
  ).setFiles({
    name: 'scooter.png',
    mimeType: 'image/png',
    buffer: await page.screenshot(),
  });
  await page.getByTestId('confirmPhotoButton').click();
}

const getStates = async ({ look }: App) =>
  (await look('scooter-rides')).map(({ state }: { state: string }) => state);

/** What the ride costs grows with each minute that the test takes. */
const waitForPrice = ({ page, look }: App) =>
  expect
    .poll(async () => {
      const [ride]: { pricing: { currentAmount: number } }[] = await look('scooter-rides');
      return page.getByText(`${ride!.pricing.currentAmount.toFixed(2)} kr`).isVisible();
    })
    .toBe(true);

const losesAnswers = [
  { path: '/operator-api/mobility/v1/bookings/', method: 'POST', status: 502, isDone: true },
];

test('a traveller rides a scooter from the map, and ends the trip with a photo, though all answers get lost', async () => {
  const app = await openApp();
  const { page, letItBe } = app;
  await logInAndOpenMap(app);
  await pressOnScooter(page, (percent) => percent > 10);
  await acceptTerms(page);
  await page.getByTestId('startTripButton').waitFor();
  await checkAccessibility(page);
  await app.change('faults', losesAnswers);
  await page.getByTestId('startTripButton').click({ clickCount: 2 });
  await page.getByTestId('endTripButton').waitFor();
  await checkAccessibility(page);
  expect(await getStates(app)).toEqual(['IN_USE']);

  await letItBe('Monday 08:10');
  await waitForPrice(app);
  await endTrip(page);
  await page.getByTestId('choosePhotoButton').waitFor();
  await checkAccessibility(page);
  await sendPhoto(page);
  await page.locator(':focus', { hasText: 'Tur avsluttet' }).waitFor();
  await waitForPrice(app);
  await checkAccessibility(page);
  expect(await getStates(app)).toEqual(['FINISHED']);
  await page.getByTestId('closeButton').click();
  await page.getByRole('button', { name: 'Skann' }).waitFor();
  await page.locator(':focus[aria-label="Min posisjon"]').waitFor();
});

test('a trip stays in sight though its start was never answered and the app was closed, and for nobody else', async () => {
  const app = await openApp();
  const { page, change } = app;
  await logInAndOpenMap(app);
  await pressOnScooter(page, (percent) => percent > 10);
  await acceptTerms(page);
  await page.getByTestId('startTripButton').waitFor();
  await change('faults', [{ path: '/operator-api/mobility/v1/bookings', status: 'none', isDone: true }]);
  await page.getByTestId('startTripButton').click();
  await expect.poll(() => getStates(app)).toEqual(['IN_USE']);

  await page.reload();
  await openMap(page);
  await page.getByRole('button', { name: 'Starter tur' }).click();
  await page.getByText('Den kan være i gang og koste penger.').waitFor();
  await checkAccessibility(page);
  await page.getByTestId('scooterHelpButton').click();
  await page.getByTestId('contactOperatorButton').waitFor();
  await page.getByRole('button', { name: 'Lukk' }).click();

  await change('faults', []);
  await page.getByTestId('endTripButton').click();
  await page.getByRole('alertdialog').waitFor();
  const otherWindow = await page.context().newPage();
  await otherWindow.goto('/');
  await otherWindow.getByTestId('profileTab').click();
  await otherWindow.getByTestId('logoutButton').click();
  await otherWindow.getByText('Du har startet en tur med elsparkesykkel.').waitFor();
  await otherWindow.getByRole('alertdialog').getByRole('button', { name: 'Avbryt' }).click();
  await logOut(otherWindow);
  await page.bringToFront();
  await page.getByTestId('endTripButton').waitFor({ state: 'detached' });
  await page.getByRole('alertdialog').waitFor({ state: 'detached' });
  await openMap(page);
  await page.getByRole('button', { name: 'Skann' }).waitFor();
  await page.getByTestId('profileTab').click();
  await logIn(page, EVA);
  await openMap(page);
  await page.getByTestId('endTripButton').waitFor();
});

test('a scooter without charge says so, and starts no trip', async () => {
  const app = await openApp('/', { colorScheme: 'dark' });
  await logInAndOpenMap(app);
  await pressOnScooter(app.page, (percent) => percent < 10);
  await acceptTerms(app.page);
  await app.page.getByTestId('startTripButton').click();
  await app.page.getByText('Sparkesykkelen har for lite strøm.').waitFor();
  await checkAccessibility(app.page);
  expect(await getStates(app)).toEqual([]);
});

test('a trip is found again in whatever state the app was closed', async () => {
  const app = await openApp();
  const { page, change } = app;
  await logInAndOpenMap(app);
  for (const state of ['IN_USE', 'PAUSED', 'FINISHING']) {
    await change('scooter-rides', { phoneNumber: `+47${EVA}`, state, minutes: 4 });
    await page.reload();
    await openMap(page);
    await page.getByTestId('endTripButton').waitFor();

    // Nothing that is pressed takes the trip away.
    await page.getByTestId('mapView').click({ position: { x: 100, y: 100 } });
    await page.getByRole('button', { name: 'Sanntidskart' }).click();
    await page.getByRole('dialog', { name: 'Sanntidskart' }).getByTestId('closeButton').click();
    await page.getByTestId('closeButton').click();
    await page.getByRole('button', { name: 'Avslutt tur' }).click();
    await page.getByTestId('endTripButton').waitFor();
  }
  // Only the photo is missing.
  await page.getByTestId('endTripButton').click();
  await page.getByTestId('choosePhotoButton').waitFor();
  await page.getByTestId('lhb').last().click();
  await page.getByTestId('endTripButton').click();
  await sendPhoto(page);
  await page.getByText('Tur avsluttet').waitFor();
  expect(await getStates(app)).toEqual(['FINISHED']);
});

test('on a trip the map tells what is allowed where it is pressed', async () => {
  const app = await openApp();
  const { page, change } = app;
  await change('scooter-rides', { phoneNumber: `+47${EVA}`, state: 'IN_USE' });
  await logInAndOpenMap(app);
  await page.getByTestId('endTripButton').waitFor();
  await page.getByTestId('closeButton').click();

  const map = page.getByTestId('mapView');
  const { width, height } = (await map.boundingBox())!;
  const findPlace = (name: string) => landmarks.find((landmark) => landmark.name === name)!.position;
  for (const [[longitude, latitude], rule] of [
    [findPlace('Storhamn sjukehus'), 'Du kan ikke kjøre inn i dette området'],
    [findPlace('Biblioteket'), 'Du kan ikke parkere i dette området'],
    [[POSITION.lon, POSITION.lat], 'Farten blir redusert i dette området'],
  ] as const) {
    await page.context().setGeolocation({ longitude, latitude });
    // A press may stop the map on its way to the traveller, and two at once would bring it closer.
    await expect
      .poll(
        async () => {
          await map.click({ position: { x: width / 2, y: height / 2 + 80 } });
          const isTold = await page.getByText(rule).first().isVisible();
          if (!isTold) await page.getByRole('button', { name: 'Min posisjon' }).click();
          return isTold;
        },
        { interval: 2000 },
      )
      .toBe(true);
  }
});
