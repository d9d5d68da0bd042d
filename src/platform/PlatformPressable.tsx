import type { ComponentProps } from 'react';
import { type Pressable, TouchableOpacity } from 'react-native';

type TouchableProps = ComponentProps<typeof TouchableOpacity>;

export type PlatformPressableProps = Omit<ComponentProps<typeof Pressable>, keyof TouchableProps> &
  TouchableProps;

/** Dims while it is pressed, and brightens softly. */
export const PlatformPressable = (props: PlatformPressableProps) => (
  <TouchableOpacity activeOpacity={0.5} {...props} />
);
