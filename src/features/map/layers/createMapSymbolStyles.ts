import { FormFactor } from '@/domain/mobility/enums';
import { type SharedItemKind, scootersOnMap } from '@/domain/mobility/mapItemKinds';
import type { Expression, SymbolLayerStyle } from '@/platform/map';
import type { ThemeName } from '@/ui/theme';
import type { VehicleSymbol } from '@/ui/theme/mapSymbols/mapSymbols';
import { nsrSymbolLayers } from './nsrLayers';

export type PinType = 'stop' | 'vehicle' | 'station';

type Condition = Expression | boolean;
const choose = (...branches: (Condition | string | number)[]): Expression => ['case', ...branches];
const startsWith = (property: string, text: string): Expression => [
  '==',
  ['slice', ['get', property], 0, text.length],
  text,
];

const formFactor: Expression = ['get', 'vehicle_type_form_factor'];
/** What stands in the tiles, and the name of its icon. */
const sharedItemIcons: Record<SharedItemKind, [FormFactor | FormFactor[], VehicleSymbol] | []> = {
  SCOOTER: [scootersOnMap, 'scooter'],
  BICYCLE: [FormFactor.Bicycle, 'citybike'],
  // Has the bicycle's.
  BIKE_STATION: [],
  CAR_STATION: [FormFactor.Car, 'sharedcar'],
};
const isCluster: Expression = ['all', ['has', 'count'], ['!=', ['get', 'count'], 1]];
const iconCode: Expression = [
  'case',
  ...nsrSymbolLayers.flatMap((layer) => (layer.iconCode ? [layer.filter, layer.iconCode] : [])),
  ['match', formFactor, ...Object.values(sharedItemIcons).flat(), 'non-existing-icon'],
];
const isScooter: Expression = ['==', iconCode, 'scooter'];
const scooterBrand = choose(
  ['!', ['has', 'system_id']],
  'generic',
  startsWith('system_id', 'ryde'),
  'ryde',
  startsWith('system_id', 'voi'),
  'voi',
  startsWith('system_id', 'tier'),
  'tier',
  'generic',
);

export function createMapSymbolStyles(
  selectedId: string,
  pinType: PinType,
  themeName: ThemeName,
  textSizeFactor = 1,
) {
  const isSelected: Expression = ['==', ['get', 'id'], selectedId];
  const state = choose(isSelected, 'selected', selectedId ? 'minimized' : 'default');
  const isVehicle = pinType === 'vehicle';
  const isStation = pinType === 'station';

  const nameParts: Record<PinType, (Expression | string)[]> = {
    stop: ['_', state],
    vehicle: [
      '_',
      choose(isCluster, 'cluster', state as unknown as string),
      choose(isScooter, ['concat', '_', scooterBrand] as unknown as string, ''),
    ],
    station: ['_', choose(['==', iconCode, 'sharedcar'], 'cars', 'bikes'), '_', state],
  };
  const count: Expression = ['coalesce', ['get', isVehicle ? 'count' : 'num_vehicles_available'], 0];
  const countText = choose(['>', count, 99], '99+', ['to-string', count] as unknown as string);
  const textWidth = isVehicle ? 1 : 1.045;

  const iconStyle: SymbolLayerStyle = {
    iconImage: ['concat', `${pinType}pin_`, iconCode, ...nameParts[pinType], `_${themeName}`],
    iconSize: isStation ? 0.855 : ['case', isCluster, 0.855, 1],
    iconOffset: [0, 0],
    iconAllowOverlap: true,
  };
  const textStyle: SymbolLayerStyle = {
    textField: isStation
      ? ['case', ['==', state, 'minimized'], '', countText]
      : ['case', isCluster, countText, ''],
    textSize: ['case', ['<', count, 100], 12.6 * textSizeFactor, 10.8 * textSizeFactor],
    textOffset: [
      'case',
      ['<', count, 100],
      ['literal', [0.82 * textWidth, -0.15]],
      ['literal', [textWidth, -0.15]],
    ],
    textColor: themeName === 'dark' ? '#ffffff' : '#000000',
    textFont: ['Open Sans Bold'],
    textAnchor: 'center',
    textAllowOverlap: true,
  };
  return { isSelected, iconStyle, textStyle };
}
