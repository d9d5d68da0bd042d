import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { tabBarExtraPadding } from '@/platform/tabBar';
import { useFontScale } from '@/ui/theme/useFontScale';

const ROW_HEIGHT = 44;

/** Otherwise the labels touch the edge of a phone that has no inset. */
const LEAST_PADDING = 12;

/** The size of the tab bar, which grows with the text. */
export function useBottomNavigationStyles() {
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = Math.max(bottom + tabBarExtraPadding, LEAST_PADDING);
  return { minHeight: ROW_HEIGHT * Math.max(useFontScale(), 1) + paddingBottom, paddingBottom };
}
