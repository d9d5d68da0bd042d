import type { MapPalette } from './mapPalettes';
import { all, blend, get, grow, isAnyOf, isNoneOf, layer, stepAt, type StyleLayer } from './styleExpressions';

const REGULAR = ['DIN Offc Pro Regular', 'Arial Unicode MS Regular'];
const MEDIUM = ['DIN Offc Pro Medium', 'Arial Unicode MS Regular'];
const ITALIC = ['DIN Offc Pro Italic', 'Arial Unicode MS Regular'];
const BOLD = ['DIN Offc Pro Bold', 'Arial Unicode MS Bold'];

const englishOrLocalName = ['coalesce', get('name_en'), get('name')];

const MAIN_ROADS = ['motorway', 'trunk', 'primary', 'secondary', 'tertiary'];
const SMALL_STREETS = [
  'motorway_link',
  'trunk_link',
  'primary_link',
  'secondary_link',
  'tertiary_link',
  'pedestrian',
  'street',
  'street_limited',
  'path',
];
const TRACKS = ['track', 'aerialway'];
const WATER = ['dock', 'water_feature', 'wetland'];

const createNatureLabels = (colors: MapPalette): StyleLayer[] => {
  const paint = { 'text-color': colors.label, 'text-halo-color': colors.labelHalo, 'text-halo-width': 0.5 };
  const isNoted = ['<=', get('filterrank'), 4];
  return [
    layer('natural-line-label', 'symbol', 'natural_label', {
      zoom: [4],
      filter: all(
        isAnyOf('class', ['glacier', 'landform']),
        ['==', ['geometry-type'], 'LineString'],
        isNoted,
      ),
      layout: {
        'text-field': englishOrLocalName,
        'text-font': MEDIUM,
        'text-size': 14,
        'symbol-placement': 'line-center',
        'text-pitch-alignment': 'viewport',
      },
      paint,
    }),
    layer('natural-point-label', 'symbol', 'natural_label', {
      zoom: [4],
      filter: all(
        isAnyOf('class', ['glacier', 'landform', ...WATER]),
        ['==', ['geometry-type'], 'Point'],
        isNoted,
      ),
      layout: { 'text-field': englishOrLocalName, 'text-font': MEDIUM, 'text-size': 14, 'text-max-width': 6 },
      paint,
    }),
  ];
};

const createRoadLabel = (colors: MapPalette) =>
  layer('road-label', 'symbol', 'road', {
    zoom: [10],
    filter: stepAt(
      isAnyOf('class', MAIN_ROADS),
      12,
      isAnyOf('class', [...MAIN_ROADS, 'pedestrian', 'street', 'street_limited', 'path', ...TRACKS]),
      15,
      isNoneOf('class', ['golf']),
    ),
    layout: {
      'text-field': englishOrLocalName,
      'text-font': REGULAR,
      'text-size': blend(
        10,
        ['match', get('class'), MAIN_ROADS, 10, [...SMALL_STREETS, ...TRACKS], 9, 6.5],
        18,
        ['match', get('class'), MAIN_ROADS, 16, SMALL_STREETS, 14, 13],
      ),
      'text-max-angle': 30,
      'text-padding': 1,
      'text-letter-spacing': 0.01,
      'text-rotation-alignment': 'map',
      'text-pitch-alignment': 'viewport',
      'symbol-placement': 'line',
    },
    paint: {
      'text-color': colors.label,
      'text-halo-color': ['match', get('class'), 'ferry', colors.ferryLabelHalo, colors.labelHalo],
      'text-halo-width': 1,
      'text-halo-blur': 1,
    },
  });

const entrances: [mode: string, types: string[], descend: 'yes' | 'no', image: string][] = [
  ['metro-steps', ['metro'], 'yes', '2019-subway_underground_entrance-13'],
  ['metro-doors', ['metro'], 'no', '2019-subway_entrance-13'],
  ['rail-doors', ['rail'], 'no', '2019-train_entrance-13'],
  ['rail-steps', ['rail'], 'yes', '2019-train_underground_entrance-13'],
  ['bus-doors', ['bus'], 'no', '2020-c5044e-bus_entrance-13'],
  ['airport-doors', ['air'], 'no', '2019-airplane_entrance-13'],
  ['water-doors', ['water'], 'no', '2019-ferry_entrance-13'],
  ['tram-doors', ['tram', ''], 'no', '2019-tram_entrance-13'],
];

const createEntrance = ([mode, types, descend, image]: (typeof entrances)[number]) =>
  layer(`access-${mode}`, 'symbol', 'stoppestedsinnganger', {
    zoom: [15],
    filter: all(
      isAnyOf('type', types),
      isAnyOf('descend', [descend]),
      isNoneOf('stopaccess:suspended', ['yes']),
    ),
    layout: {
      'icon-image': image,
      'icon-padding': 0,
      'text-field': get('stopaccess'),
      'text-font': REGULAR,
      'text-size': grow(12, 11, 22, 24),
      'text-line-height': 0.9,
      'text-max-width': 5,
      'text-anchor': 'top',
      'text-allow-overlap': true,
      'text-padding': 0,
    },
    paint: {
      'text-translate': [0, 13],
      'text-color': '#181c56',
      'text-halo-color': 'hsl(0, 0%, 100%)',
      'text-halo-width': 1.25,
      'text-opacity': blend(16.5, 0, 16.75, 1),
    },
  });

