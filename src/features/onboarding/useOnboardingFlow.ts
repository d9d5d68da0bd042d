import { useLayoutEffect, useRef } from 'react';
import { findNextOnboardingSection, getOnboardingRoutes } from './nextOnboardingSection';
import { useOnboardingContext } from './OnboardingContext';
import type { OnboardingSectionId } from './onboardingSections';

/** Which onboarding step comes next. With `userCreationFinished` only those count that open above the tabs. */
export function useOnboardingFlow(userCreationFinished = false) {
  const { onboardingSections } = useOnboardingContext();

  // Screens ask after a permission dialog, when the sections may be others than when the button was drawn.
  const latestSections = useRef(onboardingSections);
  useLayoutEffect(() => {
    latestSections.current = onboardingSections;
  });

  return {
    nextOnboardingSection: findNextOnboardingSection(onboardingSections, { userCreationFinished }),
    getNextOnboardingSection: (excludedSectionId?: OnboardingSectionId, isUserCreationFinished = false) =>
      findNextOnboardingSection(latestSections.current, {
        excludedSectionId,
        userCreationFinished: isUserCreationFinished,
      }),
    getInitialNavigationContainerState: () => ({
      routes: getOnboardingRoutes(findNextOnboardingSection(onboardingSections)),
    }),
  };
}
