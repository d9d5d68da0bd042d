/*
 * Holds the traveller's consent to beacons and runs the beacon library according to it. Consent
 * lives in three places: the storage for the next start, the state for rendering, and a ref for
 * steps that are still waiting. An effect starts the library once the feature is supported and
 * consent is given, and stops it when the support goes. The other operations first pass through
 * initialize, which shares one initialization among them, and then read the library's condition
 * back into beaconsInfo.
 */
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

export const BEACONS_CONSENTS = [KettleConsents.SURVEYS, KettleConsents.ANALYTICS];
/**
 * Stopping names all the modules, while starting names only those that the permissions allow.
 */
const KettleModulesForBeacons = [KettleModules.BLUETOOTH, KettleModules.LOCATION, KettleModules.ACTIVITY];
const CONSENT_KEY = '@ORV_beacons_consent_granted';

interface BeaconsInfo {
  isStarted: boolean;
  identifier: string;
  consents: KettleConsents[];
}

interface BeaconsContextState {
  /**
   * Undefined until the library has been read for the first time, which counts as not started.
   */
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
  // What counts at this moment, for steps that have waited since.
  const consent = useRef(false);
  const initialization = useRef<Promise<void>>(undefined);

  // The ref changes at once and the state with the next render, so the two must be set together.
  const holdConsent = (isGranted: boolean) => {
    consent.current = isGranted;
    setIsConsentGranted(isGranted);
  };
  // The consent counts before it is stored, so a failing write rejects but does not undo it for
  // this session.
  const recordConsent = async (isGranted: boolean) => {
    holdConsent(isGranted);
    await storage.set(CONSENT_KEY, String(isGranted));
  };

  /** Tells whether the library may be used. Without need it is left alone while nothing is allowed. */
  const initialize = async (isNeeded: boolean) => {
    const allowedModules = await allowedPermissionsForBeacons();
    if (isNeeded || allowedModules.length > 0) {
      // Callers that come at the same time wait for the same promise, so the library is
      // initialized once.
      initialization.current ??= KettleSDKExtension.initializeKettleSDK();
      try {
        await initialization.current;
      } catch (error) {
        // A failed promise must not be kept, or each later call would fail with it; now the next
        // call tries again.
        initialization.current = undefined;
        throw error;
      }
    }
    // This is also true when an earlier call initialized the library and nothing is allowed any
    // more.
    return initialization.current !== undefined;
  };

  const refresh = async () => setBeaconsInfo(await readBeaconsInfo());

  // With recordConsentFirst the consent stays recorded even if the permissions are then refused.
  // Without it, a refusal records nothing.
  const onboardForBeacons = async (recordConsentFirst: boolean) => {
    if (!isSupported) return false;
    if (recordConsentFirst) await recordConsent(true);
    const isPermitted = await (osName === 'android'
      ? requestAndroidBeaconPermissions(rationaleMessages)
      : BeaconsPermissions.request());
    if (isPermitted) {
      if (await initialize(false)) {
        await Kettle.grant(BEACONS_CONSENTS);
        await refresh();
      }
      // Recorded last here, because the change of consent sets off the effect that starts the
      // library, and by now the grants are in place.
      if (!recordConsentFirst) await recordConsent(true);
    }
    return isPermitted;
  };

  const revokeBeacons = async () => {
    if (!isSupported) return;
    // First, so that the withdrawal holds even when the library fails.
    await recordConsent(false);
    // The withdrawal must reach the library even when no permission is left, hence the need is
    // stated.
    await initialize(true);
    if (await Kettle.isStarted()) await Kettle.stop(KettleModulesForBeacons);
    await Kettle.revoke(BEACONS_CONSENTS);
    // The consent is already false here, so reading back that the library has stopped does not
    // make the effect start it again.
    await refresh();
  };

  const deleteCollectedData = async () => {
    if (!isSupported) return;
    await initialize(true);
    // Not awaited: the caller waits for the initialization only, and a failing deletion is
    // reported instead of thrown.
    Kettle.deleteCollectedData().catch(notifyBugsnag);
  };

  const getLink = async (readLink: () => Promise<string>) => {
    await initialize(true);
    return readLink();
  };

  const readConsent = useEffectEvent(async () => {
    const isGranted = parseBoolean(await storage.get(CONSENT_KEY));
    // The stored value can only turn the consent on. A missing or false one leaves alone what was
    // chosen since the start.
    if (isGranted && !consent.current) holdConsent(true);
  });
  useEffect(() => void readConsent(), []);

  const start = useEffectEvent(async () => {
    const allowedModules = await allowedPermissionsForBeacons();
    // Both checks are needed, since initialize also answers true after an earlier initialization
    // with nothing allowed now.
    if (allowedModules.length === 0 || !(await initialize(false))) return undefined;
    if ((await Kettle.getGrantedConsents()).length === 0) await Kettle.grant(BEACONS_CONSENTS);
    // The traveller may have withdrawn the consent meanwhile.
    if (!consent.current) return undefined;
    await Kettle.start(allowedModules);
    return readBeaconsInfo();
  });
  const isStarted = beaconsInfo?.isStarted ?? false;
  // A start that gives no info changes no state, so it is tried again only when one of the three
  // dependencies changes. When the support goes, the consent stays as it is, and the library
  // starts again once the support is back.
  useEffect(() => {
    if (isSupported && isConsentGranted && !isStarted) {
      start().then((info) => info && setBeaconsInfo(info), notifyBugsnag);
    }
    if (!isSupported && isStarted) {
      Kettle.stop(KettleModulesForBeacons).then(readBeaconsInfo).then(setBeaconsInfo, notifyBugsnag);
    }
  }, [isSupported, isConsentGranted, isStarted]);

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

/**
 * The values come from the library itself and not from what was last asked of it.
 */
const readBeaconsInfo = async (): Promise<BeaconsInfo> => ({
  isStarted: await Kettle.isStarted(),
  identifier: await Kettle.getIdentifier(),
  consents: await Kettle.getGrantedConsents(),
});

/** Without a holder above, nothing is learnt. */
export const useBeaconsContext = () => useContext(BeaconsContext);
