import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { SafeAreaProvider, initialWindowMetrics } from 'react-native-safe-area-context';
import { beforeEach, expect, test, vi } from 'vitest';
import { AuthContext, type AuthContextState } from '@/core/auth/AuthContext';
import {
  FirestoreConfigurationContext,
  initialConfiguration,
} from '@/core/configuration/FirestoreConfigurationContext';
import { FeatureTogglesContextProvider } from '@/core/feature-toggles/FeatureTogglesContext';
import { navigationRef } from '@/core/navigation/openRoute';
import { type RemoteConfig, defaultRemoteConfig } from '@/core/remote-config/remoteConfig';
import { RemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { MobileTokenContextProvider } from '@/domain/mobile-token/MobileTokenContext';
import { TimeContextProvider } from '@/domain/mobile-token/TimeContext';
import { TicketingContextProvider } from '@/domain/ticketing/TicketingContext';
import { GeolocationContextProvider } from '@/features/location/GeolocationContext';
import { NotificationContextProvider } from '@/features/notifications/NotificationContext';
import { BeaconsContextProvider } from '@/features/travel-habits/BeaconsContext';
import { afterInteractions } from '@/platform/afterInteractions';
import { BeaconsPermissions } from '@/platform/beacons';
import { type AuthUser, onAuthStateChanged } from '@/platform/firebase/auth';
import { keyValueStore } from '@/platform/keyValueStore';
import { askForLocationPermission, readLocationPermission } from '@/platform/locationPermission';
import { isLocationServiceOn } from '@/platform/position';
import { hideSplash } from '@/platform/splash';
import { leaveAndReturn } from '@/testing/leaveAndReturn';
import { OnboardingContextProvider, useOnboardingContext } from './OnboardingContext';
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

const stored = new Map<string, string>();
vi.mock('@/platform/keyValueStore', () => ({ keyValueStore: {} }));

beforeEach(() => {
  stored.clear();
  Object.assign(keyValueStore, {
    getItem: async (key: string) => stored.get(key) ?? null,
    setItem: async (key: string, value: string) => void stored.set(key, value),
    multiGet: async (keys: string[]) => keys.map((key) => [key, stored.get(key) ?? null]),
  });
  vi.mocked(isLocationServiceOn).mockResolvedValue(true);
  vi.mocked(readLocationPermission).mockResolvedValue('denied');
  vi.mocked(onAuthStateChanged).mockReturnValue(() => undefined);
});

const Stack = createStackNavigator();

/** Opens on what is due, as the app does. */
function Screens() {
  const { getInitialNavigationContainerState } = useOnboardingFlow();
  const [initialState] = useState(getInitialNavigationContainerState);
  return (
    <NavigationContainer ref={navigationRef} initialState={initialState}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Root_TabNavigatorStack" component={Tabs} />
        <Stack.Screen name="Root_LoginOptionsScreen">{() => <Text>Log in</Text>}</Stack.Screen>
        <Stack.Screen name="Root_ExtendedOnboardingStack" component={Root_ExtendedOnboardingStack} />
        <Stack.Screen
          name="Root_LocationWhenInUsePermissionScreen"
          component={Root_LocationWhenInUsePermissionScreen}
        />
        <Stack.Screen name="Root_ShareTravelHabitsScreen" component={Root_ShareTravelHabitsScreen} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

/** Says which step would open above it. */
function Tabs() {
  const { nextOnboardingSection } = useOnboardingFlow(true);
  return <Text>Next: {nextOnboardingSection?.onboardingSectionId ?? 'none'}</Text>;
}

const App = () => (useOnboardingContext().isLoading ? null : <Screens />);

async function start(config: Partial<RemoteConfig>, flags: Record<string, string> = {}) {
  Object.entries(flags).forEach(([key, value]) => stored.set(key, value));
  const auth = { authStatus: 'loading', authenticationType: 'anonymous' } as AuthContextState;
  const remoteConfig = {
    ...defaultRemoteConfig,
    ...config,
    feedback_questions: [],
    isLoaded: true,
    refresh: vi.fn(),
  };
  const configuration = { ...initialConfiguration, resubscribeFirestoreConfig: vi.fn() };
  const holders = [
    FeatureTogglesContextProvider,
    TimeContextProvider,
    TicketingContextProvider,
    MobileTokenContextProvider,
    GeolocationContextProvider,
    NotificationContextProvider,
    BeaconsContextProvider,
    OnboardingContextProvider,
  ];
  const view = render(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <QueryClientProvider client={new QueryClient()}>
        <RemoteConfigContext value={remoteConfig}>
          <AuthContext value={auth}>
            <FirestoreConfigurationContext value={configuration}>
              {holders.reduceRight(
                (inner, Holder) => (
                  <Holder>{inner}</Holder>
                ),
                <App />,
              )}
            </FirestoreConfigurationContext>
          </AuthContext>
        </RemoteConfigContext>
      </QueryClientProvider>
    </SafeAreaProvider>,
  );
  await waitFor(() => expect(navigationRef.isReady()).toBe(true));
  return view;
}

const getRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const press = (testId: string) => fireEvent.click(screen.getByTestId(testId));

test('leads on when a permission cannot be asked for', async () => {
  vi.mocked(askForLocationPermission).mockRejectedValue(new Error('No such service'));
  const askForBeacons = vi
    .spyOn(BeaconsPermissions, 'request')
    .mockRejectedValue(new Error('No such service'));
  await start({ enable_beacons: true }, { '@ORV_onboarded': 'true' });
  expect(getRoutes()).toEqual(['Root_TabNavigatorStack', 'Root_LocationWhenInUsePermissionScreen']);
  await waitFor(() => expect(stored.get(shareTravelHabitsSessionCountKey)).toBe('1'));

  press('locationWhenInUsePermissionButton');
  await screen.findByTestId('shareTravelHabitsButton');
  expect(getRoutes()).toEqual(['Root_TabNavigatorStack', 'Root_ShareTravelHabitsScreen']);

  press('shareTravelHabitsButton');
  await waitFor(() => expect(getRoutes()).toEqual(['Root_TabNavigatorStack']));
  expect(askForBeacons).toHaveBeenCalledOnce();
  expect(stored.get('@ORV_location_when_in_use_permission_onboarded')).toBe('true');
  expect(stored.get('@ORV_share_travel_habits_onboarded')).toBe('true');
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
    expect(stored.get('@ORV_location_when_in_use_permission_onboarded')).toBe('true');
    expect(getRoutes()).toEqual(['Root_TabNavigatorStack', 'Root_LoginOptionsScreen']);
  },
);

test.each([
  [true, ['Root_LoginOptionsScreen']],
  [false, ['Root_TabNavigatorStack', 'Root_LocationWhenInUsePermissionScreen']],
])('leaves the introduction for good (login first: %s)', async (isLoginFirst, routes) => {
  await start({ enable_extended_onboarding: true, enable_onboarding_login: isLoginFirst });
  expect(getRoutes()).toEqual(['Root_ExtendedOnboardingStack']);
  press('nextButtonGoodToKnowOnboarding');
  press('nextButtonAlsoGoodToKnowOnboarding');
  await waitFor(() => expect(getRoutes()).toEqual(routes));
});

test('a logged-in traveller needs no new user, whatever a damaged store says', async () => {
  const loggedIn = { isAnonymous: false } as AuthUser;
  vi.mocked(onAuthStateChanged).mockImplementation((listener) => {
    listener(loggedIn);
    return () => undefined;
  });
  await start({}, { '@ORV_onboarded': '{' });
  expect(hideSplash).toHaveBeenCalled();
  await waitFor(() => expect(stored.get('@ORV_onboarded')).toBe('true'));
});

test('asks about travel habits only after a few sessions', async () => {
  const config = { enable_beacons: true, delay_share_travel_habits_screen_by_sessions_count: 2 };
  vi.mocked(readLocationPermission).mockResolvedValue('granted');
  const { unmount } = await start(config, { '@ORV_onboarded': 'true' });
  await waitFor(() => expect(stored.get(shareTravelHabitsSessionCountKey)).toBe('1'));
  await leaveAndReturn();
  expect(stored.get(shareTravelHabitsSessionCountKey)).toBe('2');
  screen.getByText('Next: none');

  unmount();
  await start(config);
  await screen.findByText('Next: shareTravelHabits');
  expect(stored.get(shareTravelHabitsSessionCountKey)).toBe('3');
});
