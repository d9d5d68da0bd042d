import { keyValueStore } from './keyValueStore';
import { randomUuid } from './randomUuid';

/** What the traveller may agree to. */
export enum KettleConsents {
  SURVEYS = 'surveys',
  ANALYTICS = 'analytics',
}

/** The senses of the phone that may be used. */
export enum KettleModules {
  BLUETOOTH = 'bluetooth',
  LOCATION = 'location',
  ACTIVITY = 'activity',
}

interface Installation {
  identifier: string;
  consents: KettleConsents[];
  modules: KettleModules[];
}

const STORE_KEY = '@ORV_beacons_installation';

let installation: Installation = { identifier: '', consents: [], modules: [] };

function change(changed: Partial<Installation>) {
  installation = { ...installation, ...changed };
  return keyValueStore.setItem(STORE_KEY, JSON.stringify(installation));
}

/** Comes before every other call. */
export const KettleSDKExtension = {
  async initializeKettleSDK() {
    const stored = await keyValueStore.getItem(STORE_KEY);
    if (stored) installation = JSON.parse(stored);
    else await change({ identifier: randomUuid() });
  },
};

/** The maker's library can't be had: this one remembers what the traveller allows, and collects nothing. */
export const Kettle = {
  isStarted: async () => installation.modules.length > 0,
  getIdentifier: async () => installation.identifier,
  getGrantedConsents: async () => installation.consents,
  grant: (consents: KettleConsents[]) =>
    change({ consents: [...new Set([...installation.consents, ...consents])] }),
  revoke: (consents: KettleConsents[]) =>
    change({ consents: installation.consents.filter((consent) => !consents.includes(consent)) }),
  start: (modules: KettleModules[]) =>
    change({ modules: [...new Set([...installation.modules, ...modules])] }),
  stop: (modules: KettleModules[]) =>
    change({ modules: installation.modules.filter((module) => !modules.includes(module)) }),
  getPrivacyDashboardUrl: async () => '',
  getPrivacyTermsUrl: async () => '',
  deleteCollectedData: async () => undefined,
};

/** iOS asks for all of the permissions at once. */
export const BeaconsPermissions = {
  /** There is nothing to use them for yet, so nobody is asked. */
  request: async () => false,
};
