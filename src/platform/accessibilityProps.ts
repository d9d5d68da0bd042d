import type {
  AccessibilityActionEvent,
  AccessibilityActionInfo,
  AccessibilityProps,
  AccessibilityRole,
  AccessibilityState,
  AccessibilityValue,
} from 'react-native';

export interface AccessibilityDescription {
  role?: AccessibilityRole;
  label?: string;
  /** What happens when the element is activated. */
  hint?: string;
  state?: AccessibilityState;
  value?: AccessibilityValue;
  /** The element and all in it count as one. */
  isGrouped?: boolean;
  /** Hides the element, and all in it, from the screen reader. */
  isHidden?: boolean;
  /** Changes of the element's text are read aloud. */
  live?: 'polite' | 'assertive';
  actions?: AccessibilityActionInfo[];
  onAction?: (event: AccessibilityActionEvent) => void;
}

/** What an element tells the screen reader, on the phone and in the browser alike. */
export const accessibilityProps = ({
  role,
  label,
  hint,
  state,
  value,
  isGrouped,
  isHidden,
  live,
  actions,
  onAction,
}: AccessibilityDescription): AccessibilityProps => ({
  accessible: isGrouped,
  accessibilityRole: role,
  accessibilityLabel: label,
  accessibilityHint: hint,
  accessibilityState: state,
  accessibilityValue: value,
  accessibilityElementsHidden: isHidden,
  importantForAccessibility: isHidden ? 'no-hide-descendants' : undefined,
  accessibilityLiveRegion: live,
  accessibilityActions: actions,
  onAccessibilityAction: onAction,
});
