import type { NavigationState, PartialState } from '@react-navigation/native';
import { logToBugsnag } from '@/core/error-reporting/errorReporting';
import { isTabStack } from '@/core/navigation/isTabStack';
import { logScreenView } from '@/platform/screenAnalytics';

type State = NavigationState | PartialState<NavigationState>;

let lastReported: string | undefined;

/** Tells error reporting and analytics which screen the traveller sees. */
export function trackNavigation(state?: State) {
  if (!state) return;
  const name = getActiveRouteName(state);
  if (isTabStack(name)) return;
  if (name !== lastReported) {
    logToBugsnag('navigate', { route: name });
    logScreenView(name);
  }
  lastReported = name;
}

export function getActiveRouteName({ index, routes }: State): string {
  const route = index === undefined ? undefined : routes[index];
  if (!route) return 'Unknown';
  return route.state ? getActiveRouteName(route.state) : route.name;
}
