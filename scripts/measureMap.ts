import type { Page } from 'playwright-core';

/** Once it shows all that the camera sees. */
const DRAWN_MAP = '[data-testid=mapView][aria-busy=false]';

/** How long it takes from the press on the tab, on the start page of the app, to the whole map, in milliseconds. */
export async function measureFirstMap(page: Page) {
  const answer = measureAnswer(page, DRAWN_MAP);
  await page.getByTestId('mapTab').click();
  return answer;
}

/** How long it takes from a press on the stop place in the middle of the map to its sheet, in milliseconds. */
export async function measurePress(page: Page) {
  await openMap(page);
  const answer = measureAnswer(page, '[role=dialog]');
  await page.locator(DRAWN_MAP).click();
  return answer;
}

/** How many pictures a second the page draws while a finger moves the map to and fro over the town centre. */
export async function measurePanning(page: Page) {
  await openMap(page);
  const devTools = await page.context().newCDPSession(page);
  const pictures = page.evaluate(async () => {
    const times = [await new Promise(requestAnimationFrame)];
    const start = performance.now();
    while (performance.now() - start < 4000) times.push(await new Promise(requestAnimationFrame));
    return ((times.length - 1) * 1000) / (times.at(-1)! - times[0]!);
  });
  await devTools.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 300,
    xDistance: 100,
    yDistance: 300,
    speed: 800,
    gestureSourceType: 'touch',
    repeatCount: 8,
  });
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
