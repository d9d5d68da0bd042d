import { useThemeContext } from '@/ui/theme';
import { useFontScale } from '@/ui/theme/useFontScale';

/** Of "10:10", at the normal text size. */
const TIME_WIDTH = 46;

/** How wide the column of the times is: in large letters "ca." takes a line of its own, and the time is never cut. */
export const useLabelWidth = () =>
  Math.max(useThemeContext().theme.tripLegDetail.labelWidth, TIME_WIDTH * useFontScale());
