import {
  createBorderLayers,
  createBuildingLayers,
  createFerryLayers,
  createGroundLayers,
} from './groundLayers';
import { createLabelLayers } from './labelLayers';
import { darkPalette, lightPalette } from './mapPalettes';
import { createRailLayers, createRailTunnelLayers } from './railLayers';
import { createBridgeLayers, createMotorwayArrows, createRoadLayers, createTunnelLayers } from './roadLayers';
import { createShieldLayers } from './shieldLayers';

interface MapAccount {
  mapAccountName: string;
  operatorTilesetId: string;
}

/** The base map from the ground up. Other layers of the app stand relative to "country-label" and "poi-stadium". */
export function createMapStyle(
  themeName: 'light' | 'dark',
  { mapAccountName, operatorTilesetId }: MapAccount,
) {
  const isDark = themeName === 'dark';
  const colors = isDark ? darkPalette : lightPalette;
  const tilesets = ['mapbox.mapbox-terrain-v2', 'mapbox.mapbox-streets-v8', operatorTilesetId];
  return {
    sources: { composite: { type: 'vector' as const, url: `mapbox://${tilesets.join(',')}` } },
    glyphs: `mapbox://fonts/${mapAccountName}/{fontstack}/{range}.pbf`,
    layers: [
      ...createGroundLayers(colors, isDark),
      ...createTunnelLayers(colors),
      ...createRailTunnelLayers(colors),
      ...createBuildingLayers(colors),
      ...createFerryLayers(colors),
      ...createRoadLayers(colors),
      ...createRailLayers(colors),
      createMotorwayArrows(),
      ...createShieldLayers(colors),
      ...createBridgeLayers(colors),
      ...createBorderLayers(colors),
      ...createLabelLayers(colors),
    ],
  };
}
