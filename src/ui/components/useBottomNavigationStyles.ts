import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { tabBarExtraPadding } from '@/platform/tabBar';
import { useFontScale } from '@/ui/theme/useFontScale';

const ROW_HEIGHT = 44;

/** The size of the tab bar, which grows with the text. */
export function useBottomNavigationStyles() {
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = bottom + tabBarExtraPadding;
  return { minHeight: ROW_HEIGHT * Math.max(useFontScale(), 1) + paddingBottom, paddingBottom };
}
