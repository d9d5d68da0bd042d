import {
  CommonActions,
  type NavigationAction,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { navigationRef, returnToRoute } from '@/core/navigation/openRoute';
import { afterInteractions } from '@/platform/afterInteractions';
import { getOnboardingRoutes } from './nextOnboardingSection';
import { useOnboardingContext } from './OnboardingContext';
import type { OnboardingScreen, OnboardingSectionId } from './onboardingSections';
import { useOnboardingFlow } from './useOnboardingFlow';

export function useOnboardingNavigation() {
  const navigation = useNavigation();
  const route = useRoute();
  const { completeOnboardingSection } = useOnboardingContext();
  const { getNextOnboardingSection } = useOnboardingFlow();

  /** Closes only this very screen: the traveller may have left it, and opened another, while the phone was asking. */
  const leaveBy = (action: NavigationAction) => {
    const stack = navigation.getState();
    if (stack?.routes.some(({ key }) => key === route.key)) {
      navigation.dispatch({ ...action, target: stack.key });
    }
  };

  /** Opens a step once the screen is at rest, above the current screen or in its place. */
  const goToScreen = (replace: boolean, screen?: OnboardingScreen) => {
    if (!screen?.name) return;
    const { name, params } = screen;
    afterInteractions(() => {
      if (replace) leaveBy(StackActions.replace(name, params));
      else returnToRoute(name, params);
    });
  };

  /** Leaves a step that the traveller has been through, for the next one or the app itself. */
  const continueFromOnboardingSection = (onboardingSectionId: OnboardingSectionId) => {
    void completeOnboardingSection(onboardingSectionId);
    const next = getNextOnboardingSection(onboardingSectionId);
    // The introduction has no tabs below it to go back to.
    if (onboardingSectionId === 'extendedOnboarding') {
      navigationRef.resetRoot({ routes: getOnboardingRoutes(next) });
    } else if (next) goToScreen(true, next.initialScreen);
    else leaveBy(CommonActions.goBack());
  };

  return { goToScreen, continueFromOnboardingSection };
}
