import { type PropsWithChildren, createContext, useContext, useEffect, useMemo } from 'react';
import {
  type EventProperties,
  type ProductAnalytics,
  startProductAnalytics,
} from '@/platform/productAnalytics';
import { useAuthContext } from '../auth/AuthContext';
import { logToBugsnag } from '../error-reporting/errorReporting';
import { useFeatureTogglesContext } from '../feature-toggles/FeatureTogglesContext';
import { isTabStack } from '../navigation/isTabStack';
import { navigationRef } from '../navigation/openRoute';

/** The service that counts what travellers do; nothing while it is off. */
export const AnalyticsContext = createContext<ProductAnalytics | undefined>(undefined);

export function AnalyticsContextProvider({ children }: PropsWithChildren) {
  const { isPosthogEnabled } = useFeatureTogglesContext();
  const { userId, authenticationType } = useAuthContext();
  // One client for as long as the toggle is on: each counts the starts of the app.
  const client = useMemo(() => (isPosthogEnabled ? startProductAnalytics() : undefined), [isPosthogEnabled]);

  useEffect(() => {
    if (!client) return;
    const endScreenViews = followScreens((name) => client.screen(name));
    return () => {
      endScreenViews();
      client.stop();
    };
  }, [client]);

  useEffect(() => {
    if (userId) client?.identify(userId, { authenticationType });
  }, [client, userId, authenticationType]);

  return <AnalyticsContext value={client}>{children}</AnalyticsContext>;
}

export function useAnalyticsContext() {
  const client = useContext(AnalyticsContext);
  // Effects depend on the record, so it must stay the same while the client does.
  return useMemo(
    () => ({
      logEvent(category: string, action: string, properties?: EventProperties) {
        if (client) client.capture(`${category}: ${action}`, properties);
        else logToBugsnag(`Event '${action}' could not be logged in PostHog. PostHog is undefined.`);
      },
    }),
    [client],
  );
}

/** Tells which screen is in front, now and after each change. Returns a function that stops it. */
function followScreens(onScreen: (name: string) => void) {
  let last: string | undefined;
  const tell = () => {
    const name = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
    if (!name || name === last || isTabStack(name)) return;
    onScreen(name);
    last = name;
  };
  tell();
  const ends = [navigationRef.addListener('ready', tell), navigationRef.addListener('state', tell)];
  return () => ends.forEach((end) => end());
}
