import type { Page } from 'playwright-core';
import { expect, test, vi } from 'vitest';
import { createUserId, toAccountId } from '../sandbox/data/customers';
import { readCode } from '../sandbox/readCode';
import { checkAccessibility } from './checkAccessibility';
import { CODE, askForCode, enterCode, logIn, logOut } from './logIn';
import { openApp } from './openApp';

/** Has a ticket, uses a travel card, and has another phone. */
const PER = '90000007';
const LIV = '90000003';

type App = Awaited<ReturnType<typeof openApp>>;

/** What an inspector's device says of the only ticket. */
async function inspect({ page, post }: App) {
  await page.getByTestId('ticketsTab').click();
  // The shop is open while the tickets of a new login are under way.
  await page.getByTestId('activeTicketsTab').click();
  await page.getByText('Vis detaljer / kontroll').click();
  // As soon as it stands still.
  const code = await vi.waitUntil(async () => readCode(await page.screenshot()), { timeout: 60_000 });
  const verdict = await post('inspections', code);
  await page.getByRole('button', { name: 'Lukk' }).click();
  return verdict.json();
}

test('a traveller moves inspection between card and phones until no switch is left', async () => {
  const app = await openApp();
  const { page } = app;
  await page.getByTestId('profileTab').click();
  await page.getByTestId('loginButton').click();
  await askForCode(page, PER);
  await enterCode(page, CODE);

  // The app says at once that the tickets are elsewhere.
  await waitForPlace(page, 'Zolkort');
  await checkAccessibility(page);
  await choose(page, 'denne enheten');
  await waitForPlace(page, 'denne enheten');
  await page.getByTestId('nextButton').click();
  expect(await inspect(app)).toMatchObject({
    isGood: true,
    token: { name: expect.stringMatching(/^Chrome /) },
  });

  await page.getByTestId('profileTab').click();
  await page.getByTestId('travelTokenButton').click();
  await choose(page, 'Pers nettbrett');
  await waitForPlace(page, 'en annen enhet');
  await page.getByText('Du har 2 bytter igjen').waitFor();
  await choose(page, 'denne enheten');
  await waitForPlace(page, 'denne enheten');
  expect(await inspect(app)).toMatchObject({ isGood: true });

  await page.getByTestId('profileTab').click();
  await choose(page, 'Zolkort');
  await waitForPlace(page, 'Zolkort');
  await page.getByTestId('changeTokenButton').last().click();
  await page.getByText('Du kan ikke bytte flere ganger').last().waitFor();
  await checkAccessibility(page);
  expect(await page.getByTestId('confirmSelectionButton').isDisabled()).toBe(true);
});

/** The last one is in front: the tickets tab may show the same behind it. */
const waitForPlace = (page: Page, place: string) =>
  page.getByText(`Dine billetter er tilgjengelige fra ${place}`).last().waitFor();

async function choose(page: Page, name: string) {
  await page.getByTestId('changeTokenButton').last().click();
  await page.getByTestId(name === 'Zolkort' ? 'selectTravelcard' : 'selectMobile').click();
  if (name !== 'Zolkort') await page.getByTestId(new RegExp(`^radioButton.*${name}`)).click();
  await page.getByTestId('confirmSelectionButton').click();
}

test('a ticket has a code while the token service is down, and a log-out leaves no token behind', async () => {
  const app = await openApp('/', {
    setUp: [
      ['tickets', { phoneNumber: `+47${LIV}`, kind: 'single' }],
      ['faults', [{ path: '/operator-api/tokens', status: 500 }]],
    ],
  });
  const { page, change, look } = app;
  await page.getByTestId('profileTab').click();
  await logIn(page, LIV);
  expect(await inspect(app)).toMatchObject({ isGood: true, ticket: { id: expect.any(String) } });

  await page.getByTestId('profileTab').click();
  await page.getByTestId('travelTokenButton').click();
  await change('faults', []);
  await page.getByText('Klarer ikke hente informasjon om Zolkort / mobil').click();
  await waitForPlace(page, 'denne enheten');
  expect(await inspect(app)).toMatchObject({ isGood: true });

  const countTokens = async (): Promise<number> => {
    const tokens: { accountId: string }[] = await look('travel-tokens');
    return tokens.filter(({ accountId }) => accountId === toAccountId(createUserId(`+47${LIV}`))).length;
  };
  expect(await countTokens()).toBe(1);
  await page.getByTestId('profileTab').click();
  // Once more, for the top of the profile.
  await page.getByTestId('profileTab').click();
  await logOut(page);
  expect(await countTokens()).toBe(0);
});

test('whatever line, login service and clock do, a start leads to a ticket with a good code', async () => {
  const thisMonth = { phoneNumber: `+47${LIV}`, endsInMinutes: 14 * 24 * 60 };
  const app = await openApp('/', {
    setUp: [
      ['tickets', { ...thisMonth, kind: 'period' }],
      ['tickets', { ...thisMonth, kind: 'carnet' }],
    ],
  });
  const { page, change, look, letItBe } = app;
  const setWrongClock = (now: number) => page.clock.setSystemTime(now + 10 * 60_000);
  await setWrongClock(Date.now());
  await page.getByTestId('profileTab').click();
  await logIn(page, LIV);
  expect(await inspect(app)).toMatchObject({ isGood: true });

  const context = page.context();
  await context.route('**', (route) =>
    /fetch|xhr/.test(route.request().resourceType()) ? route.abort() : route.continue(),
  );
  // The login is over by now, and the settings are old.
  await setWrongClock(Date.parse(await letItBe('Monday 08:00')));
  await page.reload();
  expect(await inspect(app)).toMatchObject({ isGood: true });

  // A login service that is down logs nobody out. It must be so before there is a network: the page would renew the login.
  const body = { error: { code: 503, message: 'UNAVAILABLE' } };
  await change('faults', [{ path: '/securetoken.googleapis.com', status: 503, body }]);
  await context.unroute('**');
  // On a bad line scripts get lost, too: those of the login and of the tickets, twice each.
  await context.route(/sdk-/i, (route) => route.abort(), { times: 4 });
  await page.reload();
  await page.getByTestId('fareContract0').waitFor();
  expect(await inspect(app)).toMatchObject({ isGood: true });

  const services = ['/operator-api', '/google.firestore'];
  for (const name of ['identitytoolkit', 'securetoken', 'firebaseremoteconfig', 'firebaseinstallations']) {
    services.push(`/${name}.googleapis.com`);
  }
  await change(
    'faults',
    services.map((path) => ({ path, status: 'none' })),
  );
  // Somebody puts the phone's clock right while the app is closed.
  await page.clock.setSystemTime(await look('clock'));
  await page.reload();
  expect(await inspect(app)).toMatchObject({ isGood: true });
  const useButton = page.getByRole('button', { name: 'Aktivér enkeltbillett' });
  expect(await useButton.count()).toBe(0);

  // Back on a good line the operator says whose the punch card is, and the list of tickets stays open.
  await change('faults', []);
  await useButton.waitFor();
});
