import { type PropsWithChildren, createContext, useContext, useEffect, useState } from 'react';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { type KeyValueStore, storage } from '@/core/storage/storage';
import {
  type ToggleOverrides,
  getDebugOverridesFromSpecs,
  getFeatureTogglesFromSpecs,
  getStoredOverrides,
  toStorageKey,
} from './featureToggles';
import type { FeatureToggleName } from './toggleSpecifications';

export type FeatureToggles = Record<FeatureToggleName, boolean> & {
  debug: {
    overrides: { name: FeatureToggleName; value: boolean | undefined }[];
    /** No value clears the override. */
    setOverride: (name: string, value: boolean | undefined) => void;
  };
};

export const FeatureTogglesContext = createContext<FeatureToggles | undefined>(undefined);

export function FeatureTogglesContextProvider({ children }: PropsWithChildren) {
  const toggles = useFeatureTogglesContextState(useRemoteConfigContext(), storage);
  return <FeatureTogglesContext value={toggles}>{children}</FeatureTogglesContext>;
}

export function useFeatureTogglesContextState(
  remoteConfig: Parameters<typeof getFeatureTogglesFromSpecs>[0],
  store: Pick<KeyValueStore, 'getMulti' | 'set'>,
): FeatureToggles {
  const [overrides, setOverrides] = useState<ToggleOverrides>({});

  useEffect(() => {
    void getStoredOverrides(store).then((stored) =>
      setOverrides((setMeanwhile) => ({ ...stored, ...setMeanwhile })),
    );
  }, [store]);

  return {
    ...getFeatureTogglesFromSpecs(remoteConfig, overrides),
    debug: {
      overrides: getDebugOverridesFromSpecs(overrides),
      setOverride: (name, value) => {
        const key = toStorageKey(name);
        void store.set(key, JSON.stringify(value ?? null));
        setOverrides((held) => ({ ...held, [key]: value }));
      },
    },
  };
}

export function useFeatureTogglesContext() {
  const toggles = useContext(FeatureTogglesContext);
  if (!toggles) throw new Error('useFeatureToggles must be used within a FeatureTogglesContextProvider');
  return toggles;
}
