import { keepTrying } from '../keepTrying';

type ConfigValue = string | number | boolean;

/** A value as the operator has set it, else as the app has it built in. */
export interface RemoteValue {
  asBoolean(): boolean;
  asNumber(): number;
  asString(): string;
}

async function load() {
  const sdk = await keepTrying(() => import('./sdk'));
  return { sdk, config: sdk.getRemoteConfig() };
}

/** How old fetched values may grow, in milliseconds, before a fetch asks the server again. */
export async function setMinimumFetchInterval(minimumFetchIntervalMillis: number) {
  const { config } = await load();
  // The phone's SDK takes no notice of a change to one field.
  config.settings = { ...config.settings, minimumFetchIntervalMillis };
}

export async function getMinimumFetchInterval() {
  const { config } = await load();
  return config.settings.minimumFetchIntervalMillis;
}

export async function setDefaults(defaults: Record<string, ConfigValue>) {
  const { config } = await load();
  config.defaultConfig = defaults;
}

export async function fetchAndActivate() {
  const { sdk, config } = await load();
  await sdk.fetchAndActivate(config);
}

/** Whether the phone holds any values of the operator's, if only from an earlier run. */
export async function hasFetchedValues() {
  const { sdk, config } = await load();
  await sdk.ensureInitialized(config);
  return config.fetchTimeMillis > 0;
}

/** By key: what was fetched last, and the defaults for the rest. */
export async function getAllValues(): Promise<Record<string, RemoteValue>> {
  const { sdk, config } = await load();
  return sdk.getAll(config);
}
