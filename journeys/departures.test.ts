import { expect, test } from 'vitest';
import { checkAccessibility } from './checkAccessibility';
import { openApp } from './openApp';

test('a traveller finds their stop and sees what is late, cancelled or disrupted', async () => {
  const { page, change, letItBe } = await openApp();
  await letItBe('Monday 08:00');
  await change('disruptions', [
    { line: '1', delayMinutes: 5 },
    { line: '2', cancelledStops: 'all' },
    { line: '4', incident: 'Elg i vegen' },
  ]);
  await page.getByTestId('departuresTab').click();
  await page.getByRole('button', { name: /^Storhamn rutebilstasjon/ }).click();

  const findDeparture = (label: RegExp) => page.getByRole('button', { name: label }).first();
  const late = findDeparture(/^Linje 1, Skogly via Sentrum\.\s+sanntid\s+08:11\s+rutetid 08:06$/);
  await findDeparture(/^Avgangen fra .* Linje 2, /).waitFor();
  await findDeparture(/^Linje 4, Fjellsida\.\s+Med advarsler/).waitFor();
  await late.waitFor();
  await checkAccessibility(page);
});