const settlementDot = [
  'case',
  ['==', get('capital'), 2],
  'border-dot-13',
  ['step', get('symbolrank'), 'dot-11', 9, 'dot-10', 11, 'dot-9'],
];

const createSettlementLabel = (colors: MapPalette, id: string, country: string) =>
  layer(id, 'symbol', 'place_label', {
    zoom: [undefined, 15],
    filter: all(
      isAnyOf('class', ['settlement']),
      isAnyOf('iso_3166_1', [country]),
      ['<=', get('filterrank'), 5],
      stepAt(true, 13, ['>=', get('symbolrank'), 11], 14, ['>=', get('symbolrank'), 13]),
    ),
    layout: {
      'text-field': get('name'),
      'text-font': MEDIUM,
      'text-size': [
        'interpolate',
        ['cubic-bezier', 0.2, 0, 0.9, 1],
        ['zoom'],
        3,
        ['step', get('symbolrank'), 12, 9, 11, 10, 10.5, 12, 9.5, 14, 8.5, 16, 6.5, 17, 4],
        13,
        ['step', get('symbolrank'), 25, 9, 23, 10, 21, 11, 19, 12, 18, 13, 17, 15, 15],
      ],
      'text-max-width': 7,
      'text-line-height': 1.1,
      // Above the middle of the town, where its main stop stands.
      'text-anchor': stepAt('bottom-left', 8, 'bottom'),
      'text-offset': [0, -0.5],
      'icon-image': stepAt(settlementDot, 8, ''),
    },
    paint: {
      'text-color': colors.label,
      'text-halo-color': colors.placeHalo,
      'text-halo-width': 1,
      'text-halo-blur': 1,
    },
  });

const createPoiLabel = (colors: MapPalette, id: string, types: string[]) =>
  layer(id, 'symbol', 'poi_label', {
    zoom: [15],
    filter: isAnyOf('type', types),
    layout: { 'text-field': get('name'), 'text-font': MEDIUM, 'text-size': 12, 'text-max-width': 8 },
    paint: {
      'text-color': colors.label,
      'text-halo-color': colors.labelHalo,
      'text-halo-width': 0.5,
      'text-halo-blur': 0.5,
    },
  });

export const createLabelLayers = (colors: MapPalette): StyleLayer[] => [
  ...createNatureLabels(colors),
  createRoadLabel(colors),
  ...entrances.map(createEntrance),
  layer('building-number-label', 'symbol', 'housenum_label', {
    zoom: [17],
    layout: {
      'text-field': get('house_num'),
      'text-font': ITALIC,
      'text-size': 9.5,
      'text-padding': 4,
      'text-max-width': 7,
    },
    paint: { 'text-color': colors.houseNumber, 'text-halo-color': colors.placeHalo, 'text-halo-width': 0.5 },
  }),
  layer('settlement-subdivision-label', 'symbol', 'place_label', {
    zoom: [10, 15],
    filter: all(isAnyOf('class', ['settlement_subdivision']), ['<=', get('filterrank'), 4]),
    layout: {
      'text-field': get('name'),
      'text-font': REGULAR,
      'text-transform': 'uppercase',
      'text-letter-spacing': ['match', get('type'), 'suburb', 0.15, 0.1],
      'text-size': blend(11, ['match', get('type'), 'suburb', 11, 10.5], 15, [
        'match',
        get('type'),
        'suburb',
        15,
        14,
      ]),
      'text-max-width': 7,
      'text-padding': 3,
    },
    paint: {
      'text-color': colors.label,
      'text-halo-color': colors.placeHalo,
      'text-halo-width': 1,
      'text-halo-blur': 0.5,
    },
  }),
  createSettlementLabel(colors, 'settlement-label', 'NO'),
  createSettlementLabel(colors, 'settlement-label utland', 'SE'),
  layer('state-label', 'symbol', 'place_label', {
    zoom: [3, 9],
    filter: isAnyOf('class', ['state']),
    layout: {
      'text-field': get('name'),
      'text-font': BOLD,
      'text-transform': 'uppercase',
      'text-size': blend(4, 8, 9, 16),
      'text-letter-spacing': 0.15,
      'text-max-width': 6,
    },
    paint: { 'text-color': colors.label, 'text-halo-color': colors.placeHalo, 'text-halo-width': 1 },
  }),
  layer('country-label', 'symbol', 'place_label', {
    zoom: [1, 10],
    filter: isAnyOf('class', ['country']),
    layout: {
      'text-field': get('name'),
      'text-font': MEDIUM,
      'text-size': blend(1, 10, 9, 22),
      'text-max-width': 6,
      'text-line-height': 1.1,
    },
    paint: { 'text-color': colors.label, 'text-halo-color': colors.placeHalo, 'text-halo-width': 1.25 },
  }),
  createPoiLabel(colors, 'poi-parks_graves', ['Park']),
  createPoiLabel(colors, 'poi-sykehus', ['Hospital']),
  createPoiLabel(colors, 'poi-stadium', ['Stadium', 'Cemetery']),
];
