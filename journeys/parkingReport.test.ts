import { drawingSVG, qrcode } from 'bwip-js/generic';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { towns } from '../sandbox/data/geography/towns';
import { checkAccessibility } from './checkAccessibility';
import { openApp } from './openApp';

const SCOOTER = `ORV:Vehicle:${towns.Storhamn.postalCode}1`;
const CODE = `https://kystspark.example/${SCOOTER}`;

/** Holds a printed code before the browser's camera, which is slow to start. Returns what takes the camera away again. */
async function holdBeforeCamera(page: Page, text: string) {
  const drawing = qrcode({ bcid: 'qrcode', text, padding: 10, backgroundcolor: 'ffffff' }, drawingSVG());
  await page.evaluate(async (svg) => {
    const code = new Image();
    code.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
    await code.decode();
    const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 480 });
    const context = canvas.getContext('2d')!;
    setInterval(() => context.drawImage(code, 170, 90, 300, 300), 100);
    navigator.mediaDevices.getUserMedia = async () => {
      await new Promise((resolve) => setTimeout(resolve, 500));
      return canvas.captureStream();
    };
  }, drawing);
  return () => page.evaluate(() => Reflect.deleteProperty(navigator.mediaDevices, 'getUserMedia'));
}

test('a scooter is found by its code, and reported while the camera comes and goes', async () => {
  const { page, look, letItBe } = await openApp();
  const choosePhoto = async (file: string) => {
    const choice = page.waitForEvent('filechooser');
    await page.getByTestId('choosePhotoButton').click();
    await (await choice).setFiles(file);
  };
  await letItBe('Monday 08:00');
  let takeCameraAway = await holdBeforeCamera(page, CODE);
  await page.getByTestId('mapTab').click();
  await page.getByRole('button', { name: 'Skann' }).click();
  await page.getByRole('dialog', { name: 'El-sparkesykkel' }).waitFor();
  await takeCameraAway();

  await page.getByTestId('scooterHelpButton').click();
  await page.getByTestId('reportParkingButton').click();
  await page.getByRole('checkbox', { name: 'Sperrer for gående' }).click();
  await checkAccessibility(page);
  await page.getByTestId('nextButton').click();

  await choosePhoto('package.json');
  const notice = page.getByRole('alertdialog', { name: /^Vi kunne ikke lese bildet/ });
  await notice.getByRole('button', { name: 'OK' }).click();
  await choosePhoto('assets/icon.png');
  await page.getByRole('button', { name: 'Ta nytt bilde' }).click();
  takeCameraAway = await holdBeforeCamera(page, CODE);
  await page.getByRole('button', { name: /Prøv på nytt$/ }).click();
  await page.getByTestId('captureButton').click();
  await takeCameraAway();
  await page.getByTestId('confirmPhotoButton').click();

  await page.getByTestId('scanningNotPossibleButton').click();
  await page.getByRole('radio', { name: 'Ukjent firma' }).click();
  await checkAccessibility(page);
  await page.getByTestId('closeButton').click();
  await page.getByTestId('codeInput').fill(CODE);
  await page.getByTestId('useCodeButton').click();
  await page.getByText(SCOOTER).waitFor();
  await page.getByTestId('sendReportButton').click();
  await page.getByText('Feilparkeringen er sendt til Kystspark og til kommunen.').waitFor();
  await page.getByRole('button', { name: 'Lukk' }).last().click();
  await page.getByRole('tab', { name: 'Kart', selected: true }).waitFor();

  const requests: { path: string; body: string }[] = await look('requests');
  const reports = requests.filter(({ path }) => path.endsWith('/report'));
  expect(reports.map(({ body }) => JSON.parse(body))).toEqual([
    expect.objectContaining({ violations: ['blocks_walkway'], qr: CODE, imageType: 'jpg' }),
  ]);
});
