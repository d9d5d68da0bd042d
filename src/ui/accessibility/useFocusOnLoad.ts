import { useCallback, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { giveFocus, giveFocusOnReturn } from './giveFocus';
import { useNavigationSafe } from './useNavigationSafe';

/** A reference for the element where the screen reader begins, when its screen opens and each time it comes back. */
export function useFocusOnLoad(isEnabled = true) {
  const element = useRef<View>(null);
  const navigation = useNavigationSafe();

  useEffect(() => {
    if (!isEnabled) return;
    return navigation?.addListener('focus', () => giveFocusOnReturn(element));
  }, [navigation, isEnabled]);

  // A new function would count as a new element, and take the focus again.
  return useCallback(
    (attached: View | null) => {
      element.current = attached;
      if (isEnabled) giveFocus(element);
    },
    [isEnabled],
  );
}
