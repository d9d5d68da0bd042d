import type { ComponentProps, ReactNode } from 'react';
import type { Pressable, StyleProp, ViewStyle } from 'react-native';
import { PlatformPressable } from '@/platform/PlatformPressable';

export type PressableOpacityProps = Omit<ComponentProps<typeof Pressable>, 'style' | 'children'> & {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Dims while it is pressed. */
export function PressableOpacity({ style, ...props }: PressableOpacityProps) {
  return <PlatformPressable {...props} style={({ pressed }) => [style, pressed && { opacity: 0.5 }]} />;
}
