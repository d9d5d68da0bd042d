import type { MapPalette } from './mapPalettes';
import { all, blend, get, grow, isAnyOf, isNoneOf, layer, type StyleLayer } from './styleExpressions';

const landuseColor = (colors: MapPalette) => [
  'match',
  get('class'),
  ['park', 'grass', 'agriculture'],
  colors.field,
  ['cemetery', 'pitch', 'wood', 'scrub'],
  colors.wood,
  'airport',
  colors.airport,
  ['hospital', 'school'],
  colors.publicGround,
  'glacier',
  colors.glacier,
  'sand',
  colors.sand,
  colors.land,
];

/** The shore is drawn twice, the second time a pixel up and left: that gives the water depth. */
const shadowMove = grow(7, ['literal', [0, 0]], 16, ['literal', [-1, -1]]);
const waterwayWidth = grow(8, 0.5, 20, 15);
const round = { 'line-cap': 'round', 'line-join': 'round' };

export const createGroundLayers = (colors: MapPalette, isDark: boolean): StyleLayer[] => [
  { id: 'land', type: 'background', paint: { 'background-color': colors.land } },
  layer('landcover', 'fill', 'landcover', {
    zoom: [undefined, 12],
    paint: {
      'fill-color': ['match', get('class'), 'snow', colors.landcoverSnow, colors.landcover],
      'fill-opacity': ['interpolate', ['exponential', isDark ? 0.9 : 1.5], ['zoom'], 2, 0.4, 12, 0],
      'fill-antialias': false,
    },
  }),
  ...(isDark
    ? []
    : [
        layer('national-park', 'fill', 'landuse_overlay', {
          zoom: [5],
          filter: isAnyOf('class', ['national_park']),
          paint: { 'fill-color': colors.wood, 'fill-opacity': 0 },
        }),
      ]),
  layer('landuse', 'fill', 'landuse', {
    zoom: [5],
    filter: isAnyOf('class', [
      'park',
      'airport',
      'cemetery',
      'glacier',
      'hospital',
      'pitch',
      'sand',
      'school',
      'agriculture',
      'wood',
      'grass',
      'scrub',
    ]),
    paint: {
      'fill-color': landuseColor(colors),
      'fill-opacity': blend(
        5,
        0,
        6,
        ['match', get('class'), ['agriculture', 'wood', 'grass', 'scrub'], 0, 'glacier', 0.5, 1],
        15,
        1,
      ),
    },
  }),
  layer('land-structure-polygon', 'fill', 'structure', {
    zoom: [13],
    filter: all(['==', ['geometry-type'], 'Polygon'], isAnyOf('class', ['land'])),
    paint: { 'fill-color': colors.land },
  }),
  layer('land-structure-line', 'line', 'structure', {
    zoom: [13],
    filter: all(['==', ['geometry-type'], 'LineString'], isAnyOf('class', ['land'])),
    layout: { 'line-cap': 'round' },
    paint: {
      'line-width': ['interpolate', ['exponential', 1.99], ['zoom'], 14, 0.75, 20, 40],
      'line-color': colors.landLine,
    },
  }),
  layer('hillshade', 'fill', 'hillshade', {
    zoom: [undefined, 16],
    paint: {
      'fill-color': ['match', get('class'), 'shadow', colors.hillShadow, colors.hillHighlight],
      'fill-opacity': blend(14, ['match', get('level'), [67, 56], 0.08, [89, 78], 0.07, 0.15], 16, 0),
      'fill-antialias': false,
    },
  }),
  layer('waterway-shadow', 'line', 'waterway', {
    zoom: [8],
    layout: round,
    paint: {
      'line-color': colors.waterShadow,
      'line-width': waterwayWidth,
      'line-translate': shadowMove,
      'line-translate-anchor': 'viewport',
      'line-opacity': blend(8, 0, 8.5, 1),
    },
  }),
  layer('water-shadow', 'fill', 'water', {
    paint: {
      'fill-color': colors.waterShadow,
      'fill-translate': shadowMove,
      'fill-translate-anchor': 'viewport',
    },
  }),
  layer('waterway', 'line', 'waterway', {
    zoom: [8],
    layout: round,
    paint: {
      'line-color': colors.waterway,
      'line-width': waterwayWidth,
      'line-opacity': blend(8, 0, 8.5, 1),
    },
  }),
  layer('water', 'fill', 'water', { paint: { 'fill-color': colors.water } }),
  layer('wetland', 'fill', 'landuse_overlay', {
    zoom: [5],
    filter: isAnyOf('class', ['wetland', 'wetland_noveg']),
    paint: {
      'fill-color': colors.wetland,
      'fill-opacity': isDark ? blend(7, 0, 12, 1) : 1,
    },
  }),
  ...(isDark
    ? []
    : [
        layer('wetland-pattern', 'fill', 'landuse_overlay', {
          zoom: [5],
          filter: isAnyOf('class', ['wetland', 'wetland_noveg']),
          paint: { 'fill-pattern': 'wetland', 'fill-opacity': 0 },
        }),
      ]),
];

