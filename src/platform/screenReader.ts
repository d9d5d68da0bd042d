import { AccessibilityInfo, Platform, type View } from 'react-native';

/** Tells now and at each change whether a screen reader is on. Returns a function that stops it. */
export function followScreenReader(onChange: (isOn: boolean) => void) {
  let isFollowed = true;
  const tell = (isOn: boolean) => isFollowed && onChange(isOn);
  const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', tell);
  AccessibilityInfo.isScreenReaderEnabled().then(tell, () => undefined);
  return () => {
    isFollowed = false;
    subscription.remove();
  };
}

/** Reads a text aloud. `queue` lets what is being read end first (iOS; Android always does). */
export function announce(text: string, { queue = false } = {}) {
  if (Platform.OS === 'ios') AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue });
  else AccessibilityInfo.announceForAccessibility(text);
}

/** Whether the traveller is on something in the same screen already, which only a browser knows. */
export const isFocusInScreenOf = (_element: View | null) => false;

/** Moves the screen reader to an element. */
export function focusElement(element: View | null) {
  if (element) AccessibilityInfo.sendAccessibilityEvent(element as never, 'focus');
}
