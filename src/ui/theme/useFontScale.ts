import { useWindowDimensions } from 'react-native';
import { MAX_FONT_SCALE } from './maxFontScale';

export const useFontScale = () => Math.min(useWindowDimensions().fontScale, MAX_FONT_SCALE);

/** Whether letters are so large that what stands side by side needs more width. */
export const useHasLargeText = () => useFontScale() > 1.3;
