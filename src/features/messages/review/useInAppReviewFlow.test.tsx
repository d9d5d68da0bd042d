import { act, renderHook } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { askForReview, canAskForReview } from '@/platform/storeReview';
import { Surroundings } from '@/testing/Surroundings';
import { useInAppReviewFlow } from './useInAppReviewFlow';

vi.mock('@/platform/storeReview');

const FIVE_DAYS_MS = 432_000_000;

async function requestReview(isEnabled = true) {
  const { result } = renderHook(useInAppReviewFlow, {
    wrapper: ({ children }) => (
      <Surroundings remoteConfig={{ enable_in_app_review: isEnabled }}>{children}</Surroundings>
    ),
  });
  await act(async () => result.current.requestReview());
}

beforeEach(() => {
  localStorage.clear();
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.mocked(askForReview).mockReset().mockResolvedValue(true);
  vi.mocked(canAskForReview).mockReturnValue(true);
  return () => vi.useRealTimers();
});

test('travellers are asked once, and not again within five days when it failed', async () => {
  vi.mocked(askForReview).mockResolvedValueOnce(false).mockRejectedValueOnce(new Error('Store'));
  await requestReview();
  vi.setSystemTime(Date.now() + FIVE_DAYS_MS);
  await requestReview();
  expect(askForReview).toHaveBeenCalledTimes(1);

  for (const calls of [2, 3, 3]) {
    vi.setSystemTime(Date.now() + FIVE_DAYS_MS + 1);
    await requestReview();
    expect(askForReview).toHaveBeenCalledTimes(calls);
  }
});

test('nobody is asked where it is switched off or the phone can not ask', async () => {
  await requestReview(false);
  vi.mocked(canAskForReview).mockReturnValue(false);
  await requestReview();
  expect(askForReview).not.toHaveBeenCalled();
  expect(localStorage).toHaveLength(0);
});
