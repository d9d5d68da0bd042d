import { navigationRef } from '@/core/navigation/openRoute';
import { getOnboardingRoutes } from '@/features/onboarding/nextOnboardingSection';
import { useOnboardingContext } from '@/features/onboarding/OnboardingContext';
import { useOnboardingFlow } from '@/features/onboarding/useOnboardingFlow';

/** Lets the traveller into the app without a login. */
export function useCompleteUserCreationOnboardingAndEnterApp() {
  const { completeOnboardingSection } = useOnboardingContext();
  const { getNextOnboardingSection } = useOnboardingFlow();

  return () => {
    void completeOnboardingSection('userCreation');
    navigationRef.resetRoot({ routes: getOnboardingRoutes(getNextOnboardingSection(undefined, true)) });
  };
}
