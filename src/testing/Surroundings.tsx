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
import { createServerClock } from '@/domain/mobile-token/serverClock';
import { TimeContext } from '@/domain/mobile-token/TimeContext';
import { TicketingContext } from '@/domain/ticketing/TicketingContext';
import type { FareContract, Reservation } from '@/domain/ticketing/types';
import { FavoritesContextProvider } from '@/features/favorites/FavoritesContext';
import { SearchHistoryContextProvider } from '@/features/location/SearchHistoryContext';
import { AccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { BottomSheetContextProvider } from '@/ui/components/bottom-sheet/BottomSheetContext';

/** What a test says of the traveller, and of what the operator offers. All else is as in an app that is new. */
export interface Traveller {
  language?: Language;
  auth?: Partial<AuthContextState>;
  remoteConfig?: Partial<RemoteConfigContextState>;
  configuration?: Partial<Configuration>;
  fareContracts?: FareContract[];
  reservations?: Reservation[];
  isScreenReaderEnabled?: boolean;
}

/** All that any screen may read of the app. Requests fail at once, without a second try. */
export function Surroundings({
  language = DEFAULT_LANGUAGE,
  auth,
  remoteConfig,
  configuration,
  fareContracts = [],
  reservations = [],
  isScreenReaderEnabled = false,
  children,
}: PropsWithChildren<Traveller>) {
  const [queryClient] = useState(() => new QueryClient({ defaultOptions: { queries: { retry: false } } }));
  const [clock] = useState(() => createServerClock(Date.now()));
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
                      <TicketingContext value={{ fareContracts, reservations }}>
                        <AccessibilityContext value={{ isScreenReaderEnabled }}>
                          <PreferencesContextProvider>
                            <FavoritesContextProvider>
                              <SearchHistoryContextProvider>
                                <BottomSheetContextProvider>{children}</BottomSheetContextProvider>
                              </SearchHistoryContextProvider>
                            </FavoritesContextProvider>
                          </PreferencesContextProvider>
                        </AccessibilityContext>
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
