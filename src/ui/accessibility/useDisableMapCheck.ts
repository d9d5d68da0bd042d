import { Platform } from 'react-native';
import { useAccessibilityContext } from './AccessibilityContext';

/** On iOS a map holds the screen reader fast: screens leave out the ways to it. */
export function useDisableMapCheck() {
  const { isScreenReaderEnabled } = useAccessibilityContext();
  return Platform.OS === 'ios' && isScreenReaderEnabled;
}
