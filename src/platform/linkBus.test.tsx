import { expect, onTestFinished, test, vi } from 'vitest';
import { followLinks } from './linkBus';

test.each([
  ['this page', window.location.origin, 'orv://auth/vipps?code=1', 1],
  ['a stranger', 'https://evil.example', 'orv://auth/vipps?code=1', 0],
  ['this page, but no link', window.location.origin, { type: 'resize' }, 0],
])('a message from %s', (_sender, origin, data, count) => {
  const onLink = vi.fn();
  onTestFinished(followLinks(onLink));
  window.dispatchEvent(new MessageEvent('message', { origin, data }));
  expect(onLink).toHaveBeenCalledTimes(count);
});
