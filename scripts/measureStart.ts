import { gzipSync } from 'node:zlib';
import type { Page } from 'playwright-core';

const REST_MS = 2000;

declare global {
  interface Window {
    longestBlock: number;
  }
}

/** Opens a page, and measures until it rests. Its first screen can be used once it has the given element. */
export async function measureStart(page: Page, url: string, firstScreen: string) {
  await page.addInitScript(observe, firstScreen);
  await page.goto(url);
  await page.waitForTimeout(REST_MS);
  // On a busy machine.
  await page.waitForFunction(() => performance.getEntriesByName('usable').length > 0);
  return {
    'first screen usable, ms': await page.evaluate(
      () => performance.getEntriesByName('usable')[0]!.startTime,
    ),
    'script before it, kB gzipped': await weighScripts(page),
    'longest block of the main thread, ms': await page.evaluate(() => window.longestBlock),
    'memory, MB': await measureMemory(page),
  };
}

/** Runs in the page before all of its own scripts. */
function observe(firstScreen: string) {
  window.longestBlock = 0;
  new PerformanceObserver((blocks) => {
    for (const { duration } of blocks.getEntries()) {
      window.longestBlock = Math.max(window.longestBlock, duration);
    }
  }).observe({ type: 'longtask' });
  new MutationObserver((_, observer) => {
    if (!document.querySelector(firstScreen)) return;
    performance.mark('usable');
    observer.disconnect();
  }).observe(document, { childList: true, subtree: true });
}

async function weighScripts(page: Page) {
  const scripts = await page.evaluate(() => {
    const [usable] = performance.getEntriesByName('usable');
    const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    return files
      .filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd < usable!.startTime)
      .map(({ name }) => name);
  });
  const texts = await Promise.all(scripts.map(async (script) => (await fetch(script)).text()));
  return gzipSync(texts.join('')).length / 1000;
}

async function measureMemory(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('HeapProfiler.collectGarbage');
  return (await devTools.send('Runtime.getHeapUsage')).usedSize / 1e6;
}
