import type { MapPalette } from './mapPalettes';
import {
  all,
  type Expression,
  get,
  grow,
  isAnyOf,
  isNoneOf,
  layer,
  stepAt,
  type StyleLayer,
} from './styleExpressions';

const ON_GROUND = isAnyOf('structure', ['none', 'ford']);
const IN_TUNNEL = isAnyOf('structure', ['tunnel']);
const ON_BRIDGE = isAnyOf('structure', ['bridge']);
/** Where motorways cross on bridges, the upper ones are drawn last. */
const isUpperBridge = ['>=', get('layer'), 2];
const isLowerBridge = ['!', isUpperBridge];

const ROUGH_PATHS = ['hiking', 'mountain_bike', 'trail', 'bridleway'];
const CYCLEWAYS = ['cycleway', 'piste'];
const isPath = isAnyOf('class', ['path']);
const isLine = ['==', ['geometry-type'], 'LineString'];

const paths = {
  smooth: all(isPath, isNoneOf('type', [...ROUGH_PATHS, ...CYCLEWAYS, 'steps'])),
  rough: all(isPath, isAnyOf('type', ROUGH_PATHS)),
  smoothAndRough: all(isPath, isNoneOf('type', [...CYCLEWAYS, 'steps'])),
  cycleway: all(isPath, isAnyOf('type', CYCLEWAYS)),
  steps: all(isPath, isAnyOf('type', ['steps'])),
};
const MOTORWAYS = ['motorway', 'trunk'];
const STREETS = ['street', 'street_limited', 'primary_link', 'secondary_link', 'tertiary_link'];
const roads = {
  motorway: isAnyOf('class', MOTORWAYS),
  majorLink: isAnyOf('class', ['motorway_link', 'trunk_link']),
  primary: isAnyOf('class', ['primary']),
  secondary: isAnyOf('class', ['secondary', 'tertiary']),
  mainRoad: isAnyOf('class', ['primary', 'secondary', 'tertiary']),
  street: isAnyOf('class', STREETS),
  minor: isAnyOf('class', ['track', 'service']),
  minorStreet: isAnyOf('class', [...STREETS, 'track', 'service']),
  pedestrian: isAnyOf('class', ['pedestrian']),
  construction: isAnyOf('class', ['construction']),
};

const isMinor = isAnyOf('class', ['track', 'service']);
const widths = {
  main: grow(5, 0.75, 18, 32),
  secondary: grow(5, 0.1, 18, 26),
  /** Primary roads are wider than the others. */
  mainRoad: grow(5, ['match', get('class'), 'primary', 0.75, 0.1], 18, [
    'match',
    get('class'),
    'primary',
    32,
    26,
  ]),
  street: grow(12.5, 0.5, 14, 2, 18, 18),
  minor: grow(14, 1, 18, 10),
  minorStreet: grow(12.5, 0.5, 14, ['case', isMinor, 1, 2], 18, ['case', isMinor, 10, 18]),
  pedestrian: grow(14, 0.5, 18, 12),
  path: grow(13, 0.5, 14, 1, 15, 1, 18, 4),
  steps: grow(15, 1, 16, 1.6, 18, 6),
};
const caseWidths = { major: grow(10, 1, 16, 2), minor: grow(12, 0.75, 20, 2) };

const FROM_14 = stepAt(0, 14, 1);
const BELOW_14 = stepAt(1, 14, 0);
const pathDash = {
  'line-dasharray': [
    'step',
    ['zoom'],
    ['literal', [4, 0.3]],
    15,
    ['literal', [1.75, 0.3]],
    16,
    ['literal', [1, 0.3]],
  ],
};
const stepsDash = {
  'line-dasharray': [
    'step',
    ['zoom'],
    ['literal', [1, 0]],
    15,
    ['literal', [1.75, 1]],
    17,
    ['literal', [0.3, 0.3]],
  ],
};

/** A road as its two edges, with room between them for the surface that is drawn later. */
const edges = (color: unknown, gap: Expression, width = caseWidths.minor, more = {}) => ({
  'line-color': color,
  'line-width': width,
  'line-gap-width': gap,
  ...more,
});
const surface = (color: unknown, width: unknown, more = {}) => ({
  'line-color': color,
  'line-width': width,
  ...more,
});

/** Makes the line layers of roads on the ground, in tunnels or on bridges. */
const createRoad =
  (structure: Expression, join: Record<string, unknown>) =>
  (
    id: string,
    from: number | undefined,
    roads: Expression,
    paint: Record<string, unknown>,
    extra?: unknown,
  ) =>
    layer(id, 'line', 'road', {
      zoom: [from],
      filter: all(structure, roads, isLine, ...(extra ? [extra] : [])),
      layout: join,
      paint,
    });

