import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { openPublishedUrl } from '@/platform/openUrl';

/** What pressing a message does; `text` says so under the message. */
export type OnPressConfig = { text: string } & ({ action: () => void } | { url: string });

export const isActionConfig = (config: OnPressConfig): config is OnPressConfig & { action: () => void } =>
  'action' in config;

export function runOnPressConfig(config: OnPressConfig) {
  if (isActionConfig(config)) config.action();
  else openPublishedUrl(config.url).catch(notifyBugsnag);
}
