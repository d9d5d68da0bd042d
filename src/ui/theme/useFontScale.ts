import { useWindowDimensions } from 'react-native';
import { MAX_FONT_SCALE } from './maxFontScale';

export const useFontScale = () => Math.min(useWindowDimensions().fontScale, MAX_FONT_SCALE);
