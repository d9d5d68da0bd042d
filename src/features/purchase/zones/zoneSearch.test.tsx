/*
 * Plays the zone search of a purchase through rendered routes, from the opened map screen to the
 * params that the overview route gets on saving. chooseZones sets up a journey from zone A to zone
 * A, the presses and the search field change it, and save finishes it and returns both ends in
 * short form. The tests with stops also give operator an answer of their own before the routes are
 * rendered.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { navigationRef } from '@/core/navigation/openRoute';
import { getOpenRoutes, operator, renderRoutes } from '@/testing/renderRoutes';
import { Root_PurchaseTariffZonesSearchByTextScreen } from '../search/Root_PurchaseTariffZonesSearchByTextScreen';
import { adult, createProduct, createProductType, zoneA, zoneB, zoneC } from '../testProducts';
import { Root_PurchaseTariffZonesSearchByMapScreen } from './Root_PurchaseTariffZonesSearchByMapScreen';

// Vitest moves this call above the imports, so the map screen gets the mocked map although it is
// imported further up.
vi.mock('./ZoneMap');

/** With a screen reader on, the zones are a list. */
async function chooseZones(zoneSelectionMode: 'multiple' | 'single-zone') {
  const fareProductTypeConfig = createProductType('single', { zoneSelectionMode });
  const preassignedFareProduct = createProduct('single');
  // Both ends start in zone A, so an end that a test has not touched can be told by its A.
  const selection = {
    fareProductTypeConfig,
    preassignedFareProduct,
    zones: { from: zoneA, to: zoneA },
    userProfilesWithCount: [{ ...adult, count: 1 }],
  };
  // The overview lies beneath the map screen in the stack, which gives saving a route to return
  // to.
  await renderRoutes(
    {
      // Draws nothing, as the tests look at the params of this route and not at its content.
      Root_PurchaseOverviewScreen: () => null,
      Root_PurchaseTariffZonesSearchByMapScreen,
      Root_PurchaseTariffZonesSearchByTextScreen,
    },
    [
      { name: 'Root_PurchaseOverviewScreen', params: { mode: 'TravelSearch' } },
      { name: 'Root_PurchaseTariffZonesSearchByMapScreen', params: { selection } },
    ],
    {
      isScreenReaderEnabled: true,
      language: 'en',
      configuration: {
        fareProductTypeConfigs: [fareProductTypeConfig],
        preassignedFareProducts: [preassignedFareProduct],
        tariffZones: [zoneA, zoneB, zoneC],
        userProfiles: [adult],
      },
    },
  );
}

/**
 * Waits for the button to appear, so a press can directly follow one that opens another screen.
 */
const press = async (testID: string) => fireEvent.click(await screen.findByTestId(testID));

/** What the overview gets. */
async function save() {
  // The params may be read only once the overview is the sole open route; before that the current
  // route is still a search screen.
  await press('saveZonesButton');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['Root_PurchaseOverviewScreen']));
  const { selection, ...params } = navigationRef.getCurrentRoute()!.params as never as {
    selection: { zones: Record<'from' | 'to', { id: string; venueName?: string }> };
  };
  const { from, to } = selection.zones;
  // The overview was opened with the mode TravelSearch, so Ticket shows that saving has replaced
  // its params. Taking selection out first lets this comparison catch any further param.
  expect(params).toEqual({ mode: 'Ticket', onFocusElement: 'zones' });
  // A stop is named by its venue, a plain zone by its id: zone A and the stop Harbour in zone B
  // give ['A', 'Harbour'].
  return [from, to].map(({ id, venueName }) => venueName ?? id);
}

// The journey goes from A–A to A–B with the first press and to C–B with the second.
test('the first press changes where the journey ends, the next where it begins', async () => {
  await chooseZones('multiple');
  await press('tariffZoneBButton');
  expect(screen.getByTestId('searchFromButton').textContent).toBe('FromZone A');
  expect(screen.getByTestId('searchToButton').textContent).toBe('ToZone B');
  await press('tariffZoneCButton');
  expect(await save()).toEqual(['C', 'B']);
});

// Here both ends move together, so the last press leaves C–C and there is no button for a separate
// end.
test('each press changes all of a ticket for one zone', async () => {
  await chooseZones('single-zone');
  await press('tariffZoneBButton');
  expect(screen.queryByTestId('searchToButton')).toBeNull();
  await press('tariffZoneCButton');
  expect(await save()).toEqual(['C', 'C']);
});

// Harbour lists C before B, while the configuration has B before C. The expected Zone B therefore
// tells the two orders apart. The stop in an unknown zone comes first in the answer, yet the first
// result is Harbour.
test('a stop stands for the first zone that the ticket is sold for', async () => {
  const place = (name: string, ...tariff_zones: string[]) => ({
    geometry: { coordinates: [5, 5] },
    properties: { id: name, name, label: name, layer: 'venue', tariff_zones },
  });
  // Requests other than the stop search stay pending, so they can neither fail nor change what is
  // on the screen.
  operator.mockImplementation(async (request) =>
    request.includes('geocoder/features')
      ? [place('Far away', 'elsewhere'), place('Harbour', 'C', 'B')]
      : new Promise(() => {}),
  );
  await chooseZones('multiple');
  await press('searchToButton');
  fireEvent.change(await screen.findByTestId('searchInput'), { target: { value: 'har' } });
  await press('venueResult0');
  expect((await screen.findByTestId('searchToButton')).textContent).toBe('ToHarbour (Zone B)');
  expect(await save()).toEqual(['A', 'Harbour']);
});

test('a search after one without hits says that it is under way', async () => {
  // Keeps the resolve function of each search, so that the test decides when, and whether, an
  // answer comes.
  const answers: ((places: unknown[]) => void)[] = [];
  operator.mockImplementation((request) =>
    request.includes('geocoder/features')
      ? new Promise((resolve) => answers.push(resolve))
      : new Promise(() => {}),
  );
  await chooseZones('multiple');
  await press('searchToButton');
  const type = async (value: string) =>
    fireEvent.change(await screen.findByTestId('searchInput'), { target: { value } });
  await type('Now');
  // The request must have gone out before it is answered, as answers[0] does not exist until then.
  await expect.poll(() => answers.length).toBe(1);
  answers[0]!([]);
  await screen.findByText('No search results to display');
  await type('Nowhere');
  // The second search is never answered. The screen thus stays in the state under test: progress
  // is shown and the message of the first search is gone.
  await expect.poll(() => answers.length).toBe(2);
  await screen.findByRole('progressbar');
  expect(screen.queryByText('No search results to display')).toBeNull();
});
