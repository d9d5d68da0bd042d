import type { MapPalette } from './mapPalettes';
import { all, blend, grow, isAnyOf, layer, type StyleLayer } from './styleExpressions';

const SURFACE = ['none', 'ford'];
const ALL_RAIL = ['major_rail', 'service_rail', 'minor_rail'];
const MAIN_RAIL = ['major_rail', 'service_rail'];
const NARROW = ['narrow_gauge', 'preserved'];

interface Track {
  from: number;
  /** The kinds of track: class, type and structure of the map's data. */
  of: [classes: string[], types: string[], structures: string[]];
  color: unknown;
  width: unknown;
  /** Wide and mostly gaps: the sleepers. */
  dash?: number[];
  cap?: 'round';
  opacity?: unknown;
}

const track = (
  id: string,
  { from, of: [classes, types, structures], color, width, dash, cap, opacity }: Track,
) =>
  layer(id, 'line', 'road', {
    zoom: [from],
    filter: all(isAnyOf('class', classes), isAnyOf('type', types), isAnyOf('structure', structures)),
    layout: { 'line-join': 'round', ...(cap && { 'line-cap': cap }) },
    paint: {
      'line-color': color,
      'line-width': width,
      ...(dash && { 'line-dasharray': dash }),
      ...(opacity !== undefined && { 'line-opacity': opacity }),
    },
  });

export function createRailTunnelLayers({ railTunnel: color }: MapPalette): StyleLayer[] {
  const subway: Track['of'] = [['major_rail'], ['subway'], ['tunnel']];
  const rail: Track['of'] = [MAIN_RAIL, ['rail'], ['tunnel']];
  return [
    track('t-bane tunnel', {
      from: 10,
      of: subway,
      color,
      width: grow(11, 0.5, 20, 3),
      opacity: blend(11, 0, 11.5, 0.3),
    }),
    track('t-bane tracks tunnel', {
      from: 10,
      of: subway,
      color,
      width: grow(11, 3, 20, 7),
      dash: [0.1, 12],
      opacity: blend(11, 0, 11.5, 1),
    }),
    track('tram tunnel', {
      from: 10,
      of: [['minor_rail'], ['tram', 'light_rail'], ['tunnel']],
      color,
      width: grow(11, 0.5, 20, 3),
      opacity: blend(15, 0, 15.5, 0.3),
    }),
    track('narrow-rail tunnel', {
      from: 7,
      of: [ALL_RAIL, NARROW, ['tunnel']],
      color,
      width: grow(14, 0.4, 20, 0.7),
      opacity: 0.4,
    }),
    track('heavy-rail tunnel', {
      from: 7,
      of: rail,
      color,
      width: grow(11, 0.5, 20, 1),
      opacity: blend(11, 0, 12, 0.4),
    }),
    track('heavy-rail-tracks tunnel', {
      from: 7,
      of: rail,
      color,
      width: grow(14, 4, 20, 8),
      dash: [0.1, 15],
      opacity: blend(8, 0, 14, 0.4),
    }),
  ];
}

export function createRailLayers({ rail, subway }: MapPalette): StyleLayer[] {
  const color = blend(12, rail[0], 16, rail[1]);
  const subwayLine: Track['of'] = [['major_rail'], ['subway'], ['none', 'bridge']];
  const onBridge: Track['of'] = [['major_rail', 'minor_rail'], ['rail'], ['bridge']];
  const line = { color, width: grow(11, 1, 20, 2), opacity: blend(6, 1, 16, 0.8) };
  const sleepers = { color, width: grow(14, 6, 20, 10), dash: [0.1, 15], opacity: blend(8, 0, 18, 1) };
  return [
    track('t-bane', {
      from: 10,
      of: subwayLine,
      color: subway,
      width: grow(11, 0.5, 20, 3),
      opacity: blend(11, 0, 11.5, 1),
    }),
    track('t-bane tracks', {
      from: 10,
      of: subwayLine,
      color: subway,
      width: grow(11, 3, 20, 7),
      dash: [0.1, 12],
      opacity: blend(11, 0, 11.5, 1),
    }),
    track('tram', {
      from: 10,
      of: [['minor_rail'], ['tram', 'light_rail'], ['none', 'bridge']],
      color,
      width: grow(11, 1, 20, 3),
      dash: [6, 2],
      cap: 'round',
      opacity: blend(15, 0, 15.5, 1),
    }),
    track('narrow-rail', {
      from: 7,
      of: [ALL_RAIL, NARROW, [...SURFACE, 'bridge']],
      color,
      width: grow(14, 0.5, 20, 1),
    }),
    track('narrow-rail-tracks', {
      from: 7,
      of: [ALL_RAIL, NARROW, SURFACE],
      color,
      width: grow(14, 8, 20, 12),
      dash: [0.1, 4],
      opacity: blend(8, 0, 14, 1),
    }),
    track('heavy-rail', { from: 7, of: [MAIN_RAIL, ['rail'], SURFACE], ...line }),
    track('heavy-rail-tracks', { from: 7, of: [MAIN_RAIL, ['rail'], SURFACE], ...sleepers }),
    track('bridge-heavy-rail', { from: 13, of: onBridge, ...line }),
    track('bridge-heavy-rail-tracks', { from: 13, of: onBridge, ...sleepers }),
    layer('level-crossing', 'symbol', 'road', {
      zoom: [16],
      filter: isAnyOf('class', ['level_crossing']),
      layout: { 'icon-image': 'level-crossing', 'icon-allow-overlap': true },
    }),
  ];
}
