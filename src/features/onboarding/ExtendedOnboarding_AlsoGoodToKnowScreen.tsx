import { Onboarding5 } from '@/ui/theme/illustrations/journeys';
import { ExtendedOnboardingTexts } from './ExtendedOnboardingTexts';
import { IntroductionPage } from './IntroductionPage';
import { useOnboardingNavigation } from './useOnboardingNavigation';

export function ExtendedOnboarding_AlsoGoodToKnowScreen() {
  const { continueFromOnboardingSection } = useOnboardingNavigation();
  return (
    <IntroductionPage
      texts={ExtendedOnboardingTexts.alsoGoodToKnow}
      Picture={Onboarding5}
      onNext={() => continueFromOnboardingSection('extendedOnboarding')}
      testID="nextButtonAlsoGoodToKnowOnboarding"
    />
  );
}
