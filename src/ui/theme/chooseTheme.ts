import type { ThemeName } from './themes';

interface AppearancePreferences {
  colorScheme?: ThemeName;
  overrideSystemAppearance?: boolean;
}

export function chooseThemeName(
  { colorScheme, overrideSystemAppearance }: AppearancePreferences,
  phoneScheme: ThemeName | undefined,
): ThemeName {
  return (overrideSystemAppearance ? colorScheme : phoneScheme) ?? 'light';
}

/** What to ask of the phone for its own views: a fixed look, its own choice (null), or nothing new. */
export function chooseNativeAppearance(
  { colorScheme, overrideSystemAppearance }: AppearancePreferences,
  phoneScheme: ThemeName | undefined,
): ThemeName | null | undefined {
  if (!overrideSystemAppearance) return null;
  return colorScheme === phoneScheme ? undefined : colorScheme;
}
