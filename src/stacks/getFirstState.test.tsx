import { beforeEach, expect, test, vi } from 'vitest';

const tabs = { routes: [{ name: 'Root_TabNavigatorStack' }] };
const login = { routes: [{ name: 'Root_LoginOptionsScreen' }] };

/** The first screens after the start, and after each login of that run. */
async function listFirstStates(...onboarding: (typeof tabs)[]) {
  const { getFirstState } = await import('./getFirstState');
  return onboarding.map(getFirstState);
}

beforeEach(() => {
  vi.resetModules();
  window.history.replaceState(null, '', `/?link=${encodeURIComponent('orv://profile')}`);
});

test('the link that started the app is followed once, and a due onboarding step comes before it', async () => {
  const [first, second, third] = await listFirstStates(login, tabs, tabs);
  expect(first).toBe(login);
  expect(second).toMatchObject({ routes: [{ state: { routes: [{ name: 'TabNav_ProfileStack' }] } }] });
  expect(third).toBe(tabs);
});
