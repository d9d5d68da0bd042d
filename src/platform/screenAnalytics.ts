import {
  getAnalytics,
  logEvent,
  logScreenView as logView,
  setUserProperties,
} from '@react-native-firebase/analytics';

/** Counts a view of a screen. */
export function logScreenView(screen: string) {
  logView(getAnalytics(), { screen_name: screen, screen_class: screen }).catch(() => undefined);
}

/** Marks all that is counted from now on, for instance with the test groups of the traveller. */
export const setAnalyticsProperties = (properties: Record<string, string>) =>
  setUserProperties(getAnalytics(), properties);

/** Counts something that the traveller did. */
export const logUsageEvent = (name: string) => logEvent(getAnalytics(), name);
