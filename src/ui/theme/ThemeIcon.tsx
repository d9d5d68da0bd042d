/*
 * Draws an icon in a colour and size of the current theme, with an optional notification mark.
 * Hooks supply the theme and the font scale, getIconColor turns the colour choice into a plain
 * colour string, and the drawing is called as a function with the results.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import type { SvgProps } from '@/platform/svg';
import type { Drawing } from './icons/drawIcon';
import { type IconSize, type NotificationColors, NotificationIndicator } from './NotificationIndicator';
import { useThemeContext } from './ThemeContext';
import { type ColorChoice, type Theme, isStatusColor, isTextColor } from './themes';
import { useFontScale } from './useFontScale';

export type ThemeIconProps = Omit<SvgProps, 'color' | 'style'> & {
  svg: Drawing;
  color?: ColorChoice;
  size?: IconSize;
  /** In place of a named size. */
  customSize?: number;
  notification?: NotificationColors;
  allowFontScaling?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function ThemeIcon({
  svg,
  color = 'primary',
  size = 'normal',
  customSize,
  notification,
  allowFontScaling = true,
  style,
  ...drawingProps
}: ThemeIconProps) {
  const { theme } = useThemeContext();
  const fontScale = useFontScale();
  if (!svg) {
    notifyBugsnag('Undefined SVG provided to ThemeIcon');
    return null;
  }
  // A normal icon of 20 at a font scale of 1.5 becomes 30. A customSize of 0 is kept, as ??
  // replaces only null and undefined.
  const length = (customSize ?? theme.icon.size[size]) * (allowFontScaling ? fontScale : 1);
  return (
    <View style={style}>
      {svg({ fill: getIconColor(color, theme), height: length, width: length, ...drawingProps })}
      {notification ? <NotificationIndicator {...notification} iconSize={size} /> : null}
    </View>
  );
}

export function getIconColor(color: ColorChoice, theme: Theme) {
  // A choice that is an object stands for a surface, so the icon takes the colour of the text on
  // it.
  if (typeof color !== 'string') return color.foreground.primary;
  if (isStatusColor(color, theme)) return theme.color.status[color].primary.background;
  if (isTextColor(color, theme)) return theme.color.foreground.dynamic[color];
  // A string that is no theme name is taken as a colour itself.
  return color;
}
