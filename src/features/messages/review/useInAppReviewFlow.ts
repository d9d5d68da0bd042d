import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { storage } from '@/core/storage/storage';
import { ONE_HOUR_MS } from '@/core/utils/timeConstants';
import { askForReview, canAskForReview } from '@/platform/storeReview';

const PRESENTED_KEY = '@ORV_in_app_review_presented';
const LAST_REQUEST_KEY = '@ORV_in_app_review_last_request';
const PAUSE_MS = 5 * 24 * ONE_HOUR_MS;

/** Asks for a review in the app store: once, and after a try that came to nothing not again for five days. */
export function useInAppReviewFlow() {
  const { isInAppReviewEnabled } = useFeatureTogglesContext();
  const analytics = useAnalyticsContext();
  const log = (action: string) => analytics.logEvent('In App Review', action);

  async function askOnce() {
    if ((await storage.get(PRESENTED_KEY)) === 'true') return;
    const lastRequest = Date.parse((await storage.get(LAST_REQUEST_KEY)) ?? '');
    if (Date.now() - lastRequest <= PAUSE_MS) return;

    await storage.set(LAST_REQUEST_KEY, new Date().toISOString());
    if (await askForReview()) {
      await storage.set(PRESENTED_KEY, 'true');
      log('Review prompt launched successfully');
    } else {
      log('In-app review failed to be presented');
    }
  }

  return {
    requestReview() {
      if (!isInAppReviewEnabled) return;
      if (canAskForReview()) askOnce().catch(notifyBugsnag);
      else log('Device does not support in-app review');
    },
  };
}
