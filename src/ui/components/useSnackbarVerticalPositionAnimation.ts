import { useEffect, useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { useThemeContext } from '@/ui/theme';
import { shadows } from '@/ui/theme/shadows';
import { hasNativeDriver } from './nativeDriver';
import { snackbarAnimationDurationMS } from './snackbarState';

export type SnackbarPosition = 'top' | 'bottom';

/** How far the shadow reaches beyond the panel. */
const SHADOW_ROOM = 2 * shadows.shadowRadius;
const SHADOW_OFFSET = Math.min(shadows.shadowOffset.height, SHADOW_ROOM);

/** Slides the panel between its place in the area and just outside of it. */
export function useSnackbarVerticalPositionAnimation(position: SnackbarPosition, isVisible: boolean) {
  const { isScreenReaderEnabled } = useAccessibilityContext();
  const { spacing } = useThemeContext().theme;
  const safeArea = useSafeAreaInsets();
  const [panelHeight, setPanelHeight] = useState(55);
  // Far away until it is known, so that nothing flashes up.
  const [parentHeight, setParentHeight] = useState(9_999_999);

  const gap = Math.max(safeArea[position], spacing.medium) + spacing.small;
  const room = panelHeight + SHADOW_ROOM;
  const isTop = position === 'top';
  const shownOffset = isTop ? room : -room;
  const hiddenOffset = (isTop ? -gap - room : gap + room) - SHADOW_OFFSET;
  const target = isVisible || isScreenReaderEnabled ? shownOffset : hiddenOffset;

  const [translateY] = useState(() => new Animated.Value(hiddenOffset));
  useEffect(() => {
    Animated.timing(translateY, {
      toValue: target,
      duration: snackbarAnimationDurationMS,
      easing: isVisible ? Easing.out(Easing.exp) : Easing.linear,
      useNativeDriver: hasNativeDriver,
    }).start();
  }, [translateY, target, isVisible]);

  return {
    verticalPositionStyle: {
      ...(isTop ? { bottom: parentHeight - gap } : { top: parentHeight - gap }),
      transform: [{ translateY }],
    },
    animatedViewOnLayout: ({ nativeEvent }: LayoutChangeEvent) => setPanelHeight(nativeEvent.layout.height),
    parentMeasurerOnLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      setParentHeight(nativeEvent.layout.height),
  };
}
