import { AxiosError, AxiosHeaders } from 'axios';
import { beforeEach, expect, test, vi } from 'vitest';
import { errorReporter } from '@/platform/errorReporter';
import { errorToMetadata, logToBugsnag, notifyBugsnag } from './errorReporting';

vi.mock('@/platform/errorReporter', () => ({ errorReporter: { notify: vi.fn(), leaveBreadcrumb: vi.fn() } }));

const notify = vi.mocked(errorReporter.notify);

beforeEach(() => {
  notify.mockReset();
});

test('a failed request does not take along what was sent', () => {
  const request = {
    data: '{"code":"123456"}',
    headers: new AxiosHeaders({ Authorization: 'Bearer 123456' }),
  };
  const failure = new AxiosError('Request failed', 'ERR_BAD_REQUEST', request);
  notifyBugsnag(failure, { metadata: { status: 400, error: failure } });
  logToBugsnag('confirm', { error: failure });
  notifyBugsnag('Failed', { metadata: errorToMetadata(failure) });

  const sent = [notify.mock.calls, vi.mocked(errorReporter.leaveBreadcrumb).mock.calls];
  const everything = JSON.stringify(sent, (_key, value) =>
    value instanceof Error ? { ...value, message: value.message, stack: value.stack } : value,
  );
  expect(everything).toContain('ERR_BAD_REQUEST');
  expect(everything).not.toContain('123456');
});

const circular: Record<string, unknown> = { status: 500 };
circular.self = circular;

test.each([
  ['a text', 'No network', 'Error', 'No network'],
  ['a record', { name: 'AuthError', message: 'No claims' }, 'AuthError', 'No claims'],
  ['the facts of a request', { status: 400, responseData: 'x' }, 'Error', 'Unknown failure'],
  ['a circle', circular, 'Error', 'Unknown failure'],
  ['nothing', undefined, 'Error', 'undefined'],
])('%s can be reported', (_kind, failure, name, message) => {
  notifyBugsnag(failure, { errorGroupHash: 'Group' });
  const [error, report] = notify.mock.lastCall!;
  expect(error).toMatchObject({ name, message });
  expect(report?.groupingHash).toBe('Group');
});

test('the facts of a request go out whole', () => {
  notifyBugsnag({ status: 400, responseData: 'INVALID' });
  expect(notify.mock.lastCall![1]?.metadata).toEqual({ failure: { status: 400, responseData: 'INVALID' } });
});

test('a reporter that fails does not disturb the app', () => {
  notify.mockImplementation(() => {
    throw new Error('not started');
  });
  vi.spyOn(console, 'warn').mockReturnValue();
  expect(() => notifyBugsnag(new Error('x'))).not.toThrow();
});
