import type { ViewProps } from 'react-native';

interface AdjustableDescription {
  label: string;
  value: { text: string; now: number };
  /** Goes to the next value, or to the previous one. */
  onStep: (step: 1 | -1) => void;
}

/** Makes a control with many values one element, which the screen reader or the keyboard turns up and down. */
export const adjustableProps = ({ label, value, onStep }: AdjustableDescription): ViewProps => ({
  accessible: true,
  accessibilityRole: 'adjustable',
  accessibilityLabel: label,
  accessibilityValue: { text: value.text },
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
});
