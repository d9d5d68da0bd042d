import type { NavigationState, PartialState } from '@react-navigation/native';
import { takeLaunchingLink } from '@/platform/linkBus';
import { readLink } from './readLink';

type State = PartialState<NavigationState>;

/**
 * What the app opens on: a due onboarding step, else where the link leads that started it, else the tabs. After the
 * onboarding `useFollowLinks` takes that link.
 */
export function getFirstState(onboarding: State): State {
  const isOnboardingDue =
    onboarding.routes.length > 1 || onboarding.routes[0]?.name !== 'Root_TabNavigatorStack';
  return isOnboardingDue ? onboarding : (readLink(takeLaunchingLink()) ?? onboarding);
}
