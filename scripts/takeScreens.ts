/** Takes the picture of the README anew: `npx tsx scripts/takeScreens.ts` */
import { rmSync } from 'node:fs';
import { type Page, chromium } from 'playwright-core';
import { findPlace } from '../journeys/findPlace';
import { logIn } from '../journeys/logIn';
import { exportApp, findChromium } from '../journeys/setup';
import { startSandbox } from '../sandbox/startSandbox';
import { openDoor } from '../sandbox/testing/openDoor';

const PICTURE = 'docs/screens.png';
const LIV = '90000003';
const SCREEN = { width: 390, height: 844 };
const GAP = 40;

/** Each leads from the tabs to something worth seeing. */
const screens: ((page: Page) => Promise<void>)[] = [
  async (page) => {
    await page.getByTestId('searchToButton').click();
    await findPlace(page, 'Austmarka');
    await page.getByTestId('resultsLoaded').waitFor();
  },
  async (page) => {
    await page.getByTestId('departuresTab').click();
    await page.getByTestId('stopPlaceItem0').click();
    await page.getByTestId('estimatedCallItem').first().waitFor();
  },
  async (page) => {
    await page.getByTestId('mapTab').click();
    await page.locator('[data-testid=mapView][aria-busy=false]').waitFor();
  },
  async (page) => {
    await page.getByTestId('profileTab').click();
    await logIn(page, LIV);
    await page.getByTestId('ticketsTab').click();
    await page.getByTestId('activeTicketsTab').click();
    await page.getByTestId('ticket0Details').click();
    await page.locator('[data-testid=mobileTokenBarcode] img').waitFor();
  },
];

async function takeScreens(appFolder: string) {
  const sandbox = await startSandbox({ appFolder });
  const door = await openDoor(sandbox.url);
  const now: string = await (await door.change('clock', 'Monday 08:00')).json();
  await door.post('tickets', { phoneNumber: `+47${LIV}` });
  const browser = await chromium.launch({ executablePath: findChromium() });
  const phone = await browser.newContext({
    baseURL: sandbox.url,
    viewport: SCREEN,
    locale: 'en-GB',
    geolocation: { latitude: 62.40271, longitude: 6.21967 },
    permissions: ['geolocation'],
  });
  await phone.addInitScript(() => {
    for (const step of ['', 'location_when_in_use_permission_']) {
      localStorage.setItem(`@ORV_${step}onboarded`, 'true');
    }
  });

  const pictures: string[] = [];
  for (const openScreen of screens) {
    const page = await phone.newPage();
    await page.clock.setSystemTime(now);
    await page.goto('/');
    await openScreen(page);
    // What still moves comes to rest.
    await page.waitForTimeout(3000);
    pictures.push((await page.screenshot()).toString('base64'));
    await page.close();
  }

  const wall = await browser.newPage({
    viewport: { width: screens.length * (SCREEN.width + GAP) + GAP, height: SCREEN.height + 2 * GAP },
  });
  const images = pictures.map((picture) => `<img src="data:image/png;base64,${picture}">`);
  await wall.setContent(`<style>
    body { display: flex; gap: ${GAP}px; margin: ${GAP}px; }
    img { border-radius: 28px; outline: 6px solid #0b0d0f; }
  </style>${images.join('')}`);
  await wall.screenshot({ path: PICTURE, omitBackground: true });
  await browser.close();
  sandbox.stop();
}

const appFolder = exportApp();
takeScreens(appFolder).finally(() => rmSync(appFolder, { recursive: true }));
