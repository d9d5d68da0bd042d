import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render, waitFor } from '@testing-library/react';
import type { ComponentType, PropsWithChildren } from 'react';
import { SafeAreaProvider, initialWindowMetrics } from 'react-native-safe-area-context';
import { expect, vi } from 'vitest';
import { client } from '@/core/api/client';
import { AuthContext, type AuthContextState } from '@/core/auth/AuthContext';
import {
  FirestoreConfigurationContext,
  initialConfiguration,
} from '@/core/configuration/FirestoreConfigurationContext';
import { FeatureTogglesContextProvider } from '@/core/feature-toggles/FeatureTogglesContext';
import { navigationRef } from '@/core/navigation/openRoute';
import { RemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { type RemoteConfig, defaultRemoteConfig } from '@/core/remote-config/remoteConfig';
import { GeolocationContextProvider } from '@/features/location/GeolocationContext';
import { BeaconsContextProvider } from '@/features/messages/beacons/BeaconsContext';
import { MobileTokenContext } from '@/features/mobile-token/MobileTokenContext';
import { TimeContext } from '@/features/mobile-token/TimeContext';
import { NotificationContextProvider } from '@/features/notifications/NotificationContext';
import { OnboardingContextProvider, useOnboardingContext } from '@/features/onboarding/OnboardingContext';
import { TicketingContext } from '@/features/ticketing/TicketingContext';
import type { FareContract, Reservation } from '@/features/ticketing/types';

export interface Traveller {
  auth?: Partial<AuthContextState>;
  remoteConfig?: Partial<RemoteConfig>;
  fareContracts?: FareContract[];
  reservations?: Reservation[];
}

/** The operator, for tests: gets each request, such as "get /profile/v1", and its body. Unless told otherwise it never answers. */
export const operator = vi.fn((_request: string, _body?: unknown): Promise<unknown> => new Promise(() => {}));

client.defaults.adapter = async (config) => {
  const body = config.data && JSON.parse(config.data);
  const data = await operator(`${config.method} ${config.url}`, body);
  return { data, status: 200, statusText: 'OK', headers: {}, config };
};

export const countRequests = (path: string) =>
  operator.mock.calls.filter(([request]) => request.includes(path)).length;

interface OpenScreen {
  name: string;
  params?: object;
}

const Stack = createStackNavigator();

/** As in the app, nothing shows until the onboarding is known. */
const WhenLoaded = ({ children }: PropsWithChildren) => (useOnboardingContext().isLoading ? null : children);

const holders: ComponentType<PropsWithChildren>[] = [
  FeatureTogglesContextProvider,
  GeolocationContextProvider,
  NotificationContextProvider,
  BeaconsContextProvider,
  OnboardingContextProvider,
  WhenLoaded,
];

/** Draws screens for tests as a traveller meets them. The last of the open ones is in front. */
export async function renderForTraveller(
  screens: Record<string, ComponentType<any>>,
  open: OpenScreen[],
  { auth, remoteConfig, fareContracts = [], reservations = [] }: Traveller = {},
) {
  const account: AuthContextState = {
    authStatus: 'authenticated',
    authenticationType: 'anonymous',
    userId: 'anna',
    retryAuth: vi.fn(),
    signInWithPhoneNumber: vi.fn(async () => undefined),
    confirmCode: vi.fn(async () => undefined),
    signInWithCustomToken: vi.fn(async () => undefined),
    signOut: vi.fn(async () => {}),
    debug: {},
    ...auth,
  };
  const travelToken = {
    tokens: [],
    mobileTokenStatus: 'staticQr' as const,
    isInspectable: false,
    retry: vi.fn(),
    clearTokenAtLogout: vi.fn(async () => {}),
  };
  const config = {
    ...defaultRemoteConfig,
    ...remoteConfig,
    feedback_questions: [],
    isLoaded: true,
    refresh: vi.fn(),
  };
  const queryClient = new QueryClient({ defaultOptions: { queries: { retry: false } } });

  const draw = (shownAccount: AuthContextState) => (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <QueryClientProvider client={queryClient}>
        <RemoteConfigContext value={config}>
          <AuthContext value={shownAccount}>
            <FirestoreConfigurationContext
              value={{ ...initialConfiguration, resubscribeFirestoreConfig: vi.fn() }}
            >
              <TimeContext value={{ serverNow: Date.now() }}>
                <TicketingContext value={{ fareContracts, reservations }}>
                  <MobileTokenContext value={travelToken}>
                    {holders.reduceRight(
                      (inner, Holder) => (
                        <Holder>{inner}</Holder>
                      ),
                      <NavigationContainer ref={navigationRef} initialState={{ routes: open }}>
                        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
                          {Object.entries(screens).map(([name, component]) => (
                            <Stack.Screen key={name} name={name} component={component} />
                          ))}
                        </Stack.Navigator>
                      </NavigationContainer>,
                    )}
                  </MobileTokenContext>
                </TicketingContext>
              </TimeContext>
            </FirestoreConfigurationContext>
          </AuthContext>
        </RemoteConfigContext>
      </QueryClientProvider>
    </SafeAreaProvider>
  );
  const { rerender } = render(draw(account));
  await waitFor(() => expect(navigationRef.isReady()).toBe(true));
  const changeAccount = (changes: Partial<AuthContextState>) => rerender(draw({ ...account, ...changes }));
  return { ...account, ...travelToken, changeAccount };
}

export const getOpenRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
