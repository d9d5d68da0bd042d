import { useMemo } from 'react';
import type { CircleLayerStyle, SymbolLayerStyle } from '@/platform/map';
import { type Theme, type ThemeName, useThemeContext } from '@/ui/theme';
import {
  getFilterWhichAlsoHidesSelectedFeature,
  getLayerPropsDeterminedByZoomLevel,
  getNsrLayerSourceProps,
} from './nsrLayerProps';
import { type NsrLayer, NsrSymbolLayerTextLocation, nsrCircleLayers, nsrSymbolLayers } from './nsrLayers';

// The map draws all stops anew with each new description of a layer: both hooks keep theirs until something changes.

export function useNsrCircleLayers(selectedFeaturePropertyId?: string) {
  const { theme, themeName } = useThemeContext();
  return useMemo(
    () => nsrCircleLayers.map((layer) => toCircleLayer(layer, theme, themeName, selectedFeaturePropertyId)),
    [theme, themeName, selectedFeaturePropertyId],
  );
}

export function useNsrSymbolLayers(selectedFeaturePropertyId?: string) {
  const { theme, themeName } = useThemeContext();
  return useMemo(
    () => nsrSymbolLayers.map((layer) => toSymbolLayer(layer, theme, themeName, selectedFeaturePropertyId)),
    [theme, themeName, selectedFeaturePropertyId],
  );
}

function toCircleLayer(
  { id, filter, showAsDefaultAtZoomLevel }: NsrLayer,
  { color }: Theme,
  themeName: ThemeName,
  selectedFeaturePropertyId?: string,
) {
  const { minZoomLevel, style } = getLayerPropsDeterminedByZoomLevel({
    showAsDefaultAtZoomLevel,
    selectedFeaturePropertyId,
    iconFullSize: 11,
  });
  const circle: CircleLayerStyle = {
    circleRadius: style.iconSize,
    circleOpacity: style.iconOpacity,
    circleColor: color.transport.city.primary.background,
    circleStrokeColor: themeName === 'light' ? '#ffffff' : '#000000',
    circleStrokeWidth: 1.1,
    // The stroke does not fade by itself: without this there would be white dots before the circles.
    circleStrokeOpacity: style.iconOpacity,
    circleTranslate: [0, 0],
  };
  return {
    ...getNsrLayerSourceProps(id),
    filter: getFilterWhichAlsoHidesSelectedFeature(filter, selectedFeaturePropertyId),
    minZoomLevel,
    style: circle,
  };
}

function toSymbolLayer(
  { id, filter, showAsDefaultAtZoomLevel, iconCode, textField, textLocation }: NsrLayer,
  { color }: Theme,
  themeName: ThemeName,
  selectedFeaturePropertyId?: string,
) {
  const isInsideCircle = textLocation === NsrSymbolLayerTextLocation.InsideCircle;
  const { minZoomLevel, style } = getLayerPropsDeterminedByZoomLevel({
    showAsDefaultAtZoomLevel,
    selectedFeaturePropertyId,
    ...(isInsideCircle
      ? { opacityTransitionZoomRangeDelay: 0, showTextWhileAFeatureIsSelected: true, textSizeFactor: 0.65 }
      : { iconImageProps: iconCode ? { iconCode, themeName } : undefined }),
  });
  const { iconImage, iconSize, iconOpacity, textSize, textOpacity } = style;
  const { foreground } = color.transport.city.primary;

  const icon: SymbolLayerStyle = {
    iconImage,
    iconSize,
    iconOpacity,
    iconIgnorePlacement: true,
    iconAllowOverlap: true,
    iconPadding: 0,
    iconOffset: [0, 0],
  };
  const textColors: SymbolLayerStyle = isInsideCircle
    ? { textColor: foreground.primary, textHaloColor: foreground.secondary, textHaloWidth: 0.3 }
    : {
        textColor: color.foreground.dynamic.primary,
        textHaloColor: color.foreground.inverse.primary,
        textHaloWidth: 2,
      };
  const text: SymbolLayerStyle = {
    textSize,
    textOpacity,
    textField,
    ...textColors,
    textVariableAnchor: [isInsideCircle ? 'center' : 'top'],
    textAnchor: 'top',
    textFont: ['DIN Offc Pro Regular', 'Arial Unicode MS Regular'],
    textRadialOffset: 1.2,
    textAllowOverlap: true,
    textMaxWidth: 7,
    textLineHeight: 0.9,
    textIgnorePlacement: true,
    textTranslate: [0, 0],
  };
  return {
    ...getNsrLayerSourceProps(id),
    filter: getFilterWhichAlsoHidesSelectedFeature(filter, selectedFeaturePropertyId),
    minZoomLevel,
    style: { ...(iconCode && icon), ...text },
  };
}
