import type { MapPalette } from './mapPalettes';
import { all, blend, get, layer, stepAt, type StyleLayer } from './styleExpressions';

const SHORT_NUMBER = 6;
const shieldText = ({ shieldText: colors }: MapPalette) => [
  'match',
  get('shield_text_color'),
  ...(['black', 'yellow', 'orange', 'blue'] as const).flatMap((name) => [name, colors[name]]),
  colors.other,
];

export function createShieldLayers(colors: MapPalette): StyleLayer[] {
  const text = {
    'text-font': ['DIN Offc Pro Bold', 'Arial Unicode MS Bold'],
    'text-size': 9,
    'text-rotation-alignment': 'viewport',
    'icon-rotation-alignment': 'viewport',
  };
  const isPoint = ['==', ['geometry-type'], 'Point'];
  const isLongerThan = (length: number) => ['>', get('len'), length];
  return [
    layer('road-exit-shield', 'symbol', 'motorway_junction', {
      zoom: [14],
      filter: all(['has', 'reflen'], ['<=', get('reflen'), 9]),
      layout: {
        ...text,
        'text-field': get('ref'),
        'icon-image': ['concat', 'motorway-exit-', get('reflen')],
      },
      paint: { 'text-color': 'hsl(0, 0%, 100%)' },
    }),
    layer('road-number-shield', 'symbol', 'road', {
      zoom: [6],
      filter: all(
        ['has', 'reflen'],
        ['<=', get('reflen'), SHORT_NUMBER],
        stepAt(isPoint, 11, isLongerThan(5000), 12, isLongerThan(2500), 13, isLongerThan(1000), 14, true),
      ),
      layout: {
        ...text,
        'text-field': get('ref'),
        'text-max-angle': 38,
        'icon-image': ['concat', get('shield'), '-', get('reflen')],
        'symbol-placement': stepAt('point', 11, 'line'),
        'symbol-spacing': blend(11, 150, 14, 200),
      },
      paint: { 'text-color': shieldText(colors) },
    }),
  ];
}
