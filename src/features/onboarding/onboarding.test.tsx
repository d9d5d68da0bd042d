import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { navigationRef } from '@/core/navigation/openRoute';
import type { RemoteConfig } from '@/core/remote-config/remoteConfig';
import { afterInteractions } from '@/platform/afterInteractions';
import { BeaconsPermissions } from '@/platform/beacons';
import { type AuthUser, onAuthStateChanged } from '@/platform/firebase/auth';
import { askForLocationPermission, readLocationPermission } from '@/platform/locationPermission';
import { isLocationServiceOn } from '@/platform/position';
import { hideSplash } from '@/platform/splash';
import { leaveAndReturn } from '@/testing/leaveAndReturn';
import { getOpenRoutes, renderRoutes } from '@/testing/renderRoutes';
import { Root_ExtendedOnboardingStack } from './Root_ExtendedOnboardingStack';
import { Root_LocationWhenInUsePermissionScreen } from './Root_LocationWhenInUsePermissionScreen';
import { Root_ShareTravelHabitsScreen } from './Root_ShareTravelHabitsScreen';
import { useOnboardingFlow } from './useOnboardingFlow';
import { shareTravelHabitsSessionCountKey } from './useShouldShowShareTravelHabitsScreen';

vi.mock('@/platform/splash');
vi.mock('@/platform/position');
// A phone's question holds the step until it is answered.
vi.mock('@/platform/isBrowser', () => ({ isBrowser: false }));
vi.mock('@/platform/locationPermission');
vi.mock('@/platform/firebase/auth', () => ({ onAuthStateChanged: vi.fn(() => () => undefined) }));

beforeEach(() => {
  localStorage.clear();
  vi.mocked(isLocationServiceOn).mockResolvedValue(true);
  vi.mocked(readLocationPermission).mockResolvedValue('denied');
  vi.mocked(onAuthStateChanged).mockReturnValue(() => undefined);
});

/** Says which step would open above it. */
function Root_TabNavigatorStack() {
  const { nextOnboardingSection } = useOnboardingFlow(true);
  return <Text>Next: {nextOnboardingSection?.onboardingSectionId ?? 'none'}</Text>;
}

const screens = {
  Root_TabNavigatorStack,
  Root_LoginOptionsScreen: () => <Text>Log in</Text>,
  Root_ExtendedOnboardingStack,
  Root_LocationWhenInUsePermissionScreen,
  Root_ShareTravelHabitsScreen,
};

/** Opens on what is due. */
async function start(remoteConfig: Partial<RemoteConfig>, flags: Record<string, string> = {}) {
  Object.assign(localStorage, flags);
  await renderRoutes(screens, undefined, { remoteConfig });
}

const press = (testId: string) => fireEvent.click(screen.getByTestId(testId));

test('leads on when a permission cannot be asked for', async () => {
  vi.mocked(askForLocationPermission).mockRejectedValue(new Error('No such service'));
  const askForBeacons = vi
    .spyOn(BeaconsPermissions, 'request')
    .mockRejectedValue(new Error('No such service'));
  await start({ enable_beacons: true }, { '@ORV_onboarded': 'true' });
  expect(getOpenRoutes()).toEqual(['Root_TabNavigatorStack', 'Root_LocationWhenInUsePermissionScreen']);
  await waitFor(() => expect(localStorage.getItem(shareTravelHabitsSessionCountKey)).toBe('1'));

  press('locationWhenInUsePermissionButton');
  await screen.findByTestId('shareTravelHabitsButton');
  expect(getOpenRoutes()).toEqual(['Root_TabNavigatorStack', 'Root_ShareTravelHabitsScreen']);

  press('shareTravelHabitsButton');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['Root_TabNavigatorStack']));
  expect(askForBeacons).toHaveBeenCalledOnce();
  expect(localStorage.getItem('@ORV_location_when_in_use_permission_onboarded')).toBe('true');
  expect(localStorage.getItem('@ORV_share_travel_habits_onboarded')).toBe('true');
});

test.each([false, true])(
  'whoever leaves before the phone answers keeps what they open (another step due: %s)',
  async (isMoreDue) => {
    let answer = (_permission: 'granted') => {};
    vi.mocked(askForLocationPermission).mockReturnValue(new Promise((resolve) => (answer = resolve)));
    await start({ enable_beacons: isMoreDue }, { '@ORV_onboarded': 'true' });
    press('locationWhenInUsePermissionButton');
    await waitFor(() => expect(askForLocationPermission).toHaveBeenCalled());
    act(() => navigationRef.goBack());
    act(() => navigationRef.navigate('Root_LoginOptionsScreen'));

    await act(async () => answer('granted'));
    await act(() => new Promise<void>((resolve) => void afterInteractions(resolve)));
    expect(localStorage.getItem('@ORV_location_when_in_use_permission_onboarded')).toBe('true');
    expect(getOpenRoutes()).toEqual(['Root_TabNavigatorStack', 'Root_LoginOptionsScreen']);
  },
);

test.each([
  [true, ['Root_LoginOptionsScreen']],
  [false, ['Root_TabNavigatorStack', 'Root_LocationWhenInUsePermissionScreen']],
])('leaves the introduction for good (login first: %s)', async (isLoginFirst, routes) => {
  await start({ enable_extended_onboarding: true, enable_onboarding_login: isLoginFirst });
  expect(getOpenRoutes()).toEqual(['Root_ExtendedOnboardingStack']);
  press('nextButtonGoodToKnowOnboarding');
  press('nextButtonAlsoGoodToKnowOnboarding');
  await waitFor(() => expect(getOpenRoutes()).toEqual(routes));
});

test('a logged-in traveller needs no new user, whatever a damaged store says', async () => {
  const loggedIn = { isAnonymous: false } as AuthUser;
  vi.mocked(onAuthStateChanged).mockImplementation((listener) => {
    listener(loggedIn);
    return () => undefined;
  });
  await start({}, { '@ORV_onboarded': '{' });
  expect(hideSplash).toHaveBeenCalled();
  await waitFor(() => expect(localStorage.getItem('@ORV_onboarded')).toBe('true'));
});

test('asks about travel habits only after a few sessions', async () => {
  const config = { enable_beacons: true, delay_share_travel_habits_screen_by_sessions_count: 2 };
  vi.mocked(readLocationPermission).mockResolvedValue('granted');
  await start(config, { '@ORV_onboarded': 'true' });
  await waitFor(() => expect(localStorage.getItem(shareTravelHabitsSessionCountKey)).toBe('1'));
  await leaveAndReturn();
  expect(localStorage.getItem(shareTravelHabitsSessionCountKey)).toBe('2');
  screen.getByText('Next: none');

  cleanup();
  await start(config);
  await screen.findByText('Next: shareTravelHabits');
  expect(localStorage.getItem(shareTravelHabitsSessionCountKey)).toBe('3');
});
