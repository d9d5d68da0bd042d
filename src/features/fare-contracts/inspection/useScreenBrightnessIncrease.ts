import { useEffect } from 'react';
import { logToBugsnag } from '@/core/error-reporting/errorReporting';
import { runInQueue } from '@/core/storage/runInQueue';
import { useIsFocusedAndActive } from '@/core/utils/useIsFocusedAndActive';
import { getBrightness, restoreBrightness, setBrightness } from '@/platform/screenBrightness';

/** Scanners read a bright screen best. It is as the traveller had it whenever they don't see this one. */
export function useScreenBrightnessIncrease() {
  const isInFront = useIsFocusedAndActive();
  useEffect(() => {
    if (!isInFront) return;
    return raiseBrightness();
  }, [isInFront]);
}

/** One change after the other, or a screen that comes back at once would take the raised level for the old one. */
const changeBrightness = (change: () => Promise<void>, failure: string) =>
  void runInQueue('screenBrightness', change).catch(() => logToBugsnag(failure));

function raiseBrightness() {
  let level: number | undefined;
  let isOver = false;
  changeBrightness(async () => {
    const found = await getBrightness();
    if (isOver) return;
    level = found;
    await setBrightness(1);
  }, 'Failed to set brightness.');

  return () => {
    isOver = true;
    changeBrightness(async () => {
      if (level !== undefined) await restoreBrightness(level);
    }, 'Failed to reset brightness.');
  };
}
