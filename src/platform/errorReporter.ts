import Bugsnag from '@bugsnag/react-native';
import { settings } from './settings';

export interface ErrorReport {
  /** Reports with the same text are shown as one. */
  groupingHash?: string;
  /** Facts about what was going on, by the heading that they stand under. */
  metadata?: Record<string, Record<string, unknown>>;
}

/** Its project and release stage stand in the native build. */
export const errorReporter = {
  start() {
    if (!settings.errorReportingKey) return;
    // Addresses of requests hold what a traveller typed, and where they are.
    Bugsnag.start({ onBreadcrumb: ({ type }) => type !== 'request' });
  },
  setUser(id: string) {
    if (Bugsnag.isStarted()) Bugsnag.setUser(id);
  },
  notify(error: Error, { groupingHash, metadata = {} }: ErrorReport = {}) {
    if (!Bugsnag.isStarted()) return;
    Bugsnag.notify(error, (event) => {
      if (groupingHash) event.groupingHash = groupingHash;
      Object.entries(metadata).forEach(([heading, facts]) => event.addMetadata(heading, facts));
    });
  },
  leaveBreadcrumb(message: string, metadata?: Record<string, unknown>) {
    if (Bugsnag.isStarted()) Bugsnag.leaveBreadcrumb(message, metadata, 'log');
  },
};
