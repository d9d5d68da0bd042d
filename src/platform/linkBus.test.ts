import { expect, test, vi } from 'vitest';
import { followLinks, takeLaunchingLink } from './linkBus';

const phone = vi.hoisted(() => ({
  latestLink: 'orv://profile' as string | null,
  tell: (_: { url: string }) => {},
}));

vi.mock('expo-linking', () => ({
  addEventListener: (_: 'url', tell: typeof phone.tell) => void (phone.tell = tell),
  getLinkingURL: () => phone.latestLink,
  clearInitialURL: () => void (phone.latestLink = null),
}));

function follow(url: string) {
  phone.latestLink = url;
  phone.tell({ url });
}

test('only a link that starts the app counts as such, also when Android has kept the script of the last start', () => {
  const onLink = vi.fn();
  followLinks(onLink);
  follow('orv://auth/vipps?code=1');
  expect(onLink).toHaveBeenCalledWith('orv://auth/vipps?code=1');
  expect(takeLaunchingLink()).toBe('orv://profile');
  expect(takeLaunchingLink()).toBeNull();
  phone.latestLink = 'orv://widget';
  expect(takeLaunchingLink()).toBe('orv://widget');
  expect(takeLaunchingLink()).toBeNull();
});

test('a newer start leads where its own link says', async () => {
  vi.resetModules();
  phone.latestLink = 'orv://profile';
  const bus = await import('./linkBus');
  phone.latestLink = 'orv://ticketing';
  expect(bus.takeLaunchingLink()).toBe('orv://ticketing');
  expect(bus.takeLaunchingLink()).toBeNull();
});
