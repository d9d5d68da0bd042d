import type { OnboardingSectionState } from './OnboardingContext';
import type { OnboardingScreen, OnboardingSectionId } from './onboardingSections';

interface Leaving {
  excludedSectionId?: OnboardingSectionId;
  /** Leaves out the steps that come before the traveller enters the app. */
  userCreationFinished?: boolean;
}

export const findNextOnboardingSection = (
  sections: OnboardingSectionState[],
  { excludedSectionId, userCreationFinished = false }: Leaving = {},
) =>
  sections.find(
    (section) =>
      !section.isOnboarded &&
      section.shouldShow &&
      !(section.shouldShowBeforeUserCreated && userCreationFinished) &&
      section.onboardingSectionId !== excludedSectionId,
  );

/** The screens that the app opens on, the last one in front. */
export function getOnboardingRoutes(next?: OnboardingSectionState): OnboardingScreen[] {
  const tabs = { name: 'Root_TabNavigatorStack' } as const;
  if (!next) return [tabs];
  return next.shouldShowBeforeUserCreated ? [next.initialScreen] : [tabs, next.initialScreen];
}
