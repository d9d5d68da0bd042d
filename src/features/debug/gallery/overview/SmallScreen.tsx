/*
 * Gives its children a bordered box of a set height, so that something made to fill a screen can
 * stand among other samples.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { StyleSheet } from '@/ui/theme';

/** A frame for components that fill a screen. */
export function SmallScreen({ height = 480, children }: PropsWithChildren<{ height?: number }>) {
  const styles = useStyles();
  // `height` comes after the frame style. Content that is taller is cut off by `overflow:
  // 'hidden'`.
  return <View style={[styles.frame, { height }]}>{children}</View>;
}

const useStyles = StyleSheet.createThemeHook(({ color, border }) => ({
  frame: {
    overflow: 'hidden',
    borderRadius: border.radius.regular,
    borderWidth: border.width.slim,
    borderColor: color.background.neutral[3].background,
    backgroundColor: color.background.neutral[1].background,
  },
}));
