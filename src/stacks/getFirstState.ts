import type { NavigationState, PartialState } from '@react-navigation/native';
import { takeLaunchingLink } from '@/platform/linkBus';
import { readLink } from './readLink';

type State = PartialState<NavigationState>;

/** What the app opens on: a due onboarding step, else where the link leads that started it, else the tabs. */
export function getFirstState(onboarding: State): State {
  // Taken in any case: left over, it would lead away from what the traveller does when they log in later.
  const link = takeLaunchingLink();
  const isOnboardingDue =
    onboarding.routes.length > 1 || onboarding.routes[0]?.name !== 'Root_TabNavigatorStack';
  return isOnboardingDue ? onboarding : (readLink(link) ?? onboarding);
}
