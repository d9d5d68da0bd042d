/*
 * Gives components under test the contexts they read, nested in the order of the app's own
 * `stateHolders`. For the providers listed in a map, a plain context value stands in, made of
 * defaults with the test's changes on top; a holder that is not in the map is drawn for real. The
 * query client and the clock last as long as the component is mounted, while the other values are
 * built anew on each draw. A test can therefore draw again with other properties and change what
 * the screens see, without losing the cache.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import {
  type ComponentType,
  type PropsWithChildren,
  type ReactElement,
  type ReactNode,
  useState,
} from 'react';
import { SafeAreaProvider, initialWindowMetrics } from 'react-native-safe-area-context';
import { vi } from 'vitest';
import { stateHolders } from '@/app/StateHolders';
import { QueryCacheProvider } from '@/core/api/QueryCacheProvider';
import { AuthContext, AuthContextProvider, type AuthContextState } from '@/core/auth/AuthContext';
import {
  FirestoreConfigurationContext,
  FirestoreConfigurationContextProvider,
  type FirestoreConfigurationContextState,
  initialConfiguration,
} from '@/core/configuration/FirestoreConfigurationContext';
import { getFeatureTogglesFromSpecs } from '@/core/feature-toggles/featureToggles';
import {
  FeatureTogglesContext,
  FeatureTogglesContextProvider,
} from '@/core/feature-toggles/FeatureTogglesContext';
import { defaultRemoteConfig } from '@/core/remote-config/remoteConfig';
import {
  RemoteConfigContext,
  RemoteConfigContextProvider,
  type RemoteConfigContextState,
} from '@/core/remote-config/RemoteConfigContext';
import { type ServerClock, createServerClock } from '@/core/time/serverClock';
import { TimeContext, TimeContextProvider } from '@/core/time/TimeContext';
import { DEFAULT_LANGUAGE, type Language } from '@/core/translations/commons';
import { LocaleContext, LocaleContextProvider } from '@/core/translations/LocaleContext';
import { getIsInspectableFromStatus } from '@/domain/mobile-token/getMobileTokenStatus';
import {
  MobileTokenContext,
  MobileTokenContextProvider,
  type MobileTokenContextState,
} from '@/domain/mobile-token/MobileTokenContext';
import {
  TicketingContext,
  TicketingContextProvider,
  type TicketingContextState,
} from '@/domain/ticketing/TicketingContext';
import { AccessibilityContext, AccessibilityContextProvider } from '@/ui/accessibility/AccessibilityContext';

/** What a test says of the traveller, and of what the operator offers. All else is as in an app that is new. */
export interface Traveller extends Partial<TicketingContextState> {
  /**
   * The properties named here each go to a context of their own. What is left over is taken as
   * ticketing state, so a new property must also be picked out in `Surroundings`, or it ends up
   * among the tickets.
   */
  language?: Language;
  auth?: Partial<AuthContextState>;
  remoteConfig?: Partial<RemoteConfigContextState>;
  configuration?: Partial<FirestoreConfigurationContextState>;
  /**
   * A status given here also decides `isInspectable`, unless that is given too.
   */
  travelToken?: Partial<MobileTokenContextState>;
  /** For tests in which time goes by. */
  serverClock?: ServerClock;
  isScreenReaderEnabled?: boolean;
}

/**
 * All that any screen may read of the app, from the holders that the app has. What a server or the phone would tell,
 * the test does. Requests fail at once, without a second try.
 */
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
  // Made once per mount: a new client on each draw would empty the cache when a test draws again.
  const [queryClient] = useState(() => new QueryClient({ defaultOptions: { queries: { retry: false } } }));
  // Read at the first draw only. A test that wants to move time must hand over its clock from the
  // start, as another one given later is ignored.
  const [clock] = useState(() => serverClock ?? createServerClock(Date.now()));
  // Later spreads win, so a test can also say `isLoaded: false`. A key that is given as undefined
  // replaces the default as well.
  const config = { ...defaultRemoteConfig, isLoaded: true, refresh: vi.fn(), ...remoteConfig };
  // Worked out from the merged config, after the test's changes: a test switches a feature by way
  // of `remoteConfig`, as there is no property for the toggles themselves.
  const toggles = {
    ...getFeatureTogglesFromSpecs(config, {}),
    debug: { overrides: [], setOverride: vi.fn() },
  };
  const firestore = { ...initialConfiguration, resubscribeFirestoreConfig: vi.fn(), ...configuration };

  // Looked up by the component itself, so a key must be the same function that stands in
  // `stateHolders`. Each entry wraps what has been built so far. The account and the travel token
  // pass through their makers again here, and since given values win, a caller who hands over
  // complete ones keeps the same mocks from draw to draw.
  const told = new Map<ComponentType<PropsWithChildren>, (inner: ReactNode) => ReactElement>([
    [
      LocaleContextProvider,
      (inner) => (
        <LocaleContext value={{ language, region: 'NO', localeString: `${language}_NO` }}>
          {inner}
        </LocaleContext>
      ),
    ],
    [QueryCacheProvider, (inner) => <QueryClientProvider client={queryClient}>{inner}</QueryClientProvider>],
    [
      RemoteConfigContextProvider,
      (inner) => <RemoteConfigContext value={config}>{inner}</RemoteConfigContext>,
    ],
    [
      FeatureTogglesContextProvider,
      (inner) => <FeatureTogglesContext value={toggles}>{inner}</FeatureTogglesContext>,
    ],
    [AuthContextProvider, (inner) => <AuthContext value={createAccount(auth)}>{inner}</AuthContext>],
    [TimeContextProvider, (inner) => <TimeContext value={clock}>{inner}</TimeContext>],
    [
      AccessibilityContextProvider,
      (inner) => <AccessibilityContext value={{ isScreenReaderEnabled }}>{inner}</AccessibilityContext>,
    ],
    [
      FirestoreConfigurationContextProvider,
      (inner) => <FirestoreConfigurationContext value={firestore}>{inner}</FirestoreConfigurationContext>,
    ],
    [
      TicketingContextProvider,
      (inner) => <TicketingContext value={createTickets(tickets)}>{inner}</TicketingContext>,
    ],
    [
      MobileTokenContextProvider,
      (inner) => <MobileTokenContext value={createTravelToken(travelToken)}>{inner}</MobileTokenContext>,
    ],
  ]);
  // Goes from the last holder to the first, so that the first ends up outermost: [A, B, C] becomes
  // A around B around C around the children. The order matters, because a holder drawn for real
  // can read only the contexts outside it.
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      {stateHolders.reduceRight<ReactNode>(
        (inner, Holder) => told.get(Holder)?.(inner) ?? <Holder>{inner}</Holder>,
        children,
      )}
    </SafeAreaProvider>
  );
}

/**
 * A traveller without tickets, with nothing being loaded. The lists and the mock are new on each
 * call, so a test that wants to check `refetchFareContracts` after a second draw passes its own.
 */
const createTickets = (tickets: Partial<TicketingContextState>): TicketingContextState => ({
  fareContracts: [],
  sentFareContracts: [],
  ticketOrderIds: new Set(),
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
