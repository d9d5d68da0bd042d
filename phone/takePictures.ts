// Presses one thing after the other, and takes a picture of each screen into the working folder:
// npx tsx phone/takePictures.ts ios profileTab appearanceButton
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { startSandbox } from '../sandbox/startSandbox';
import { drawScreen } from './drawScreen';
import type { Platform } from './phone';
import { exportBundles } from './setup';
import { startPhone } from './startPhone';

async function takePictures(platform: Platform, names: string[]) {
  const folder = mkdtempSync(join(tmpdir(), 'orv-phones-'));
  const bundle = exportBundles(folder)[platform];
  const { url } = await startSandbox({});
  const phone = await startPhone({ platform, bundle, sandboxUrl: url });
  rmSync(folder, { recursive: true });
  for (const name of names) {
    await phone.press(name);
    await setTimeout(1500);
    writeFileSync(`${platform}-${name}.png`, drawScreen(phone.fabric));
  }
  process.exit();
}

const [platform, ...names] = process.argv.slice(2);
void takePictures(platform as Platform, names);
