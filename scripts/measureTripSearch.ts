import type { Page } from 'playwright-core';

const RESULT = '[data-testid^=tripSearchSearchResult]';

/** Begins on the start page of the app. */
async function searchTrips(page: Page) {
  const places = { searchFromButton: 'Storhamn', searchToButton: 'Fjellsida' };
  for (const [field, place] of Object.entries(places)) {
    await page.getByTestId(field).click();
    await page.getByTestId('locationSearchInput').fill(place);
    await page.getByTestId('locationSearchItem0').filter({ hasText: place }).click();
  }
}

/** How long it takes from the server's first answer to the picture with the first trip, in milliseconds. */
export async function measureFirstTrips(page: Page) {
  const drawn = page.evaluate(async (result) => {
    let opacity = 0;
    while (!opacity) {
      await new Promise(requestAnimationFrame);
      const card = document.querySelector(`${result} > *`);
      opacity = card ? Number(getComputedStyle(card).opacity) : 0;
    }
    const answers = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const answer = answers.find(({ name }) => name.endsWith('/bff/v2/trips'));
    return performance.now() - answer!.responseEnd;
  }, RESULT);
  const [time] = await Promise.all([drawn, searchTrips(page)]);
  return time;
}

/** How many pictures a second the page draws while one scrolls through 60 trips. */
export async function measureScrollingTrips(page: Page) {
  await searchTrips(page);
  const more = page.getByTestId('resultsLoaded');
  const list = page.getByTestId('tripSearchContentView');
  while ((await countTrips()) < 60) {
    await list.evaluate((element) => (element.scrollTop = element.scrollHeight));
    await more.click();
  }
  return list.evaluate(async (element) => {
    element.scrollTop = 0;
    await new Promise(requestAnimationFrame);
    const start = performance.now();
    let pictures = 0;
    // As fast as a thumb that is in a hurry.
    while (element.scrollTop + element.clientHeight < element.scrollHeight - 1) {
      element.scrollTop += 40;
      await new Promise(requestAnimationFrame);
      pictures++;
    }
    return (pictures * 1000) / (performance.now() - start);
  });

  async function countTrips() {
    await more.waitFor();
    const last = await page.locator(RESULT).last().getAttribute('data-testid');
    return Number(last?.match(/\d+$/)?.[0] ?? -1) + 1;
  }
}
