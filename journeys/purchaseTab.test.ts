import type { Page } from 'playwright-core';
import { test } from 'vitest';
import { checkAccessibility } from './checkAccessibility';
import { logIn } from './logIn';
import { openApp } from './openApp';

/** Has bought tickets before. */
const EVA = '90000004';

const findPrice = (page: Page, kroner: number) => page.getByText(`Totalt ${kroner} kr`).waitFor();

test('a traveller repeats purchases: a boat as it was, and a family ticket that goes farther', async () => {
  const { page } = await openApp();
  await page.getByTestId('profileTab').click();
  await logIn(page, EVA);
  await page.getByTestId('ticketsTab').click();
  await page.getByTestId('purchaseTab').click();
  const repeat = (name: RegExp) => page.getByRole('button', { name }).click();

  await repeat(/^Gjenta kjøp .* En vei, fra Storhamn hurtigbåtkai, til Fagernes hurtigbåtkai/);
  await page.getByTestId('closePopover').click();
  await page.getByRole('button', { name: 'Valgt ankomstkai: Fagernes hurtigbåtkai' }).waitFor();
  await findPrice(page, 100);
  await page.getByRole('button', { name: 'Avbryt' }).click();

  await checkAccessibility(page);
  await repeat(/^Gjenta kjøp .* 2 Voksen, 2 Barn mellom følgende soner: Storhamn, Breidal/);
  await findPrice(page, 186);
  await page.getByTestId('selectZonesButton').click();
  const map = page.getByTestId('tariffZonesMapView').and(page.locator('[aria-busy=false]'));
  await map.click({ position: { x: 300, y: 230 } });
  await page.getByRole('button', { name: 'Valgt ankomstsone er Nordvåg' }).waitFor();
  await checkAccessibility(page);
  await page.getByTestId('saveZonesButton').click();
  await findPrice(page, 240);
});
