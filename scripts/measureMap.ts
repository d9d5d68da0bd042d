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
export async function measureFirstMap(page: Page) {
  const answer = measureAnswer(page, DRAWN_MAP);
  await page.getByTestId('mapTab').click();
  return answer;
}

/** How long it takes from a press on the stop place in the middle of the map to its sheet, in milliseconds. */
export async function measurePressOnMap(page: Page) {
  await openMap(page);
  const answer = measureAnswer(page, '[role=dialog]');
  await page.locator(DRAWN_MAP).click();
  return answer;
}

/** How many pictures a second the page draws while a finger moves the map about over the town centre. */
export async function measureMovingMap(page: Page) {
  await openMap(page);
  const pictures = page.evaluate(async () => {
    let isPressed = true;
    addEventListener('mouseup', () => (isPressed = false), { capture: true, once: true });
    await new Promise((resolve) => addEventListener('mousedown', resolve, { capture: true, once: true }));
    const start = performance.now();
    let count = 0;
    for (; isPressed; count++) await new Promise(requestAnimationFrame);
    return (count * 1000) / (performance.now() - start);
  });
  await page.mouse.move(MIDDLE.x, MIDDLE.y);
  await page.mouse.down();
  for (const [x, y] of PATH) await page.mouse.move(x, y, { steps: 60 });
  await page.mouse.up();
  return pictures;
}

async function openMap(page: Page) {
  await page.getByTestId('mapTab').click();
  await page.locator(DRAWN_MAP).waitFor();
}

/** From the next press to the picture with what answers it. */
const measureAnswer = (page: Page, answer: string) =>
  page.evaluate(async (selector) => {
    const press = await new Promise<Event>((resolve) => {
      addEventListener('click', resolve, { capture: true, once: true });
    });
    while (!document.querySelector(selector)) await new Promise(requestAnimationFrame);
    return performance.now() - press.timeStamp;
  }, answer);
