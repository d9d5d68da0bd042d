import { act } from '@testing-library/react';
import { expect, test } from 'vitest';
import { navigationRef } from '@/core/navigation/openRoute';
import { emitLink } from '@/platform/linkBus';
import { getOpenRoutes, renderRoutes } from '@/testing/renderRoutes';
import { useFollowLinks } from './useFollowLinks';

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

// The first test: the link can be taken once.
test('the link that started the app opens after the first steps, and leads away from nothing later', async () => {
  window.history.replaceState(null, '', `/?link=${encodeURIComponent('orv://profile')}`);
  await renderRoutes(screens, [{ name: 'Root_LoginOptionsScreen' }]);
  const enterApp = () => act(() => navigationRef.resetRoot({ routes: [{ name: 'Root_TabNavigatorStack' }] }));
  const getOpenTab = () => navigationRef.getRootState()?.routes[0]?.params;
  enterApp();
  expect(getOpenTab()).toMatchObject({ screen: 'TabNav_ProfileStack' });
  enterApp();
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
