import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { type PropsWithChildren, useState } from 'react';
import { SafeAreaProvider, initialWindowMetrics } from 'react-native-safe-area-context';
import { vi } from 'vitest';
import { AuthContext, type AuthContextState } from '@/core/auth/AuthContext';
import {
  type Configuration,
  FirestoreConfigurationContext,
  initialConfiguration,
} from '@/core/configuration/FirestoreConfigurationContext';
import { getFeatureTogglesFromSpecs } from '@/core/feature-toggles/featureToggles';
import { FeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { PreferencesContextProvider } from '@/core/preferences/PreferencesContext';
import { defaultRemoteConfig } from '@/core/remote-config/remoteConfig';
import { RemoteConfigContext, type RemoteConfigContextState } from '@/core/remote-config/RemoteConfigContext';
import { AppLanguageContextProvider } from '@/core/translations/AppLanguageContext';
import { DEFAULT_LANGUAGE, type Language } from '@/core/translations/commons';
import { LocaleContext } from '@/core/translations/LocaleContext';
import { getIsInspectableFromStatus } from '@/domain/mobile-token/getMobileTokenStatus';
import { MobileTokenContext, type MobileTokenContextState } from '@/domain/mobile-token/MobileTokenContext';
import { type ServerClock, createServerClock } from '@/domain/mobile-token/serverClock';
import { TimeContext } from '@/domain/mobile-token/TimeContext';
import { MapContextProvider } from '@/domain/mobility/MapContext';
import { TicketingContext, type TicketingContextState } from '@/domain/ticketing/TicketingContext';
import { FavoritesContextProvider } from '@/features/favorites/FavoritesContext';
import { SearchHistoryContextProvider } from '@/features/location/SearchHistoryContext';
import { AccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { BottomSheetContextProvider } from '@/ui/components/bottom-sheet/BottomSheetContext';

/** What a test says of the traveller, and of what the operator offers. All else is as in an app that is new. */
export interface Traveller extends Partial<TicketingContextState> {
  language?: Language;
  auth?: Partial<AuthContextState>;
  remoteConfig?: Partial<RemoteConfigContextState>;
  configuration?: Partial<Configuration>;
  travelToken?: Partial<MobileTokenContextState>;
  /** For tests in which time goes by. */
  serverClock?: ServerClock;
  isScreenReaderEnabled?: boolean;
}

/** All that any screen may read of the app. Requests fail at once, without a second try. */
export function Surroundings({
  language = DEFAULT_LANGUAGE,
  auth,
  remoteConfig,
  configuration,
  travelToken,
  serverClock,
  isScreenReaderEnabled = false,
  children,
  ...tickets
}: PropsWithChildren<Traveller>) {
  const [queryClient] = useState(() => new QueryClient({ defaultOptions: { queries: { retry: false } } }));
  const [clock] = useState(() => serverClock ?? createServerClock(Date.now()));
  const config = { ...defaultRemoteConfig, isLoaded: true, refresh: vi.fn(), ...remoteConfig };
  const toggles = {
    ...getFeatureTogglesFromSpecs(config, {}),
    debug: { overrides: [], setOverride: vi.fn() },
  };
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <QueryClientProvider client={queryClient}>
        <LocaleContext value={{ language, region: 'NO', localeString: `${language}_NO` }}>
          <AppLanguageContextProvider>
            <RemoteConfigContext value={config}>
              <FeatureTogglesContext value={toggles}>
                <AuthContext value={createAccount(auth)}>
                  <FirestoreConfigurationContext
                    value={{ ...initialConfiguration, ...configuration, resubscribeFirestoreConfig: vi.fn() }}
                  >
                    <TimeContext value={clock}>
                      <TicketingContext value={createTickets(tickets)}>
                        <MobileTokenContext value={createTravelToken(travelToken)}>
                          <AccessibilityContext value={{ isScreenReaderEnabled }}>
                            <PreferencesContextProvider>
                              <FavoritesContextProvider>
                                <SearchHistoryContextProvider>
                                  <MapContextProvider>
                                    <BottomSheetContextProvider>{children}</BottomSheetContextProvider>
                                  </MapContextProvider>
                                </SearchHistoryContextProvider>
                              </FavoritesContextProvider>
                            </PreferencesContextProvider>
                          </AccessibilityContext>
                        </MobileTokenContext>
                      </TicketingContext>
                    </TimeContext>
                  </FirestoreConfigurationContext>
                </AuthContext>
              </FeatureTogglesContext>
            </RemoteConfigContext>
          </AppLanguageContextProvider>
        </LocaleContext>
      </QueryClientProvider>
    </SafeAreaProvider>
  );
}

const createTickets = (tickets: Partial<TicketingContextState>): TicketingContextState => ({
  fareContracts: [],
  sentFareContracts: [],
  reservations: [],
  rejectedReservations: [],
  isLoadingFareContracts: false,
  isRefreshingFareContracts: false,
  refetchFareContracts: vi.fn(),
  ...tickets,
});

/** Nobody's, unless told otherwise. Whatever it is asked to do succeeds. */
export const createAccount = (auth?: Partial<AuthContextState>): AuthContextState => ({
  authStatus: 'loading',
  authenticationType: 'none',
  retryAuth: vi.fn(),
  signInWithPhoneNumber: vi.fn(async () => undefined),
  confirmCode: vi.fn(async () => undefined),
  signInWithCustomToken: vi.fn(async () => undefined),
  signOut: vi.fn(async () => {}),
  debug: {},
  ...auth,
});

/** Inspected on this phone, unless told otherwise, and the only one of the account. */
export const createTravelToken = (
  travelToken?: Partial<MobileTokenContextState>,
): MobileTokenContextState => ({
  tokens: [],
  mobileTokenStatus: 'success-and-inspectable',
  isInspectable: getIsInspectableFromStatus(travelToken?.mobileTokenStatus ?? 'success-and-inspectable'),
  retry: vi.fn(),
  clearTokenAtLogout: vi.fn(async () => {}),
  getTokenToggleDetails: vi.fn(async () => undefined),
  debug: {
    nativeTokenStatus: 'success',
    nativeTokenError: null,
    remoteTokensStatus: 'success',
    remoteTokenError: null,
    createToken: vi.fn(),
    renewToken: vi.fn(),
    removeRemoteToken: vi.fn(),
    wipeToken: vi.fn(),
  },
  ...travelToken,
});
