import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';
import { PressableOpacity, type PressableOpacityProps } from './PressableOpacity';

type PressableOpacityOrViewProps = Omit<PressableOpacityProps, 'onPress' | 'ref'> & {
  onClick?: () => void;
  focusRef?: Ref<View>;
};

/** Can be pressed only when there is something to press. */
export function PressableOpacityOrView({ onClick, focusRef, testID, ...props }: PressableOpacityOrViewProps) {
  const shared = { ...props, ref: focusRef, testID: testID || 'messageBox' };
  return onClick ? (
    <PressableOpacity {...shared} onPress={() => onClick()} />
  ) : (
    <View {...(shared as ViewProps)} />
  );
}
