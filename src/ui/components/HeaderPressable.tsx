import type { Ref } from 'react';
import { type GestureResponderEvent, StyleSheet, type View } from 'react-native';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { PressableOpacity, type PressableOpacityProps } from './PressableOpacity';

export type HeaderButtonType =
  | 'back'
  | 'cancel'
  | 'skip'
  | 'close'
  | 'status-disruption'
  | 'chat'
  | 'info'
  | 'custom';

type HeaderPressableProps = Omit<PressableOpacityProps, 'onPress' | 'ref'> & {
  type: HeaderButtonType;
  onPress?: (press: GestureResponderEvent) => void;
  /** Presses are counted under this category. */
  analyticsEventContext?: string;
  focusRef?: Ref<View>;
};

/** What all buttons of a screen header have in common. */
export function HeaderPressable({
  type,
  onPress,
  analyticsEventContext,
  focusRef,
  style,
  ...props
}: HeaderPressableProps) {
  const analytics = useAnalyticsContext();
  const countPress = (press: GestureResponderEvent) => {
    if (analyticsEventContext) {
      analytics.logEvent(analyticsEventContext, `Header button of type ${type} clicked`);
    }
    onPress?.(press);
  };
  return (
    <PressableOpacity
      accessibilityRole="button"
      {...props}
      onPress={countPress}
      ref={focusRef}
      style={[styles.touchArea, style]}
    />
  );
}

const styles = StyleSheet.create({
  /** Reaches beyond the text without taking room from the title. */
  touchArea: {
    margin: -12,
    padding: 12,
    // The browser's focus frame would be outside of the window.
    outlineOffset: -6,
  },
});
