import type { Expression } from '@/platform/map';
import type { ThemeName } from '@/ui/theme';

/** Stops draw from the tiles of the base map; the layer's name belongs to the operator's tileset. */
export const getNsrLayerSourceProps = (id: string) => ({
  sourceID: 'composite',
  sourceLayerID: 'foo-6pzjnl',
  id,
});

/** The chosen stop has a pin of its own. */
export const getFilterWhichAlsoHidesSelectedFeature = (
  [all, ...conditions]: Expression,
  selectedFeaturePropertyId = '',
): Expression => [all, ...conditions, ['!=', ['get', 'id'], selectedFeaturePropertyId]];

interface ZoomLevelOptions {
  showAsDefaultAtZoomLevel: number;
  selectedFeaturePropertyId?: string;
  iconImageProps?: { iconCode: string; themeName: ThemeName };
  opacityTransitionZoomRangeDelay?: number;
  showTextWhileAFeatureIsSelected?: boolean;
  iconFullSize?: number;
  textSizeFactor?: number;
}

const ZOOM_LEVELS_OF_GROWTH = 3;
const ZOOM_LEVELS_OF_FADING = 0.8;
/** Names stand only where streets can be told apart. */
const FIRST_ZOOM_LEVEL_WITH_NAMES = 13.75;

export function getLayerPropsDeterminedByZoomLevel({
  showAsDefaultAtZoomLevel,
  selectedFeaturePropertyId,
  iconImageProps,
  opacityTransitionZoomRangeDelay = 0.7,
  showTextWhileAFeatureIsSelected = false,
  iconFullSize = 1,
  textSizeFactor = 1,
}: ZoomLevelOptions) {
  const minZoomLevel = showAsDefaultAtZoomLevel - ZOOM_LEVELS_OF_GROWTH;
  const showTextFrom = Math.max(
    showAsDefaultAtZoomLevel + opacityTransitionZoomRangeDelay,
    FIRST_ZOOM_LEVEL_WITH_NAMES,
  );
  const isAnySelected = Boolean(selectedFeaturePropertyId);
  const blend = (fromZoom: number, from: number, toZoom: number, to: number): Expression => [
    'interpolate',
    ['linear'],
    ['zoom'],
    fromZoom,
    from,
    toZoom,
    to,
  ];

  const getIconName = (state: string) =>
    `stoppin_${iconImageProps?.iconCode}_${isAnySelected ? 'minimized' : state}_${iconImageProps?.themeName}`;
  const iconImage: Expression | string = iconImageProps
    ? ['step', ['zoom'], getIconName('minimized'), showAsDefaultAtZoomLevel, getIconName('default')]
    : '';
  const textSize: Expression = [
    'interpolate',
    ['exponential', 1.5],
    ['zoom'],
    14,
    13 * textSizeFactor,
    22,
    27 * textSizeFactor,
  ];

  return {
    minZoomLevel,
    style: {
      iconImage,
      iconSize: blend(minZoomLevel, 0, showAsDefaultAtZoomLevel, iconFullSize),
      iconOpacity: blend(minZoomLevel, 0, minZoomLevel + ZOOM_LEVELS_OF_FADING, 1),
      textSize,
      textOpacity:
        isAnySelected && !showTextWhileAFeatureIsSelected
          ? 0
          : blend(showTextFrom - ZOOM_LEVELS_OF_FADING, 0, showTextFrom, 1),
    },
  };
}
