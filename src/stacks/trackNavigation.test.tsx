import { expect, test, vi } from 'vitest';
import { logScreenView } from '@/platform/screenAnalytics';
import { trackNavigation } from './trackNavigation';

vi.mock('@/platform/screenAnalytics');

const inTab = (name: string, ...screens: string[]) => ({
  index: 0,
  routes: [
    {
      name: 'Root_TabNavigatorStack',
      state: {
        index: 0,
        routes: [
          {
            name,
            state: screens.length
              ? { index: screens.length - 1, routes: screens.map((screen) => ({ name: screen })) }
              : undefined,
          },
        ],
      },
    },
  ],
});

test('tells of each screen once, and of none before the tab has its screens', () => {
  trackNavigation(inTab('TabNav_MapStack'));
  trackNavigation(inTab('TabNav_MapStack', 'Map_RootScreen'));
  trackNavigation(inTab('TabNav_MapStack', 'Map_RootScreen', 'Map_PlaceScreen'));
  trackNavigation(inTab('TabNav_MapStack', 'Map_RootScreen', 'Map_PlaceScreen', 'Map_PlaceScreen'));
  trackNavigation(inTab('TabNav_MapStack', 'Map_RootScreen'));
  expect(vi.mocked(logScreenView).mock.calls.flat()).toEqual([
    'Map_RootScreen',
    'Map_PlaceScreen',
    'Map_RootScreen',
  ]);
});
