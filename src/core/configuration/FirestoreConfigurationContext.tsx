import { type PropsWithChildren, createContext, useContext, useEffect, useState } from 'react';
import { logToBugsnag } from '@/core/error-reporting/errorReporting';
import type { PaymentType } from '@/core/payment/PaymentType';
import { useResubscribeToggle } from '@/core/utils/useResubscribeToggle';
import { followDocuments } from '@/platform/firebase/documents';
import { defaultStopSignalButtonConfig, defaultVatPercent } from './defaults';
import { readSnapshot } from './snapshotReaders';
import type {
  AppTexts,
  BonusProduct,
  BonusTexts,
  CityZone,
  ConfigurableLinks,
  FareProductGroup,
  FareProductTypeConfig,
  HarborConnectionOverride,
  MobilityOperator,
  NotificationConfig,
  OperatorBenefitId,
  PreassignedFareProduct,
  ScooterConsentLine,
  ScooterFaq,
  StopSignalButtonConfig,
  TariffZone,
  TransportSubmodeType,
  TravelSearchFilters,
  UserProfile,
} from './types';

/** "success" once any configuration has arrived. */
export type FirestoreConfigStatus = 'loading' | 'success';

export interface Configuration {
  preassignedFareProducts: PreassignedFareProduct[];
  fareProductGroups: FareProductGroup[];
  tariffZones: TariffZone[];
  cityZones: CityZone[];
  userProfiles: UserProfile[];
  modesWeSellTicketsFor: TransportSubmodeType[];
  paymentTypes: PaymentType[];
  vatPercent: number;
  contactPhoneNumber?: string;
  fareProductTypeConfigs: FareProductTypeConfig[];
  travelSearchFilters?: TravelSearchFilters;
  appTexts?: AppTexts;
  configurableLinks?: ConfigurableLinks;
  mobilityOperators: MobilityOperator[];
  scooterFaqs: ScooterFaq[];
  scooterConsentLines: ScooterConsentLine[];
  bonusProducts: BonusProduct[];
  bonusTexts?: BonusTexts;
  benefitIdsRequiringValueCode: OperatorBenefitId[];
  harborConnectionOverrides: HarborConnectionOverride[];
  notificationConfig?: NotificationConfig;
  stopSignalButtonConfig: StopSignalButtonConfig;
  firestoreConfigStatus: FirestoreConfigStatus;
}

export interface FirestoreConfigurationContextState extends Configuration {
  /** Starts anew, for when nothing arrives. */
  resubscribeFirestoreConfig: () => void;
}

export const initialConfiguration: Configuration = {
  preassignedFareProducts: [],
  fareProductGroups: [],
  tariffZones: [],
  cityZones: [],
  userProfiles: [],
  modesWeSellTicketsFor: [],
  paymentTypes: [],
  vatPercent: defaultVatPercent,
  fareProductTypeConfigs: [],
  mobilityOperators: [],
  scooterFaqs: [],
  scooterConsentLines: [],
  bonusProducts: [],
  benefitIdsRequiringValueCode: [],
  harborConnectionOverrides: [],
  stopSignalButtonConfig: defaultStopSignalButtonConfig,
  firestoreConfigStatus: 'loading',
};

export const FirestoreConfigurationContext = createContext<FirestoreConfigurationContextState | undefined>(
  undefined,
);

/** Holds what the operator publishes about its tickets, zones, links and partners, always up to date. */
export function FirestoreConfigurationContextProvider({ children }: PropsWithChildren) {
  const [configuration, setConfiguration] = useState(initialConfiguration);
  const { resubscribeToggle, resubscribe } = useResubscribeToggle();

  useEffect(() => {
    const unfollow = followDocuments('configuration', {
      onChange: ({ documents }) => {
        const changes = readSnapshot(documents);
        setConfiguration((held) => ({ ...held, ...changes }));
      },
      onError: (error) =>
        logToBugsnag('Firebase Error when fetching Configuration from Firestore', { error }),
    });

    return () => {
      setConfiguration(initialConfiguration);
      unfollow();
    };
  }, [resubscribeToggle]);

  return (
    <FirestoreConfigurationContext value={{ ...configuration, resubscribeFirestoreConfig: resubscribe }}>
      {children}
    </FirestoreConfigurationContext>
  );
}

export function useFirestoreConfigurationContext() {
  const state = useContext(FirestoreConfigurationContext);
  if (!state) {
    throw new Error('useConfigurationContext must be used within an useConfigurationContextProvider');
  }
  return state;
}
