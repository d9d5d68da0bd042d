import type { Page } from 'playwright-core';
import type { Departures, EstimatedCall, NearestStops } from '../src/features/departures/types';

const TICK_MS = 10_000;
const LIST = '[data-testid=departuresContentView]';

/** Opens the nearest stop place from the start page of the app, as if it had this many quays and departures. */
async function openStopPlace(page: Page, numberOfQuays: number, departuresPerQuay: number) {
  await page.route('**/departures/stops-nearest?*', async (route) => {
    const stops: NearestStops = await (await route.fetch()).json();
    for (const { node } of stops.nearest?.edges ?? []) {
      const [quay] = node?.place?.quays ?? [];
      if (!quay) continue;
      node!.place!.quays = fill(numberOfQuays, (index) => ({
        ...quay,
        id: `${quay.id}-${index}`,
        publicCode: `${index + 1}`,
      }));
    }
    await route.fulfill({ json: stops });
  });
  await page.route('**/departures/departures?*', async (route) => {
    const quayIds = new URL(route.request().url()).searchParams.getAll('ids');
    const [realId = ''] = quayIds[0]!.split(/-\d+$/);
    const url = new URL(route.request().url());
    url.searchParams.delete('ids');
    url.searchParams.set('ids', realId);
    const { quays }: Departures = await (await route.fetch({ url: url.href })).json();
    const calls = quays?.flatMap(({ estimatedCalls = [] }) => estimatedCalls) ?? [];
    await route.fulfill({
      json: {
        quays: quayIds.map((id) => ({
          estimatedCalls: fill(departuresPerQuay, (index) => moveCall(calls[index % calls.length]!, id, index)),
        })),
      },
    });
  });
  await page.getByRole('tab', { name: 'Avganger' }).click();
  await page.getByTestId('stopPlaceItem0').click();
  await page.getByTestId('estimatedCallItem').first().waitFor();
}

const fill = <Item>(length: number, create: (index: number) => Item) =>
  Array.from({ length }, (_, index) => create(index));

/** One leaves every half minute. */
function moveCall(call: EstimatedCall, quayId: string, index: number): EstimatedCall {
  const time = new Date(Date.now() + index * 30_000).toISOString();
  return {
    ...call,
    aimedDepartureTime: time,
    expectedDepartureTime: time,
    quay: { ...call.quay, id: quayId },
    serviceJourney: { ...call.serviceJourney, id: `${call.serviceJourney.id}-${index}` },
  };
}

/** How long scripts run when the clock moves on, with 100 departures from 10 quays on the screen, in milliseconds. */
export async function measureTick(page: Page) {
  await openStopPlace(page, 10, 10);
  const list = page.locator(LIST);
  // As many rows as there can be are drawn in the middle.
  await list.evaluate((element) => element.scrollTo(0, element.scrollHeight / 2));
  await page.waitForTimeout(TICK_MS / 2);

  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Performance.enable');
  const readScriptTime = async () => {
    const { metrics } = await devTools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'ScriptDuration')!.value * 1000;
  };
  // Every third tick also brings new times.
  let longest = 0;
  for (let tick = 0; tick < 3; tick++) {
    const before = await readScriptTime();
    await page.waitForTimeout(TICK_MS);
    longest = Math.max(longest, (await readScriptTime()) - before);
  }
  return longest;
}

/** The longest block of the main thread while one scrolls through 1,000 departures of a quay, in milliseconds. */
export async function measureScrolling(page: Page) {
  await openStopPlace(page, 1, 1000);
  await page.getByTestId('quaySelectionButton').click();
  await page.getByTestId('estimatedCallItem').first().waitFor();
  return page.locator(LIST).evaluate(async (list) => {
    let longest = 0;
    let lastPicture = performance.now();
    while (list.scrollTop + list.clientHeight < list.scrollHeight - 1) {
      // As fast as a thumb that is in a hurry.
      list.scrollBy(0, 80);
      const picture = await new Promise(requestAnimationFrame);
      longest = Math.max(longest, picture - lastPicture);
      lastPicture = picture;
    }
    return longest;
  });
}
