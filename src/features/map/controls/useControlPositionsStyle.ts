import { useMemo } from 'react';
import type { ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { useBottomNavigationStyles } from '@/ui/components/useBottomNavigationStyles';
import { useThemeContext } from '@/ui/theme';

const BAR_HEIGHT = 28;

/** How much of a map above the tab bar lies under the open sheet. */
export function useCoveredHeight() {
  const { height } = useBottomSheetContext();
  const { minHeight: tabBarHeight } = useBottomNavigationStyles();
  return Math.max(height - tabBarHeight, 0);
}

/** Where the controls stand that float over a map. Those at the bottom make room for its sources and a sheet. */
export function useControlPositionsStyle(addBottomInset = false) {
  const { top, bottom } = useSafeAreaInsets();
  const { medium } = useThemeContext().theme.spacing;
  const lift = useCoveredHeight() + medium;
  const bottomInset = addBottomInset ? bottom : 0;

  return useMemo(
    () =>
      ({
        backArrowContainer: { position: 'absolute', top: top + medium, left: medium },
        positionArrowContainer: { position: 'absolute', top: top + medium, right: medium },
        mapButtonsContainer: { position: 'absolute', bottom: bottomInset + lift + medium },
        mapButtonsContainerLeft: { position: 'absolute', left: medium },
        mapButtonsContainerRight: { position: 'absolute', right: medium },
        locationContainer: {
          position: 'absolute',
          top: top + medium + BAR_HEIGHT + medium,
          paddingHorizontal: medium,
          width: '100%',
        },
      }) satisfies Record<string, ViewStyle>,
    [top, medium, bottomInset, lift],
  );
}