const oneWayArrow = (id: string, from: number, structure: Expression, isMotorway: boolean) => {
  const image = isMotorway ? 'oneway-white' : 'oneway';
  return layer(id, 'symbol', 'road', {
    zoom: [from],
    filter: all(
      structure,
      isAnyOf('oneway', ['true']),
      isMotorway
        ? isAnyOf('class', [...MOTORWAYS, 'motorway_link', 'trunk_link'])
        : isAnyOf('class', ['primary', 'secondary', 'tertiary', ...STREETS]),
    ),
    layout: {
      'symbol-placement': 'line',
      'symbol-spacing': 200,
      'icon-image': stepAt(`${image}-small`, isMotorway ? 17 : 18, `${image}-large`),
      'icon-rotation-alignment': 'map',
      'icon-padding': 2,
    },
  });
};

const MITRED = { 'line-join': 'miter' };
const ROUND = { 'line-cap': 'round', 'line-join': 'round' };

export function createTunnelLayers(colors: MapPalette): StyleLayer[] {
  const road = createRoad(IN_TUNNEL, MITRED);
  const dash = { 'line-dasharray': [3, 3] };
  const minorCase = ['match', get('class'), 'track', colors.tunnelTrackCase, colors.tunnelMinorCase];
  const minorStreet = [
    'match',
    get('class'),
    'street_limited',
    colors.tunnelLimitedStreet,
    colors.tunnelMinorStreet,
  ];
  const motorwayCase = edges(colors.tunnelMotorwayCase, widths.main, caseWidths.major, dash);
  return [
    road(
      'tunnel-street-minor-low',
      13,
      roads.minorStreet,
      surface(colors.tunnel, widths.minorStreet, { 'line-opacity': BELOW_14 }),
    ),
    road(
      'tunnel-street-minor-case',
      13,
      roads.minorStreet,
      edges(minorCase, widths.minorStreet, caseWidths.minor, { ...dash, 'line-opacity': FROM_14 }),
    ),
    road(
      'tunnel-primary-secondary-tertiary-case',
      13,
      roads.mainRoad,
      edges(colors.tunnelCase, widths.mainRoad, caseWidths.major, dash),
    ),
    road(
      'tunnel-major-link-case',
      13,
      roads.majorLink,
      edges(colors.tunnelMotorwayCase, widths.street, caseWidths.minor, dash),
    ),
    road('tunnel-motorway-trunk-case', 13, roads.motorway, motorwayCase),
    road('tunnel-construction', 14, roads.construction, surface(colors.tunnel, widths.street, pathDash)),
    road('tunnel-path-smooth-rough', 12, paths.smoothAndRough, surface(colors.tunnel, widths.path, pathDash)),
    road('tunnel-path-cycleway-piste', 12, paths.cycleway, surface(colors.tunnel, widths.path, pathDash)),
    road('tunnel-steps', 14, paths.steps, surface(colors.tunnel, widths.steps, stepsDash)),
    road('tunnel-major-link', 13, roads.majorLink, surface(colors.tunnelMainRoad, widths.street)),
    road('tunnel-pedestrian', 13, roads.pedestrian, surface(colors.tunnel, widths.pedestrian, pathDash)),
    road(
      'tunnel-street-minor',
      13,
      roads.minorStreet,
      surface(minorStreet, widths.minorStreet, { 'line-opacity': FROM_14 }),
    ),
    road(
      'tunnel-primary-secondary-tertiary',
      13,
      roads.mainRoad,
      surface(colors.tunnelMainRoad, widths.mainRoad),
    ),
    oneWayArrow('tunnel-oneway-arrow-blue', 15, IN_TUNNEL, false),
    road('tunnel-motorway-trunk', 13, roads.motorway, surface(colors.tunnelMainRoad, widths.main)),
    oneWayArrow('tunnel-oneway-arrow-white', 16, IN_TUNNEL, true),
  ];
}

