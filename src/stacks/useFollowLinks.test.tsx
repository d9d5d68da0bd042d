import { act } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { navigationRef } from '@/core/navigation/openRoute';
import { emitLink } from '@/platform/linkBus';
import { getOpenRoutes, renderRoutes } from '@/testing/renderRoutes';
import { useFollowLinks } from './useFollowLinks';

const phone = vi.hoisted(() => ({ launchingLink: null as string | null }));

vi.mock('@/platform/linkBus', async (loadRealOne) => ({
  ...(await loadRealOne<object>()),
  takeLaunchingLink() {
    const link = phone.launchingLink;
    phone.launchingLink = null;
    return link;
  },
}));

function Follower() {
  useFollowLinks();
  return null;
}

const screens = {
  Root_TabNavigatorStack: Follower,
  Root_LoginOptionsScreen: Follower,
  Root_LoginPhoneInputScreen: () => null,
  Root_PurchaseConfirmationScreen: () => null,
};

const enterApp = () => act(() => navigationRef.resetRoot({ routes: [{ name: 'Root_TabNavigatorStack' }] }));
const getOpenTab = () => navigationRef.getRootState()?.routes[0]?.params;

test('the link that started the app opens after the first steps, and leads away from nothing later', async () => {
  phone.launchingLink = 'orv://profile';
  await renderRoutes(screens, [{ name: 'Root_LoginOptionsScreen' }]);
  act(() => emitLink('orv://auth/vipps?code=1'));
  enterApp();
  expect(getOpenTab()).toMatchObject({ screen: 'TabNav_ProfileStack' });
  enterApp();
  expect(getOpenTab()).toBeUndefined();
});

test('a link that comes during the first steps stands in for the one that started the app', async () => {
  phone.launchingLink = 'orv://profile';
  await renderRoutes(screens, [{ name: 'Root_LoginOptionsScreen' }]);
  act(() => emitLink('orv://ticketing'));
  expect(getOpenRoutes()).toEqual(['Root_TabNavigatorStack']);
  // The older link would have named its tab there.
  expect(getOpenTab()).toBeUndefined();
});

test.each([['Root_TabNavigatorStack'], ['Root_LoginOptionsScreen']])(
  'a link leaves nothing but the tabs open (from %s)',
  async (firstRoute) => {
    await renderRoutes(screens, [{ name: firstRoute }, { name: 'Root_LoginPhoneInputScreen' }]);
    act(() => emitLink('orv://profile'));
    expect(getOpenRoutes()).toEqual(['Root_TabNavigatorStack']);
  },
);

test('the return of a payment leads away from no purchase: it may be that of another', async () => {
  await renderRoutes(screens, [
    { name: 'Root_TabNavigatorStack' },
    { name: 'Root_PurchaseConfirmationScreen' },
  ]);
  act(() => emitLink('orv://purchase-callback'));
  expect(getOpenRoutes()).toHaveLength(2);
});
