import { expect, test, vi } from 'vitest';
import { errorReporter } from './errorReporter';
import { openInAppBrowser } from './inAppBrowser';

vi.mock('./errorReporter', () => ({ errorReporter: { notify: vi.fn() } }));

test('an address that would run in the app is reported, and not opened', async () => {
  const open = vi.spyOn(window, 'open');
  await openInAppBrowser('javascript:alert(1)', { dismissButton: 'done' });
  expect(open).not.toHaveBeenCalled();
  expect(errorReporter.notify).toHaveBeenCalledOnce();
});
