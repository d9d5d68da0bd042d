/*
 * Builds a complete map style for one theme from the app's own base style, with a symbol layer
 * added for each kind of stop that has an icon.
 */
import { nsrSymbolLayers } from '../../src/features/map/layers/nsrLayers';
import { createMapStyle } from '../../src/ui/map/base-style/createMapStyle';

/** The style that the operator keeps at the map vendor for the app's first map: it draws the stops by itself. */
export function createHostedStyle(
  themeName: 'light' | 'dark',
  operatorTilesetId: string,
  spritesUrl: string,
) {
  const { sources, layers } = createMapStyle(themeName, { mapAccountName: 'orv', operatorTilesetId });
  // Layers without an icon code are left out, since the image name is made from it. Names stay
  // hidden below zoom 14, and being optional they give way where there is no room, while the icon
  // remains.
  const stops = nsrSymbolLayers
    .filter(({ iconCode }) => iconCode)
    .map(({ id, filter, iconCode, textField, showAsDefaultAtZoomLevel }) => ({
      id,
      type: 'symbol',
      source: 'composite',
      'source-layer': 'foo-6pzjnl',
      minzoom: showAsDefaultAtZoomLevel,
      filter,
      layout: {
        'icon-image': `stoppin_${iconCode}_default_${themeName}`,
        'icon-allow-overlap': true,
        'text-field': ['step', ['zoom'], '', 14, textField],
        'text-size': 13,
        'text-anchor': 'top',
        'text-offset': [0, 1.1],
        'text-optional': true,
      },
      paint: {
        'text-color': themeName === 'dark' ? '#ffffff' : '#000000',
        'text-halo-color': themeName === 'dark' ? '#000000' : '#ffffff',
        'text-halo-width': 1.5,
      },
    }));
  // Stops come last because later layers are drawn on top.
  return { version: 8, sources, sprite: `${spritesUrl}/${themeName}`, layers: [...layers, ...stops] };
}
