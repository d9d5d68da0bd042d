/** Short names for what the layers of the base map say again and again, in the map's style language. */
export type Expression = unknown[];

export interface StyleLayer {
  id: string;
  type: 'background' | 'fill' | 'line' | 'symbol';
  source?: 'composite';
  'source-layer'?: string;
  filter?: Expression;
  minzoom?: number;
  maxzoom?: number;
  layout?: Record<string, unknown>;
  paint?: Record<string, unknown>;
}

/** By pairs of zoom level and value. */
export const grow = (...stops: unknown[]): Expression => [
  'interpolate',
  ['exponential', 1.5],
  ['zoom'],
  ...stops,
];
export const blend = (...stops: unknown[]): Expression => ['interpolate', ['linear'], ['zoom'], ...stops];
export const stepAt = (first: unknown, ...stops: unknown[]): Expression => [
  'step',
  ['zoom'],
  first,
  ...stops,
];

export const get = (property: string): Expression => ['get', property];
export const isAnyOf = (property: string, values: string[]): Expression => [
  'match',
  get(property),
  values,
  true,
  false,
];
export const isNoneOf = (property: string, values: string[]): Expression => [
  'match',
  get(property),
  values,
  false,
  true,
];
export const all = (...tests: unknown[]): Expression => ['all', ...tests];

interface LayerOptions {
  /** The zoom range that shows it. */
  zoom?: [from?: number, to?: number];
  filter?: Expression;
  layout?: Record<string, unknown>;
  paint?: Record<string, unknown>;
}

/** A layer of the combined tiles. */
export const layer = (
  id: string,
  type: StyleLayer['type'],
  sourceLayer: string,
  { zoom = [], filter, layout, paint }: LayerOptions,
): StyleLayer => ({
  id,
  type,
  source: 'composite',
  'source-layer': sourceLayer,
  ...(zoom[0] !== undefined && { minzoom: zoom[0] }),
  ...(zoom[1] !== undefined && { maxzoom: zoom[1] }),
  ...(filter && { filter }),
  ...(layout && { layout }),
  ...(paint && { paint }),
});
