import { test } from 'vitest';
import { CODE, askForCode, enterCode } from './logIn';
import { checkAccessibility } from './checkAccessibility';
import { openApp } from './openApp';

test.each([1,2,3,4,5])('probe %s', async () => {
  const { page } = await openApp();
  await page.getByTestId('profileTab').click();
  await page.getByTestId('loginButton').click();
  await askForCode(page, '90000001');
  await page.evaluate(() => {
    const log: string[] = ((window as any).log = []);
    const t0 = performance.now();
    let last = '';
    addEventListener('click', (e) => log.push('click on ' + (e.target as any).closest('[data-testid]')?.dataset.testid), true);
    const look = () => {
      const seen = ['profileTab', 'loadingScreen', 'loginConfirmCodeInput', 'logoutButton', 'loginButton', 'dashboardScrollView', 'profileHomeScrollView']
        .filter((id) => (document.querySelector(`[data-testid=${id}]`) as any)?.checkVisibility()).join();
      const top = document.elementFromPoint(350, 820)?.closest('[data-testid]')?.getAttribute('data-testid');
      const now = seen + ' | ' + top;
      if (now !== last) log.push(Math.round(performance.now() - t0) + ' ' + now);
      last = now;
      requestAnimationFrame(look);
    };
    look();
  });
  await enterCode(page, '999999');
  await page.getByText('Engangskoden er ugyldig').waitFor();
  await checkAccessibility(page);
  await enterCode(page, CODE);
  await page.getByTestId('profileTab').click();
  await page.evaluate(() => (window as any).log.push('clicked'));
  await new Promise((r) => setTimeout(r, 1000));
  console.log((await page.evaluate(() => (window as any).log)).join('\n'));
});
