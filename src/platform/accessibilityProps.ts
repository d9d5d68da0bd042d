import {
  type AccessibilityProps,
  type AccessibilityRole,
  type AccessibilityState,
  type AccessibilityValue,
  Platform,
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
  /** What a double tap does, where no press of the element itself does it. */
  onActivate?: () => void;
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
  onActivate,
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
  ...(onActivate && getActivation(onActivate)),
});

/** iOS would offer an action of this name in its menu, and ignore the double tap. */
const getActivation = (onActivate: () => void): AccessibilityProps =>
  Platform.OS === 'ios'
    ? { onAccessibilityTap: onActivate }
    : { accessibilityActions: [{ name: 'activate' }], onAccessibilityAction: onActivate };
