import { type ImageStyle, StyleSheet as Native, type TextStyle, type ViewStyle } from 'react-native';
import { useThemeContext } from './ThemeContext';
import type { Theme, ThemeName } from './themes';

type NamedStyles = Record<string, ViewStyle | TextStyle | ImageStyle>;
type ThemedStyles<Styles> = (theme: Theme, themeName: ThemeName) => Styles;

export const StyleSheet = {
  ...Native,

  /** Registered styles for a theme that the caller hands in. */
  createTheme:
    <Styles extends NamedStyles>(createStyles: ThemedStyles<Styles>): ThemedStyles<Styles> =>
    (theme, themeName) =>
      Native.create(createStyles(theme, themeName)),

  /** Makes a hook that gives the styles for the current theme. They are made only once for each theme. */
  createThemeHook<Styles extends NamedStyles>(createStyles: ThemedStyles<Styles>) {
    const made = new Map<Theme, Styles>();
    return () => {
      const { theme, themeName } = useThemeContext();
      const known = made.get(theme);
      if (known) return known;
      const styles = Native.create(createStyles(theme, themeName));
      made.set(theme, styles);
      return styles;
    };
  },
};

/** Themed styles for the current theme. Plain styles come back as they are. */
export function useStyle<Styles extends object>(styles: Styles | ThemedStyles<Styles>): Styles {
  const { theme, themeName } = useThemeContext();
  return typeof styles === 'function' ? styles(theme, themeName) : styles;
}
