import { appVersion } from './appVersion';
import { createLateSdk } from './createLateSdk';
import type { ErrorReport } from './errorReporter';
import { sandboxUrl } from './sandboxUrl';
import { settings } from './settings';

const withSdk = createLateSdk(async () => {
  const { default: Bugsnag } = await import('@bugsnag/js');
  const address = `${sandboxUrl}/sinks/error-reports`;
  return Bugsnag.start({
    apiKey: settings.errorReportingKey,
    appVersion,
    endpoints: { notify: address, sessions: address },
    // Addresses and pressed texts may hold what a traveller typed.
    enabledBreadcrumbTypes: ['error', 'log', 'manual', 'state'],
    logger: null,
    releaseStage: 'sandbox',
  });
});

export const errorReporter = {
  start: () => withSdk(() => undefined),
  setUser: (id: string) => withSdk((sdk) => sdk.setUser(id)),
  notify: (error: Error, { groupingHash, metadata = {} }: ErrorReport = {}) =>
    withSdk((sdk) =>
      sdk.notify(error, (event) => {
        if (groupingHash) event.groupingHash = groupingHash;
        Object.entries(metadata).forEach(([heading, facts]) => event.addMetadata(heading, facts));
      }),
    ),
  leaveBreadcrumb: (message: string, metadata?: Record<string, unknown>) =>
    withSdk((sdk) => sdk.leaveBreadcrumb(message, metadata, 'log')),
};
