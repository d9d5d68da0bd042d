import type { RemoteConfig } from '@/core/remote-config/remoteConfig';
import type { KeyValueStore } from '@/core/storage/storage';
import { parseBoolean } from './parseBoolean';
import { type FeatureToggleName, toggleSpecifications } from './toggleSpecifications';

/** What a developer has set on this phone, by storage key. */
export type ToggleOverrides = Record<string, boolean | undefined>;

export const toStorageKey = (name: string) => `@ORV_${name}`;

export async function getStoredOverrides(store: Pick<KeyValueStore, 'getMulti'>): Promise<ToggleOverrides> {
  const entries = await store.getMulti(toggleSpecifications.map(({ name }) => toStorageKey(name)));
  return Object.fromEntries((entries ?? []).map(([key, text]) => [key, parseBoolean(text)]));
}

/** An override wins over remote config, also one that turns a toggle off. */
export const getFeatureTogglesFromSpecs = (
  remoteConfig: Pick<RemoteConfig, (typeof toggleSpecifications)[number]['remoteConfigKey']>,
  overrides: ToggleOverrides,
) =>
  Object.fromEntries(
    toggleSpecifications.map(({ name, remoteConfigKey }) => [
      name,
      overrides[toStorageKey(name)] ?? remoteConfig[remoteConfigKey],
    ]),
  ) as Record<FeatureToggleName, boolean>;

export const getDebugOverridesFromSpecs = (overrides: ToggleOverrides) =>
  toggleSpecifications.map(({ name }) => ({ name, value: overrides[toStorageKey(name)] }));
