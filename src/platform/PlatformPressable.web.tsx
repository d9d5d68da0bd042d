import type { KeyboardEvent } from 'react';
import { type Insets, Pressable, StyleSheet, View } from 'react-native';
import { accessibilityProps } from './accessibilityProps';
import type { PlatformPressableProps } from './PlatformPressable';

/** Keys that press a real link or checkbox, but not what only has the role of one. */
const PRESS_KEYS: Record<string, string> = {
  link: 'Enter',
  checkbox: ' ',
  radio: ' ',
  switch: ' ',
  tab: ' ',
};

/** Adds what the phone does by itself: a wider touch area, all keys, and a description for the screen reader. */
export function PlatformPressable({
  hitSlop,
  accessibilityHint: hint,
  accessibilityState: state,
  accessibilityValue: value,
  style,
  children,
  ...props
}: PlatformPressableProps) {
  const { accessibilityRole: role = undefined } = props;
  const description = Object.entries(accessibilityProps({ role, hint, state: state ?? {}, value }));
  const pressWithKey = (event: KeyboardEvent) => {
    if (!role || event.key !== PRESS_KEYS[role] || event.target !== event.currentTarget) return;
    event.preventDefault();
    if (!props.disabled) props.onPress?.(event as never);
  };
  return (
    <Pressable
      {...props}
      {...Object.fromEntries(description.filter(([, text]) => text !== undefined))}
      {...{ onKeyDown: pressWithKey }}
      style={({ pressed }) => [styles.resting, style, pressed && styles.pressed]}
    >
      {hitSlop ? <View style={[{ position: 'absolute' }, toOffsets(hitSlop)]} /> : null}
      {children}
    </Pressable>
  );
}

function toOffsets(hitSlop: number | Insets) {
  const { top, bottom, left, right } =
    typeof hitSlop === 'number' ? { top: hitSlop, bottom: hitSlop, left: hitSlop, right: hitSlop } : hitSlop;
  return { top: -(top ?? 0), bottom: -(bottom ?? 0), left: -(left ?? 0), right: -(right ?? 0) };
}

const styles = StyleSheet.create({
  resting: { transitionProperty: 'opacity', transitionDuration: '250ms' } as object,
  pressed: { opacity: 0.5, transitionDuration: '0s' } as object,
});
