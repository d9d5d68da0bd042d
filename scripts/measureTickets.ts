import type { Page } from 'playwright-core';
import { logIn } from '../journeys/logIn';
import { measureLongest } from './measureLongest';

/** Begins on the start page of the app, and ends there for somebody who has 300 tickets. */
async function logInWithManyTickets(page: Page) {
  await page.getByTestId('profileTab').click();
  await logIn(page, '90000006');
  await page.getByRole('tab', { name: 'Reisesøk' }).click();
  await page.getByTestId('fareContract0').waitFor();
}

/** From the press on the tab to the picture with the first ticket, in milliseconds. */
export async function measureTicketsTab(page: Page) {
  await logInWithManyTickets(page);
  return page.getByRole('tab', { name: 'Billetter' }).evaluate(async (tab: HTMLElement) => {
    const start = performance.now();
    tab.click();
    while (!document.querySelector('[data-testid=ticket0]')) await new Promise(requestAnimationFrame);
    await new Promise(requestAnimationFrame);
    return performance.now() - start;
  });
}

/** The longest run of scripts while one looks at the tickets for some seconds. */
export async function measureTicketTicks(page: Page) {
  await logInWithManyTickets(page);
  await page.getByRole('tab', { name: 'Billetter' }).click();
  await page.getByTestId('ticket0').waitFor();
  // The rest of the list is drawn little by little.
  await page.waitForTimeout(3000);
  return measureLongest('FunctionCall', page, () => page.waitForTimeout(4000));
}
