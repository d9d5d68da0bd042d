import { deleteApp } from 'firebase/app';
import { expect, inject, onTestFinished } from 'vitest';
import { startSandbox } from '../sandbox/startSandbox';
import { type SetUp, openDoor } from '../sandbox/testing/openDoor';
import type { Platform } from './phone';
import { type Traveller, startPhone } from './startPhone';

/**
 * Opens the app on a phone, with a sandbox of its own that `change` reaches through the control door. Errors that
 * nobody catches or that the app reports fail the test, and so does what a screen reader would stumble over.
 */
export async function openApp(
  platform: Platform,
  { setUp, ...traveller }: Traveller & { setUp?: SetUp } = {},
) {
  const sandbox = await startSandbox({});
  const door = await openDoor(sandbox.url, setUp);
  const build = { platform, bundle: inject('bundles')[platform], sandboxUrl: sandbox.url };
  const phone = await startPhone(build, traveller);
  const runs = [phone];

  /** The phone has ended the app, and it is opened again. */
  async function openAgain(link: string | null = null) {
    const lastRun = runs.at(-1)!;
    lastRun.end();
    const { clock } = lastRun;
    runs.push(await startPhone(build, { ...traveller, lastRun, clock, link }));
    return runs.at(-1)!;
  }
  onTestFinished(async () => {
    runs.at(-1)!.end();
    await deleteApp(phone.firebaseApp);
    sandbox.stop();
    expect(runs.flatMap(({ errors }) => errors)).toEqual([]);
  });

  /** Sets the operator's clock and the phone's to a time such as "Monday 08:00". */
  const letItBe = async (time: string) => {
    const ahead = Date.parse(await (await door.change('clock', time)).json()) - Date.now();
    phone.clock = () => Date.now() + ahead;
  };
  return { ...door, phone, letItBe, openAgain };
}
