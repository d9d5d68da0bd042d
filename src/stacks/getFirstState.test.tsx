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

test('the link that started the app is followed once', async () => {
  const [first, afterLogin] = await listFirstStates(tabs, tabs);
  expect(first).toMatchObject({ routes: [{ state: { routes: [{ name: 'TabNav_ProfileStack' }] } }] });
  expect(afterLogin).toBe(tabs);
});

test('a due onboarding step comes before the link, which is not followed later', async () => {
  expect(await listFirstStates(login, tabs)).toEqual([login, tabs]);
});
