import type { LayerSpecification, StyleSpecification } from 'maplibre-gl';
import { expect, test } from 'vitest';
import { createStyleMerger } from './mergeStyles';

const layer = (id: string, source = 'streets'): LayerSpecification => ({
  id,
  type: 'line',
  source,
  'source-layer': 'road',
});
const style = (sources: string[], layers: LayerSpecification[]): StyleSpecification => ({
  version: 8,
  sources: Object.fromEntries(sources.map((id) => [id, { type: 'vector', url: id }])),
  layers,
});

test('a new base map keeps what was added to the old one, in its place', () => {
  const merge = createStyleMerger();
  merge(undefined, style(['streets', 'scooters'], [layer('road'), layer('label')]));
  const drawn = style(
    ['streets', 'scooters', 'route'],
    [
      layer('road'),
      layer('line', 'route'),
      layer('label'),
      layer('stops'),
      layer('stop names'),
      layer('parked scooters', 'scooters'),
    ],
  );

  const merged = merge(drawn, style(['streets'], [layer('new road'), layer('road'), layer('label')]));

  expect(Object.keys(merged.sources)).toEqual(['streets', 'route']);
  expect(merged.layers.map(({ id }) => id)).toEqual([
    'new road',
    'road',
    'line',
    'label',
    'stops',
    'stop names',
  ]);
});
