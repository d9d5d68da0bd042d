import {
  type PropsWithChildren,
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { parseBoolean } from '@/core/feature-toggles/parseBoolean';
import { storage } from '@/core/storage/storage';
import {
  BeaconsPermissions,
  Kettle,
  KettleConsents,
  KettleModules,
  KettleSDKExtension,
} from '@/platform/beacons';
import { osName } from '@/platform/deviceInfo';
import { allowedPermissionsForBeacons, requestAndroidBeaconPermissions } from './permissions';
import { useBeaconsMessages } from './useBeaconsMessages';

const BEACONS_CONSENTS = [KettleConsents.SURVEYS, KettleConsents.ANALYTICS];
const KettleModulesForBeacons = [KettleModules.BLUETOOTH, KettleModules.LOCATION, KettleModules.ACTIVITY];
const CONSENT_KEY = '@ORV_beacons_consent_granted';
/** "true" until the library, too, knows of a withdrawal. */
const OPEN_WITHDRAWAL_KEY = '@ORV_beacons_withdrawal_open';

interface BeaconsInfo {
  isStarted: boolean;
  identifier: string;
  consents: KettleConsents[];
}

interface BeaconsContextState {
  beaconsInfo?: BeaconsInfo;
  isConsentGranted: boolean;
  isBeaconsSupported: boolean;
  /** Asks for the permissions; tells whether they were granted. */
  onboardForBeacons: (recordConsentFirst: boolean) => Promise<boolean>;
  revokeBeacons: () => Promise<void>;
  deleteCollectedData: () => Promise<void>;
  getPrivacyDashboardUrl: () => Promise<string>;
  getPrivacyTermsUrl: () => Promise<string>;
}

export const BeaconsContext = createContext<BeaconsContextState>({
  isConsentGranted: false,
  isBeaconsSupported: false,
  onboardForBeacons: async () => false,
  revokeBeacons: async () => undefined,
  deleteCollectedData: async () => undefined,
  getPrivacyDashboardUrl: async () => '',
  getPrivacyTermsUrl: async () => '',
});

/** What the operator may learn from the traveller's habits, with their consent and not a moment longer. */
export function BeaconsContextProvider({ children }: PropsWithChildren) {
  const { isBeaconsEnabled: isSupported } = useFeatureTogglesContext();
  const { rationaleMessages } = useBeaconsMessages();
  const [beaconsInfo, setBeaconsInfo] = useState<BeaconsInfo>();
  const [isConsentGranted, setIsConsentGranted] = useState(false);
  // What counts at this moment, for steps that have waited since. Without a value until it has been read.
  const consent = useRef<boolean>(undefined);
  const initialization = useRef<Promise<void>>(undefined);
  const requestedModules = useRef<string>(undefined);

  const holdConsent = (isGranted: boolean) => {
    consent.current = isGranted;
    setIsConsentGranted(isGranted);
  };
  const recordConsent = async (isGranted: boolean) => {
    holdConsent(isGranted);
    // In this order a withdrawal holds from the first of the two on, should the app be closed in between.
    await storage.set(OPEN_WITHDRAWAL_KEY, String(!isGranted));
    await storage.set(CONSENT_KEY, String(isGranted));
  };

  /** Comes before anything else that the library does. One that failed is tried again. */
  const initialize = () => {
    if (initialization.current) return initialization.current;
    const attempt = KettleSDKExtension.initializeKettleSDK().catch((error) => {
      initialization.current = undefined;
      throw error;
    });
    initialization.current = attempt;
    return attempt;
  };

  const refresh = async () => setBeaconsInfo(await readBeaconsInfo());

  const onboardForBeacons = async (recordConsentFirst: boolean) => {
    if (!isSupported) return false;
    if (recordConsentFirst) await recordConsent(true);
    const isPermitted = await (osName === 'android'
      ? requestAndroidBeaconPermissions(rationaleMessages)
      : BeaconsPermissions.request());
    if (isPermitted) {
      if ((await allowedPermissionsForBeacons()).length > 0) {
        await initialize();
        const isWithdrawn = recordConsentFirst && !consent.current;
        if (!isWithdrawn) await Kettle.grant(BEACONS_CONSENTS);
        await refresh();
      }
      if (!recordConsentFirst) await recordConsent(true);
    }
    return isPermitted;
  };

  const revokeBeacons = async () => {
    if (!isSupported) return;
    // First, so that the withdrawal holds even when the library fails.
    await recordConsent(false);
    await finishWithdrawal();
  };

  const finishWithdrawal = async () => {
    await initialize();
    const isStarted = await Kettle.isStarted();
    // The traveller may have agreed again meanwhile.
    if (consent.current) return;
    await Promise.all([isStarted && Kettle.stop(KettleModulesForBeacons), Kettle.revoke(BEACONS_CONSENTS)]);
    await storage.set(OPEN_WITHDRAWAL_KEY, 'false');
    await refresh();
  };

  const deleteCollectedData = async () => {
    if (!isSupported) return;
    await initialize();
    Kettle.deleteCollectedData().catch(notifyBugsnag);
  };

  const getLink = async (readLink: () => Promise<string>) => {
    await initialize();
    return readLink();
  };

  const readConsent = useEffectEvent(async () => {
    const isWithdrawn = (await storage.get(OPEN_WITHDRAWAL_KEY)) === 'true';
    const isGranted = parseBoolean(await storage.get(CONSENT_KEY)) ?? false;
    if (consent.current === undefined) holdConsent(isGranted && !isWithdrawn);
  });
  useEffect(() => void readConsent(), []);

  const finishOpenWithdrawal = useEffectEvent(async () => {
    if ((await storage.get(OPEN_WITHDRAWAL_KEY)) === 'true') await finishWithdrawal();
  });
  useEffect(() => {
    if (isSupported) finishOpenWithdrawal().catch(notifyBugsnag);
  }, [isSupported]);

  const start = useEffectEvent(async () => {
    const allowedModules = await allowedPermissionsForBeacons();
    if (allowedModules.length === 0) return;
    await initialize();
    const consents = await Kettle.getGrantedConsents();
    // Meanwhile the consent may have been withdrawn. And whoever doesn't start when asked is not asked again.
    if (!consent.current || requestedModules.current === allowedModules.join()) return;
    requestedModules.current = allowedModules.join();
    await Promise.all([
      consents.length === 0 && Kettle.grant(BEACONS_CONSENTS),
      Kettle.start(allowedModules),
    ]);
    await refresh();
  });
  const isWanted = isSupported && isConsentGranted;
  useEffect(() => {
    if (!isWanted) requestedModules.current = undefined;
    else if (!beaconsInfo?.isStarted) start().catch(notifyBugsnag);
  }, [isWanted, beaconsInfo]);

  const isUnsupportedButStarted = !isSupported && !!beaconsInfo?.isStarted;
  useEffect(() => {
    if (!isUnsupportedButStarted) return;
    Kettle.stop(KettleModulesForBeacons).then(readBeaconsInfo).then(setBeaconsInfo, notifyBugsnag);
  }, [isUnsupportedButStarted]);

  return (
    <BeaconsContext
      value={{
        beaconsInfo,
        isConsentGranted,
        isBeaconsSupported: isSupported,
        onboardForBeacons,
        revokeBeacons,
        deleteCollectedData,
        getPrivacyDashboardUrl: () => getLink(Kettle.getPrivacyDashboardUrl),
        getPrivacyTermsUrl: () => getLink(Kettle.getPrivacyTermsUrl),
      }}
    >
      {children}
    </BeaconsContext>
  );
}

const readBeaconsInfo = async (): Promise<BeaconsInfo> => ({
  isStarted: await Kettle.isStarted(),
  identifier: await Kettle.getIdentifier(),
  consents: await Kettle.getGrantedConsents(),
});

/** Without a holder above, nothing is learnt. */
export const useBeaconsContext = () => useContext(BeaconsContext);
