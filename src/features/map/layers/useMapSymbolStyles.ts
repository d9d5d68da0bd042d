import { useThemeContext } from '@/ui/theme';
import { type PinType, createMapSymbolStyles } from './createMapSymbolStyles';

/** How pins of one kind look: expressions that the map works out for each of its features. */
export function useMapSymbolStyles(
  selectedFeaturePropertyId: string | undefined,
  pinType: PinType,
  textSizeFactor = 1,
) {
  return createMapSymbolStyles(
    selectedFeaturePropertyId ?? '',
    pinType,
    useThemeContext().themeName,
    textSizeFactor,
  );
}
