import { type PropsWithChildren, createContext, useContext, useEffect, useState } from 'react';
import { useColorScheme } from 'react-native';
import * as storedPreferences from './storedPreferences';
import type { UserPreferences } from './UserPreferences';

export type { UserPreferences } from './UserPreferences';

export type PreferencesContextState = {
  /** `colorScheme` is the phone's own while none is chosen. */
  preferences: UserPreferences;
  /** A field given without a value takes its default again. */
  setPreference: (change: Partial<UserPreferences>) => Promise<void>;
  resetPreference: (field: keyof UserPreferences) => Promise<void>;
};

export const PreferencesContext = createContext<PreferencesContextState | undefined>(undefined);

export function PreferencesContextProvider({ children }: PropsWithChildren) {
  const [preferences, setPreferences] = useState<UserPreferences>({});
  const phoneColorScheme = useColorScheme();

  useEffect(() => {
    void storedPreferences.getPreferences().then(setPreferences);
  }, []);

  const setPreference = async (change: Partial<UserPreferences>) => {
    const stored = await storedPreferences.setPreference(change);
    setPreferences((held) => stored ?? storedPreferences.mergePreferences(held, change));
  };

  const state: PreferencesContextState = {
    preferences: {
      ...preferences,
      colorScheme: preferences.colorScheme ?? (phoneColorScheme === 'dark' ? 'dark' : 'light'),
    },
    setPreference,
    resetPreference: (field) => setPreference({ [field]: undefined }),
  };
  return <PreferencesContext value={state}>{children}</PreferencesContext>;
}

export function usePreferencesContext() {
  const state = useContext(PreferencesContext);
  if (!state) throw new Error('usePreferences must be used within a PreferencesContextProvider');
  return state;
}
