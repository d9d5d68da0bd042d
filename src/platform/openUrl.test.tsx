import { fireEvent } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { openAppUrl } from './openUrl';

test('another app has opened when it takes the focus, and is missing when nothing does', async () => {
  vi.useFakeTimers();
  const assign = vi.spyOn(window.location, 'assign').mockReturnValue(undefined);
  const opened = openAppUrl('kystspark://vehicle/1');
  fireEvent.blur(window);
  await expect(opened).resolves.toBeUndefined();
  expect(assign).toHaveBeenCalledExactlyOnceWith('kystspark://vehicle/1');

  // Two presses, as nothing happens at first: the traveller is told once.
  const presses = Promise.allSettled([1, 2].map(() => openAppUrl('kystspark://vehicle/1')));
  await vi.advanceTimersByTimeAsync(2000);
  expect((await presses).map(({ status }) => status)).toEqual(['fulfilled', 'rejected']);
  vi.useRealTimers();
});
