/*
 * Decides whether the app is drawn light or dark and shares that choice, with the setters that
 * change it, through a React context. Stored preferences and the phone's reported scheme go
 * through chooseThemeName for the app's own drawing and, on a phone, through
 * chooseNativeAppearance for the native views. A setter only hands a preference to setPreference;
 * the new look follows when the provider renders again with it.
 */
import { type PropsWithChildren, createContext, useContext, useEffect } from 'react';
import { useColorScheme } from 'react-native';
import { usePreferencesContext } from '@/core/preferences/PreferencesContext';
import { isBrowser } from '@/platform/isBrowser';
import * as RCTChangeNative from '../../../modules/appearance';
import { chooseNativeAppearance, chooseThemeName } from './chooseTheme';
import { type Theme, type ThemeName, themes } from './themes';

export interface ThemeContextState {
  theme: Theme;
  themeName: ThemeName;
  /**
   * Can differ from themeName: with light stored but not in force, a dark phone gives themeName
   * 'dark'.
   */
  storedColorScheme: ThemeName;
  /** The traveller's own choice goes before the phone's. */
  overrideSystemAppearance: boolean;
  useAndroidSystemFont: boolean;
  updateThemePreference: (colorScheme: ThemeName) => void;
  overrideOSThemePreference: (isOn: boolean) => void;
  updateAndroidFontOverride: (isOn: boolean) => void;
}

/**
 * Without a provider above, the theme is light and the setters do nothing.
 */
export const ThemeContext = createContext<ThemeContextState>({
  theme: themes.light,
  themeName: 'light',
  storedColorScheme: 'light',
  overrideSystemAppearance: false,
  useAndroidSystemFont: false,
  updateThemePreference: () => {},
  overrideOSThemePreference: () => {},
  updateAndroidFontOverride: () => {},
});

export const useThemeContext = () => useContext(ThemeContext);

export function ThemeContextProvider({ children }: PropsWithChildren) {
  const { preferences, setPreference } = usePreferencesContext();
  const phoneScheme = usePhoneScheme();
  const themeName = chooseThemeName(preferences, phoneScheme);

  // A phone reports the look that it was given as its own. A browser doesn't: it is told of each.
  const nativeAppearance = isBrowser ? themeName : chooseNativeAppearance(preferences, phoneScheme);
  // With light stored and in force on a dark phone, 'light' is sent; the phone then reports light,
  // the value becomes undefined and no further call follows. A null does get through, as it hands
  // the look back to the phone.
  useEffect(() => {
    if (nativeAppearance !== undefined) RCTChangeNative.changeAppearance(nativeAppearance);
  }, [nativeAppearance, phoneScheme]);

  const state: ThemeContextState = {
    theme: themes[themeName],
    themeName,
    storedColorScheme: preferences.colorScheme ?? 'light',
    overrideSystemAppearance: !!preferences.overrideSystemAppearance,
    useAndroidSystemFont: !!preferences.useAndroidSystemFont,
    updateThemePreference: (colorScheme) => setPreference({ colorScheme }),
    overrideOSThemePreference: (overrideSystemAppearance) => setPreference({ overrideSystemAppearance }),
    updateAndroidFontOverride: (useAndroidSystemFont) => setPreference({ useAndroidSystemFont }),
  };
  return <ThemeContext value={state}>{children}</ThemeContext>;
}

function usePhoneScheme(): ThemeName | undefined {
  const scheme = useColorScheme();
  return scheme === 'light' || scheme === 'dark' ? scheme : undefined;
}
