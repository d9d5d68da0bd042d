import { View } from 'react-native';
import { StyleSheet } from './StyleSheet';
import type { ContrastColor, Theme } from './themes';
import { useFontScale } from './useFontScale';

export type IconSize = keyof Theme['icon']['size'];

export interface NotificationColors {
  color: ContrastColor;
  /** The surface behind the icon: with it the dot has a border. */
  backgroundColor?: ContrastColor;
}

const DIAMETERS: Record<IconSize, { plain: number; bordered: number }> = {
  xSmall: { plain: 5, bordered: 6 },
  small: { plain: 7, bordered: 8 },
  normal: { plain: 9, bordered: 11 },
  large: { plain: 11, bordered: 13 },
};

/** The dot at an icon's corner that tells of something new. */
export function NotificationIndicator({
  color,
  backgroundColor,
  iconSize,
}: NotificationColors & { iconSize: IconSize }) {
  const styles = useStyles();
  const fontScale = useFontScale();
  const { plain, bordered } = DIAMETERS[iconSize];
  const diameter = (backgroundColor ? bordered : plain) * fontScale;
  return (
    <View
      style={[
        styles.dot,
        { width: diameter, height: diameter, backgroundColor: color.background },
        backgroundColor && {
          borderColor: backgroundColor.background,
          borderWidth: (iconSize === 'xSmall' ? 1 : 2) * fontScale,
        },
      ]}
    />
  );
}

const useStyles = StyleSheet.createThemeHook(({ border }) => ({
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1,
    overflow: 'hidden',
    borderRadius: border.radius.large,
  },
}));
