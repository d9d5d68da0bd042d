import { useRef } from 'react';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { isBrowser } from '@/platform/isBrowser';
import type { OnboardingSectionId } from './onboardingSections';
import { useOnboardingNavigation } from './useOnboardingNavigation';

/** Asks the traveller's permission and leads on, whatever came of it: these steps have no other way out. */
export function useContinueAfter(onboardingSectionId: OnboardingSectionId, ask: () => Promise<unknown>) {
  const { continueFromOnboardingSection } = useOnboardingNavigation();
  const isAsked = useRef(false);

  return async () => {
    if (isAsked.current) return;
    isAsked.current = true;
    const answer = ask().catch(notifyBugsnag);
    // A browser's question can be left unanswered for good, and answered on any later page.
    if (!isBrowser) await answer;
    continueFromOnboardingSection(onboardingSectionId);
  };
}
