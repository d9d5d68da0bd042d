import { addEventListener } from 'expo-linking';
import { expect, test, vi } from 'vitest';
import { followLinks, takeLaunchingLink } from './linkBus';

const phone = vi.hoisted(() => ({ latestLink: 'orv://profile' }));

vi.mock('expo-linking', () => ({ addEventListener: vi.fn(), getLinkingURL: () => phone.latestLink }));

test('a link that reaches the running app is not taken for the one that started it', () => {
  followLinks(() => undefined);
  expect(addEventListener).toHaveBeenCalledOnce();
  phone.latestLink = 'orv://auth/vipps?code=1';
  expect(takeLaunchingLink()).toBe('orv://profile');
  expect(takeLaunchingLink()).toBeNull();
});
