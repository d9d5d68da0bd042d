import type { Page } from 'playwright-core';

/** Once it shows all that the camera sees. */
const DRAWN_MAP = '[data-testid=mapView][aria-busy=false]';

const MIDDLE = { x: 195, y: 400 };
const PATH = [
  [345, 600],
  [45, 200],
  [345, 200],
  [45, 600],
] as const;

/** How long it takes from the press on the tab, on the start page of the app, to the whole map, in milliseconds. */
export const measureMapTab = (page: Page) =>
  measureAnswer(page, DRAWN_MAP, () => page.getByTestId('mapTab').click());

/** How long it takes from a press on the stop place in the middle of the map to its sheet, in milliseconds. */
export async function measurePressOnMap(page: Page) {
  await openMap(page);
  return measureAnswer(page, '[role=dialog]', () => page.locator(DRAWN_MAP).click());
}

/** How many pictures a second the page draws while a finger moves the map about over the town centre. */
export async function measureMovingMap(page: Page) {
  await openMap(page);
  await page.mouse.move(MIDDLE.x, MIDDLE.y);
  await page.mouse.down();
  const pictures = await page.evaluateHandle(() => {
    const drawn = { count: 0, since: performance.now() };
    void (async () => {
      for (; ; drawn.count++) await new Promise(requestAnimationFrame);
    })();
    return drawn;
  });
  for (const [x, y] of PATH) await page.mouse.move(x, y, { steps: 60 });
  return pictures.evaluate(({ count, since }) => (count * 1000) / (performance.now() - since));
}

async function openMap(page: Page) {
  await page.getByTestId('mapTab').click();
  await page.locator(DRAWN_MAP).waitFor();
}

/** From the press to the picture with what answers it. */
async function measureAnswer(page: Page, selector: string, press: () => Promise<void>) {
  // The page has to listen before anything is pressed: two messages reach it in any order.
  const answer = await page.evaluateHandle((awaited) => {
    const pressed = new Promise<Event>((resolve) => {
      addEventListener('click', resolve, { capture: true, once: true });
    });
    const time = pressed.then(async ({ timeStamp }) => {
      while (!document.querySelector(awaited)) await new Promise(requestAnimationFrame);
      return performance.now() - timeStamp;
    });
    return { time };
  }, selector);
  await press();
  return answer.evaluate(({ time }) => time);
}
