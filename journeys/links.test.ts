import { expect, test } from 'vitest';
import { stopPlaces } from '../sandbox/data/network/network';
import { checkAccessibility } from './checkAccessibility';
import { openApp } from './openApp';

const startWith = (link: string) => `/?${new URLSearchParams({ link })}`;

test('a link starts the app where it leads, with a way back', async () => {
  const { page, letItBe } = await openApp(startWith('orv://widget/privacy'), { colorScheme: 'dark' });
  const back = () => page.getByRole('button', { name: 'Tilbake' }).click();
  await page.getByRole('heading', { name: 'Personvern' }).waitFor();
  await back();
  await page.getByRole('heading', { name: 'Min profil' }).waitFor();

  const date = await letItBe('Monday 08:00');
  const stop = stopPlaces.find(({ name }) => name === 'Storhamn rutebilstasjon')!;
  const departure = new URLSearchParams({
    stopId: stop.id,
    stopName: stop.name,
    quayId: stop.quays[1]!.id,
    serviceJourneyId: 'ORV:ServiceJourney:100-outbound-0810',
    serviceDate: date.slice(0, 10),
    date,
  });
  await page.goto(startWith(`orv://widget/details?${departure}`));
  await page.getByRole('heading', { name: /^Linje 100/ }).waitFor();
  await checkAccessibility(page);
  await back();
  await page.getByRole('button', { name: `${stop.name} B`, pressed: true }).waitFor();
});

test('a link leads through the running app', async () => {
  const { page } = await openApp();
  const follow = (link: string) =>
    page.evaluate((address) => window.postMessage(address, location.origin), link);
  await page.getByTestId('profileTab').click();
  await follow('orv://widget/addFavoriteDeparture');
  await page.getByRole('button', { name: /^Storhamn rutebilstasjon/ }).waitFor();
  await follow('orv://ticketing');
  await page.getByRole('tab', { name: 'Billetter', selected: true }).waitFor();
});

test('in a wide window the app stands in the frame of a phone, and follows a link there', async () => {
  const { page } = await openApp('/?gallery');
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.goto(startWith('orv://profile'));
  const app = page.frameLocator('iframe');
  await app.getByRole('heading', { name: 'Min profil' }).waitFor();
  expect(await app.locator('body').boundingBox()).toMatchObject({ width: 390 });
  await page.goBack();
  await page.waitForURL('/?gallery');

  await page.setViewportSize({ width: 844, height: 390 }); // A phone, held sideways.
  await page.goto('/');
  await page.getByTestId('assistantTab').waitFor();
});
