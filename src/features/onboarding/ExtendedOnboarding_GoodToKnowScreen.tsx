import type { MaterialTopTabScreenProps } from '@react-navigation/material-top-tabs';
import type { ExtendedOnboardingRouteParams } from '@/core/navigation/routeParams';
import { Onboarding4 } from '@/ui/theme/illustrations/journeys';
import { ExtendedOnboardingTexts } from './ExtendedOnboardingTexts';
import { IntroductionPage } from './IntroductionPage';

type Props = MaterialTopTabScreenProps<ExtendedOnboardingRouteParams, 'ExtendedOnboarding_GoodToKnowScreen'>;

export const ExtendedOnboarding_GoodToKnowScreen = ({ navigation }: Props) => (
  <IntroductionPage
    texts={ExtendedOnboardingTexts.goodToKnow}
    Picture={Onboarding4}
    onNext={() => navigation.jumpTo('ExtendedOnboarding_AlsoGoodToKnowScreen')}
    testID="nextButtonGoodToKnowOnboarding"
  />
);
