import { useRef } from 'react';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import type { OnboardingSectionId } from './onboardingSections';
import { useOnboardingNavigation } from './useOnboardingNavigation';

/** Asks the traveller's permission and leads on, whatever came of it: these steps have no other way out. */
export function useContinueAfter(onboardingSectionId: OnboardingSectionId, ask: () => Promise<unknown>) {
  const { continueFromOnboardingSection } = useOnboardingNavigation();
  const isAsked = useRef(false);

  return async () => {
    if (isAsked.current) return;
    isAsked.current = true;
    await ask().catch(notifyBugsnag);
    continueFromOnboardingSection(onboardingSectionId);
  };
}
