import type { Page } from 'playwright-core';
import { logIn } from '../journeys/logIn';
import { measureLongest } from './measureLongest';

const MIA_WITH_300_TICKETS = '90000006';

/** Only an account's first phone shows codes. */
let accounts = 0;

/** Begins on the start page of the app, and ends there. */
async function logInWithTickets(page: Page, phoneNumber: string) {
  await page.getByTestId('profileTab').click();
  await logIn(page, phoneNumber);
  await page.getByRole('tab', { name: 'Reisesøk' }).click();
  await page.getByTestId('fareContract0').waitFor();
}

/** From the press on the tab to the picture with the first ticket, in milliseconds. */
export async function measureTicketsTab(page: Page) {
  await logInWithTickets(page, MIA_WITH_300_TICKETS);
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
  await logInWithTickets(page, MIA_WITH_300_TICKETS);
  await page.getByRole('tab', { name: 'Billetter' }).click();
  await page.getByTestId('ticket0').waitFor();
  // The rest of the list is drawn little by little.
  await page.waitForTimeout(3000);
  return measureLongest('FunctionCall', page, () => page.waitForTimeout(4000));
}

async function logInWithOneTicket(page: Page) {
  const phoneNumber = `${93_000_000 + accounts++}`;
  await page.request.post('/sandbox/tickets', { data: { phoneNumber: `+47${phoneNumber}`, kind: 'single' } });
  await logInWithTickets(page, phoneNumber);
}

/** From the press on a valid ticket to the picture with its code for inspection, in milliseconds. */
export async function measureTicketCode(page: Page) {
  await logInWithOneTicket(page);
  await page.getByRole('tab', { name: 'Billetter' }).click();
  // Whoever shows a ticket has found it in the list first.
  await page.waitForTimeout(1000);
  return page.getByTestId('ticket0Details').evaluate(async (ticket: HTMLElement) => {
    const start = performance.now();
    ticket.click();
    while (!document.querySelector('[data-testid=mobileTokenBarcode] img')) {
      await new Promise(requestAnimationFrame);
    }
    return performance.now() - start;
  });
}

const SERVICES = ['/operator-api', '/google.firestore', '/identitytoolkit', '/securetoken', '/firebase'];

/** From the start of the app to the picture with a ticket's code, while no service answers, in milliseconds. */
export async function measureCodeOnStalledLine(page: Page) {
  await logInWithOneTicket(page);
  await page.getByTestId('fareContract0').click();
  await page.getByTestId('mobileTokenBarcode').waitFor();
  const setFaults = (data: object[]) => page.request.put('/sandbox/faults', { data });
  await setFaults(SERVICES.map((path) => ({ path, status: 'none' })));
  await page.reload({ waitUntil: 'commit' });
  const time = await page.evaluate(async () => {
    let ticket: HTMLElement | null;
    while (!(ticket = document.querySelector('[data-testid=fareContract0]'))) {
      await new Promise(requestAnimationFrame);
    }
    ticket.click();
    while (!document.querySelector('[data-testid=mobileTokenBarcode] img')) {
      await new Promise(requestAnimationFrame);
    }
    return performance.now();
  });
  await setFaults([]);
  return time;
}
