import { expect, test } from 'vitest';
import { checkAccessibility } from './checkAccessibility';
import { openApp } from './openApp';

test('a traveller who needs support asks the driver to stop, once', async () => {
  const { page, change, look, letItBe } = await openApp();
  await letItBe('Monday 08:00');
  await change('disruptions', [{ line: '1', delayMinutes: 5 }]);
  await page.getByTestId('profileTab').click();
  await page.getByTestId('travelAidButton').click();
  await page.getByRole('switch', { name: 'Reisehjelp' }).click();

  await page.getByTestId('departuresTab').click();
  await page.getByRole('button', { name: /^Storhamn rutebilstasjon/ }).click();
  await page.getByRole('button', { name: /^Linje 1, .* 08:11\s+rutetid 08:06$/s }).click();
  const aidButton = page.getByRole('button', { name: 'Reisehjelp' });
  await change('faults', [{ path: '/operator-api/bff/v2/servicejourney', status: 'none' }]);
  await aidButton.click();
  await page.getByRole('group', { name: 'Laster' }).waitFor();
  await checkAccessibility(page);
  await change('faults', []);
  const stopButton = page.getByRole('button', { name: 'Send stopp' });
  await stopButton.waitFor();
  await checkAccessibility(page);
  await stopButton.click();
  await page.getByText('Stoppet er sendt!').waitFor();

  await page.getByRole('button', { name: 'Lukk Reisehjelp' }).click();
  await aidButton.click();
  await page.getByText('Stoppet er sendt!').waitFor();
  const requests: { path: string }[] = await look('requests');
  expect(requests.filter(({ path }) => path.endsWith('/signal/stop'))).toHaveLength(1);
});
