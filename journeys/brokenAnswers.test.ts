import { expect, test } from 'vitest';
import { createUserId } from '../sandbox/data/customers';
import { findPlace } from './findPlace';
import { logIn } from './logIn';
import { openApp } from './openApp';

const EVA = '+4790000004';

const api = '/operator-api';
/** One item of each list lacks what it can't do without. */
const faults = [
  { path: `${api}/bff/v2/departures/stops-nearest`, changes: { 'nearest.edges[1].node.place': null } },
  {
    path: `${api}/bff/v2/departures/departures`,
    changes: { 'quays[].estimatedCalls[0].serviceJourney': null },
  },
  {
    path: `${api}/bff/v2/departure-favorites`,
    changes: { 'data[].quays[].group[].departures[0].time': null },
  },
  { path: `${api}/bff/v2/trips`, changes: { 'trip.tripPatterns[0].legs': null } },
  { path: `${api}/product/v1`, changes: { '[1].limitations': null } },
  { path: `${api}/ticket/v3/recent`, changes: { '[0].created_at': null } },
  { path: `${api}/ticket/v3/recurring-payments`, changes: { '[0].id': null } },
];
const documents = {
  'configuration/referenceData': {
    'preassignedFareProducts_v2[1].limitations': null,
    'tariffZones[0].geometry': null,
    'userProfiles[1].userTypeString': null,
  },
  'configuration/travelSearchFilters': { 'transportModes[1].text': [{}] },
  'configuration/fareProductTypeConfigs': { 'fareProductTypeConfigs[1].configuration': null },
};

test('one broken item in each list takes nothing else along', async () => {
  const { page, patch, post, letItBe } = await openApp('/', { setUp: [['faults', faults]] });
  await letItBe('Monday 08:00');
  for (const [path, changes] of Object.entries(documents)) await patch(`documents/${path}`, changes);
  const [ticket] = await (await post('tickets', { phoneNumber: EVA, kind: 'hour24' })).json();
  const tickets = `documents/customers/${createUserId(EVA)}/fareContracts`;
  await patch(`${tickets}/${ticket.id}`, { travelRights: null });
  await page.getByTestId('profileTab').click();
  await logIn(page, EVA);

  await page.getByTestId('assistantTab').click();
  // A mouse could miss it while the tickets above are drawn, and the keyboard's focus may yet move to the title.
  await page.getByTestId('addFavoriteDeparture').dispatchEvent('click');
  await page.getByRole('button', { name: /^Storhamn rutebilstasjon/ }).click();
  const departure = page.getByRole('button', { name: /^Linje 100, Breidal/ });
  await departure.first().click();
  await page.getByTestId('onlySelectedDeparture').click();
  await page.getByTestId('confirmButton').click();
  await page.getByTestId('favoriteDepartures').getByText('100 Breidal').waitFor();
  await page.getByTestId('searchToButton').click();
  await findPlace(page, 'Austmarka');
  await page.getByRole('button', { name: /^Reiseresultat 1 / }).waitFor();

  await page.getByTestId('ticketsTab').click();
  await page.getByTestId('activeTicketsTab').click();
  await page.getByTestId('ticket0').waitFor();
  await page.getByTestId('purchaseTab').click();
  await page
    .getByRole('button', { name: /^Gjenta kjøp/ })
    .first()
    .waitFor();
  await page.getByTestId('singleFareProduct').click();
  await page.getByTestId('closePopover').click();
  await page.getByTestId('goToPaymentButton').click();
  await page.getByTestId('choosePaymentMethodButton').click();
  await page.getByTestId('recurringPayment0').waitFor();
  expect(await page.getByTestId('recurringPayment1').count()).toBe(0);
});
