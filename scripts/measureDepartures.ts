import type { Page } from 'playwright-core';
import type { EstimatedCall, NearestStops } from '../src/domain/transit/callTypes';
import { measureLongest } from './measureLongest';

const TICK_MS = 10_000;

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
    const answer: { quays: { estimatedCalls: EstimatedCall[] }[] } = await (
      await route.fetch({ url: url.href })
    ).json();
    const calls = answer.quays.flatMap(({ estimatedCalls }) => estimatedCalls);
    await route.fulfill({
      json: {
        quays: quayIds.map((id) => ({
          estimatedCalls: fill(departuresPerQuay, (index) =>
            moveCall(calls[index % calls.length]!, id, index),
          ),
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

/** The longest run of scripts while times move on and new ones arrive, with 100 departures from 10 quays. */
export async function measureDepartureTicks(page: Page) {
  await page.clock.install();
  await openStopPlace(page, 10, 10);
  return measureLongest('FunctionCall', page, async () => {
    // Every third tick also asks for new times.
    for (let tick = 0; tick < 3; tick++) {
      await page.waitForTimeout(500);
      await page.clock.fastForward(TICK_MS);
    }
    await page.waitForTimeout(500);
  });
}

/** The longest block while one scrolls through 1,000 departures from one quay, as fast as a thumb in a hurry. */
export async function measureScrollingDepartures(page: Page) {
  await openStopPlace(page, 1, 1000);
  await page.getByTestId('quaySelectionButton').click();
  await page.getByTestId('estimatedCallItem').first().waitFor();
  return measureLongest('RunTask', page, () =>
    page.getByTestId('departuresContentView').evaluate(async (list) => {
      while (list.scrollTop + list.clientHeight < list.scrollHeight - 1) {
        list.scrollBy(0, 80);
        await new Promise(requestAnimationFrame);
      }
    }),
  );
}
