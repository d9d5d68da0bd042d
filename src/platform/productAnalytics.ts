import type { PostHog as Client, PostHogOptions } from 'posthog-react-native';
import { createLateSdk } from './createLateSdk';
import { settings } from './settings';

export type EventProperties = Record<string, unknown>;

export interface ProductAnalytics {
  identify(userId: string, properties: Record<string, string>): void;
  capture(event: string, properties?: EventProperties): void;
  /** Counts a view of a screen. */
  screen(name: string): void;
  /** Nothing is sent afterwards. */
  stop(): void;
}

/** Also counts each start of the app and each return to it. */
export function startProductAnalytics(): ProductAnalytics {
  const withClient = createLateSdk(async () => {
    if (!settings.productAnalyticsKey) throw new Error('Product analytics have no key');
    const { PostHog } = await import('posthog-react-native');
    return new PostHog(settings.productAnalyticsKey, {
      host: settings.productAnalyticsUrl,
      captureAppLifecycleEvents: true,
      before_send: withoutLink,
    });
  });
  return {
    identify: (userId, properties) => withClient((client) => client.identify(userId, properties)),
    capture: (event, properties) =>
      withClient((client) => client.capture(event, properties as Parameters<Client['capture']>[1])),
    screen: (name) => withClient((client) => client.screen(name)),
    stop: () => withClient((client) => client.shutdown()),
  };
}

/** The link that starts the app can hold what a login needs. */
const withoutLink: PostHogOptions['before_send'] = (event) => {
  if (event.event !== 'Application Opened') return event;
  const { url: _url, ...properties } = event.properties ?? {};
  return { ...event, properties };
};
