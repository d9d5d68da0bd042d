import type { Page } from 'playwright-core';

/** Searches for a place by its name, and chooses it. */
export async function findPlace(page: Page, name: string) {
  await page.getByTestId('locationSearchInput').fill(name);
  await page.getByTestId('locationSearchItem0').filter({ hasText: name }).click();
}