const isOverGround = all(isNoneOf('type', ['building:part']), ['==', get('underground'), 'false']);

export const createBuildingLayers = (colors: MapPalette): StyleLayer[] => [
  ...(colors.buildingOutline === undefined
    ? []
    : [
        layer('building-outline', 'line', 'building', {
          zoom: [15],
          filter: isOverGround,
          paint: {
            'line-color': colors.buildingOutline,
            'line-width': grow(15, 0.75, 20, 3),
            'line-opacity': blend(15, 0, 16, 1),
          },
        }),
      ]),
  layer('building', 'fill', 'building', {
    zoom: [15],
    filter: isOverGround,
    paint: {
      'fill-color': blend(14, colors.building[0], 16, colors.building[1]),
      'fill-outline-color': colors.buildingEdge,
      'fill-opacity': blend(14.5, 0, 15.5, 1),
    },
  }),
];

const ferryLine = { 'line-join': 'round', 'line-cap': 'round' };
export const createFerryLayers = (colors: MapPalette): StyleLayer[] => [
  layer('ferry', 'line', 'road', {
    zoom: [8],
    filter: isAnyOf('type', ['ferry']),
    layout: ferryLine,
    paint: {
      'line-color': colors.ferry,
      'line-width': 1,
      'line-dasharray': ['step', ['zoom'], ['literal', [10, 4, 2, 4]], 13, ['literal', [12, 4]]],
    },
  }),
  layer('ferry-auto', 'line', 'road', {
    filter: isAnyOf('type', ['ferry_auto']),
    layout: ferryLine,
    paint: { 'line-color': colors.ferry, 'line-width': 1, 'line-dasharray': [5, 5] },
  }),
];

const isOnLand = ['==', get('maritime'), 'false'];
const isAgreed = isAnyOf('worldview', ['all', 'US']);
const border = (id: string, level: number, isDisputed: boolean | undefined, paint: Record<string, unknown>) =>
  layer(id, 'line', 'admin', {
    zoom: level === 0 ? [1] : [],
    filter: all(
      ['==', get('admin_level'), level],
      ...(isDisputed === undefined ? [] : [['==', get('disputed'), `${isDisputed}`]]),
      isOnLand,
      isAgreed,
    ),
    layout: { 'line-join': 'round' },
    paint,
  });

export function createBorderLayers(colors: MapPalette): StyleLayer[] {
  const halo = {
    'line-color': blend(6, colors.borderHalo[0], 8, colors.borderHalo[1]),
    'line-width': blend(7, 3.75, 12, 5.5),
    'line-opacity': blend(7, 0, 8, 0.15),
    'line-blur': blend(3, 0, 8, 3),
  };
  const countryLine = { 'line-color': colors.countryBorder, 'line-width': blend(3, 0.5, 10, 2) };
  return [
    border('admin-1-boundary-bg', 1, undefined, halo),
    border('admin-0-boundary-bg', 0, undefined, halo),
    border('admin-1-boundary', 1, undefined, {
      'line-color': colors.regionBorder,
      'line-width': blend(7, 0.75, 12, 1.5),
      'line-opacity': blend(2, 0, 3, 1),
      'line-dasharray': ['step', ['zoom'], ['literal', [2, 0]], 7, ['literal', [2, 2, 6, 2]]],
    }),
    border('admin-0-boundary', 0, false, countryLine),
    border('admin-0-boundary-disputed', 0, true, { ...countryLine, 'line-dasharray': [1.5, 1.5] }),
  ];
}
