import { expect, test, vi } from 'vitest';
import { closeInAppBrowser } from './inAppBrowser';

vi.mock('./errorReporter', () => ({}));
vi.mock('react-native', () => ({ AppState: {}, StatusBar: {}, Platform: { OS: 'android' } }));

vi.mock('expo-web-browser', () => ({
  dismissBrowser: () => undefined,
  dismissAuthSession() {
    throw new Error('Android has no way to do this');
  },
}));

test('a login that comes back from an Android browser goes on', () => {
  expect(closeInAppBrowser).not.toThrow();
});
