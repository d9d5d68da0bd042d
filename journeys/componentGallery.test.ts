import { expect, test } from 'vitest';
import { checkAccessibility } from './checkAccessibility';
import { openApp } from './openApp';

test('everybody can read and use each component, by day and by night', async () => {
  const { page } = await openApp('/?gallery');
  const press = (name: string) => page.getByText(name, { exact: true }).click();
  // Contrast is only checked within the window.
  await page.setViewportSize({ width: 390, height: 16_000 });
  await page.getByRole('heading', { name: 'Screens', exact: true }).waitFor();
  await page.getByRole('radio', { name: 'Hide' }).click();
  await checkAccessibility(page);

  await press('Controls');
  await press('dark');
  await page.getByRole('radio', { name: 'Hide' }).click();
  await checkAccessibility(page);

  await page.getByRole('button', { name: 'Back to app' }).click();
  await page.getByTestId('profileTab').waitFor();
  expect(await page.getByText('Back to app').count()).toBe(0);
});
