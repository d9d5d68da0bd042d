import { AppState } from 'react-native';
import { errorReporter } from '@/platform/errorReporter';

type Facts = Record<string, unknown>;

interface ReportOptions {
  /** Groups all reports of this kind, whatever their message. */
  errorGroupHash?: string;
  metadata?: Facts;
  /** The heading that the metadata stand under. */
  tab?: string;
}

/** Has to run before anything else, so that every failure is reported. */
export const configureAndStartBugsnag = () => quietly(() => errorReporter.start());

/** Reports from now on name this installation. */
export const setReportingUser = (installId: string) => quietly(() => errorReporter.setUser(installId));

/** Leaves a trace of each time that the app goes to the background or comes back. */
export function trackAppState() {
  AppState.addEventListener('change', (state) => logToBugsnag('appState', { state }));
}

/** Reports a failure that the app has dealt with. Takes whatever was thrown, and never throws itself. */
export function notifyBugsnag(
  failure: unknown,
  { errorGroupHash, metadata, tab = 'metadata' }: ReportOptions = {},
) {
  quietly(() =>
    errorReporter.notify(toError(failure), {
      groupingHash: errorGroupHash,
      metadata: { ...describeFailure(failure), ...(metadata && { [tab]: withoutErrors(metadata) }) },
    }),
  );
}

/** Leaves a trace that goes out with the next report. Never throws. */
export function logToBugsnag(message: string, metadata?: Facts) {
  quietly(() => errorReporter.leaveBreadcrumb(message, metadata && withoutErrors(metadata)));
}

/** What a report may tell of a failure. A failed request also carries what was sent: codes, phone numbers, tokens. */
export function errorToMetadata(error: unknown): Facts {
  if (typeof error !== 'object' || error === null) return { message: String(error) };
  const { name, message, code, status, stack } = error as Facts;
  const facts = { name, message, code, status, stack };
  return Object.fromEntries(Object.entries(facts).filter(([, value]) => value !== undefined));
}

const isError = (value: unknown): value is Error => value instanceof Error;

/** A copy without the fields that others have added: they may hold what a request has sent. */
function toError(failure: unknown) {
  const { name, message, stack } = errorToMetadata(failure);
  const error = new Error(typeof message === 'string' ? message : 'Unknown failure');
  if (typeof name === 'string') error.name = name;
  if (typeof stack === 'string') error.stack = stack;
  return error;
}

/** The codes of an error. What was thrown without being an `Error` is reported with all of its fields. */
function describeFailure(failure: unknown): Record<string, Facts> {
  if (typeof failure !== 'object' || failure === null) return {};
  const { name: _name, message: _message, stack: _stack, ...codes } = errorToMetadata(failure);
  const facts = isError(failure) ? codes : withoutErrors({ ...failure });
  return Object.keys(facts).length > 0 ? { failure: facts } : {};
}

const withoutErrors = (facts: Facts): Facts =>
  Object.fromEntries(
    Object.entries(facts).map(([key, value]) => [key, isError(value) ? errorToMetadata(value) : value]),
  );

function quietly(report: () => void) {
  try {
    report();
  } catch (error) {
    console.warn('A report was lost', error);
  }
}