export function createRoadLayers(colors: MapPalette): StyleLayer[] {
  const road = createRoad(ON_GROUND, ROUND);
  const { road: color, roadCase } = colors;
  const fromAfar = { 'line-opacity': BELOW_14 };
  const closeUp = { 'line-opacity': FROM_14 };
  return [
    road(
      'road-pedestrian-case',
      12,
      roads.pedestrian,
      edges(roadCase, widths.pedestrian, caseWidths.minor, closeUp),
    ),
    road('road-street-low', 11, roads.street, surface(colors.path, widths.street, fromAfar)),
    road('road-minor-case', 13, roads.minor, edges(roadCase, widths.minor, caseWidths.minor, closeUp)),
    road('road-street-case', 11, roads.street, edges(roadCase, widths.street, caseWidths.minor, closeUp)),
    road(
      'road-secondary-tertiary-case',
      undefined,
      roads.secondary,
      edges(roadCase, widths.secondary, caseWidths.major, { 'line-opacity': stepAt(0, 10, 1) }),
    ),
    road(
      'road-primary-case',
      undefined,
      roads.primary,
      edges(roadCase, widths.main, caseWidths.major, { 'line-opacity': stepAt(0, 10, 1) }),
    ),
    road(
      'road-major-link-case',
      10,
      roads.majorLink,
      edges(roadCase, widths.street, caseWidths.minor, { 'line-opacity': stepAt(0, 11, 1) }),
    ),
    road(
      'road-motorway-trunk-case',
      undefined,
      roads.motorway,
      edges(roadCase, widths.main, caseWidths.major),
    ),
    road('road-construction', 14, roads.construction, surface(color, widths.street, pathDash)),
    road('road-path-smooth', 12, paths.smooth, surface(colors.path, widths.path, pathDash)),
    road('road-path-rough', 12, paths.rough, surface(colors.path, widths.path, pathDash)),
    road('road-path-cycleway-piste', 12, paths.cycleway, surface(color, widths.path, pathDash)),
    road('road-steps', 14, paths.steps, surface(color, widths.steps, stepsDash)),
    road('road-major-link', 10, roads.majorLink, surface(color, widths.street)),
    road('road-pedestrian', 12, roads.pedestrian, surface(color, widths.pedestrian)),
    layer('road-polygon', 'fill', 'road', {
      zoom: [12],
      filter: all(ON_GROUND, isAnyOf('class', ['path', 'pedestrian']), ['==', ['geometry-type'], 'Polygon']),
      paint: { 'fill-color': color, 'fill-outline-color': roadCase },
    }),
    road('road-minor', 13, roads.minor, surface(color, widths.minor, closeUp)),
    road('road-street', 11, roads.street, surface(color, widths.street, closeUp)),
    road('road-secondary-tertiary', undefined, roads.secondary, surface(color, widths.secondary)),
    road('road-primary', undefined, roads.primary, surface(color, widths.main)),
    oneWayArrow('road-oneway-arrow-blue', 15, ON_GROUND, false),
    road('road-motorway-trunk', undefined, roads.motorway, surface(color, widths.main)),
  ];
}

/** Above the railways, which motorways cross. */
export const createMotorwayArrows = () => oneWayArrow('road-oneway-arrow-white', 16, ON_GROUND, true);

export function createBridgeLayers(colors: MapPalette): StyleLayer[] {
  const road = createRoad(ON_BRIDGE, { 'line-join': 'round' });
  const { bridge: color, bridgeMainRoad, roadCase } = colors;
  const closeUp = { 'line-opacity': FROM_14 };
  const minorCase = ['match', get('class'), 'track', colors.bridgeTrackCase, roadCase];
  const linkCase = edges(roadCase, widths.street);
  const motorwayCase = edges(roadCase, widths.main, caseWidths.major);
  return [
    road('bridge-steps-bg', 14, paths.steps, surface(roadCase, grow(15, 2, 17, 4.6, 18, 7))),
    road(
      'bridge-pedestrian-case',
      13,
      roads.pedestrian,
      edges(roadCase, widths.pedestrian, caseWidths.minor, closeUp),
    ),
    road(
      'bridge-street-minor-low',
      13,
      roads.minorStreet,
      surface(color, widths.minorStreet, { 'line-opacity': BELOW_14 }),
    ),
    road(
      'bridge-street-minor-case',
      13,
      roads.minorStreet,
      edges(minorCase, widths.minorStreet, caseWidths.minor, closeUp),
    ),
    road(
      'bridge-primary-secondary-tertiary-case',
      13,
      roads.mainRoad,
      edges(roadCase, widths.mainRoad, caseWidths.major),
    ),
    road('bridge-major-link-case', 13, roads.majorLink, linkCase, isLowerBridge),
    road('bridge-motorway-trunk-case', 13, roads.motorway, motorwayCase, isLowerBridge),
    road('bridge-construction', 14, roads.construction, surface(color, widths.street, pathDash)),
    road('bridge-path-smooth-rough', 12, paths.smoothAndRough, surface(color, widths.path, pathDash)),
    road('bridge-path-cycleway', 12, paths.cycleway, surface(color, widths.path, pathDash)),
    road('bridge-steps', 14, paths.steps, surface(color, widths.steps, stepsDash)),
    road('bridge-major-link', 13, roads.majorLink, surface(color, widths.street), isLowerBridge),
    road('bridge-pedestrian', 13, roads.pedestrian, surface(color, widths.pedestrian)),
    road('bridge-street-minor', 13, roads.minorStreet, surface(color, widths.minorStreet, closeUp)),
    road('bridge-primary-secondary-tertiary', 13, roads.mainRoad, surface(bridgeMainRoad, widths.mainRoad)),
    oneWayArrow('bridge-oneway-arrow-blue', 15, ON_BRIDGE, false),
    road('bridge-motorway-trunk', 13, roads.motorway, surface(bridgeMainRoad, widths.main), isLowerBridge),
    road('bridge-major-link-2-case', 13, roads.majorLink, linkCase, isUpperBridge),
    road('bridge-motorway-trunk-2-case', 13, roads.motorway, motorwayCase, isUpperBridge),
    road('bridge-major-link-2', 13, roads.majorLink, surface(color, widths.street), isUpperBridge),
    road('bridge-motorway-trunk-2', 13, roads.motorway, surface(color, widths.main), isUpperBridge),
    oneWayArrow('bridge-oneway-arrow-white', 16, ON_BRIDGE, true),
  ];
}
