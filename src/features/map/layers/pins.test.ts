import { expect, test } from 'vitest';
import { createMapSymbolStyles } from './createMapSymbolStyles';
import { getLayerPropsDeterminedByZoomLevel } from './nsrLayerProps';
import { nsrSymbolLayers } from './nsrLayers';

type Properties = Record<string, unknown>;

/** Works out a formula of the map's style language, as far as the pins use it. */
function evaluate(expression: unknown, properties: Properties): unknown {
  if (!Array.isArray(expression)) return expression;
  const [operator, ...parts] = expression;
  const value = (part: unknown) => evaluate(part, properties);
  switch (operator) {
    case 'literal':
      return parts[0];
    case 'get':
      return properties[parts[0]] ?? null;
    case 'has':
      return parts[0] in properties;
    case '!':
      return !value(parts[0]);
    case '==':
      return value(parts[0]) === value(parts[1]);
    case '!=':
      return value(parts[0]) !== value(parts[1]);
    case '<':
      return Number(value(parts[0])) < Number(value(parts[1]));
    case '>':
      return Number(value(parts[0])) > Number(value(parts[1]));
    case 'all':
      return parts.every(value);
    case 'coalesce':
      return parts.map(value).find((found) => found !== null);
    case 'concat':
      return parts.map(value).join('');
    case 'to-string':
      return `${value(parts[0])}`;
    case 'slice':
      return String(value(parts[0])).slice(parts[1], parts[2]);
    case 'case':
      for (let i = 0; i + 1 < parts.length; i += 2) if (value(parts[i])) return value(parts[i + 1]);
      return value(parts.at(-1));
    case 'match': {
      const input = value(parts[0]);
      for (let i = 1; i + 1 < parts.length; i += 2) {
        if ([parts[i]].flat().includes(input)) return value(parts[i + 1]);
      }
      return value(parts.at(-1));
    }
    default:
      throw new Error(`Unknown operator ${operator}`);
  }
}

const vehicle = (formFactor: string, more = {}) => ({
  id: 'v',
  system_id: 'unknown',
  count: 1,
  vehicle_type_form_factor: formFactor,
  ...more,
});
const stop = (stopPlaceType: string, more = {}) => ({
  entityType: 'StopPlace',
  id: 's',
  stopPlaceType,
  ...more,
});

test.each([
  ['stop', 's', 'dark', stop('harbourPort'), 'stoppin_ferry_selected_dark'],
  ['stop', 'other', 'light', stop('onstreetBus'), 'stoppin_bus_minimized_light'],
  [
    'vehicle',
    '',
    'light',
    vehicle('SCOOTER', { system_id: 'voitown' }),
    'vehiclepin_scooter_default_voi_light',
  ],
  ['vehicle', '', 'light', vehicle('SCOOTER_STANDING'), 'vehiclepin_scooter_default_generic_light'],
  ['vehicle', 'x', 'light', vehicle('BICYCLE'), 'vehiclepin_citybike_minimized_light'],
  [
    'vehicle',
    '',
    'dark',
    { count: 12, vehicle_type_form_factor: 'SCOOTER' },
    'vehiclepin_scooter_cluster_generic_dark',
  ],
  ['station', '', 'light', vehicle('BICYCLE'), 'stationpin_citybike_bikes_default_light'],
  ['station', 'v', 'dark', vehicle('CAR'), 'stationpin_sharedcar_cars_selected_dark'],
  ['vehicle', '', 'light', vehicle('MOPED'), 'vehiclepin_non-existing-icon_default_light'],
] as const)(
  'the pin of a %s while "%s" is chosen (%s)',
  (pinType, selectedId, themeName, properties, name) => {
    const { iconStyle } = createMapSymbolStyles(selectedId, pinType, themeName);
    expect(evaluate(iconStyle.iconImage, properties)).toBe(name);
  },
);

test.each([
  ['vehicle', '', { count: 1 }, ''],
  ['vehicle', '', { count: 99 }, '99'],
  ['vehicle', '', { count: 150 }, '99+'],
  ['station', '', { num_vehicles_available: 7 }, '7'],
  ['station', 'other', { num_vehicles_available: 7 }, ''],
] as const)('the number on a %s while "%s" is chosen: %j', (pinType, selectedId, properties, text) => {
  const { textStyle } = createMapSymbolStyles(selectedId, pinType, 'light');
  expect(evaluate(textStyle.textField, { id: 'v', ...properties })).toBe(text);
});

test.each([
  ['an airport for helicopters', stop('airport', { submode: 'helicopterService' }), ['helicopter.nsr.api']],
  ['an airport', stop('airport'), ['airport.nsr.api']],
  ['a railway for tourists', stop('railStation', { submode: 'touristRailway' }), []],
  ['a stop of replacement buses', stop('onstreetBus', { submode: 'railReplacementBus' }), []],
  ['a bus stop', stop('onstreetBus'), ['bus.nsr.api']],
  [
    'the first of a bus and a tram stop side by side',
    stop('onstreetBus', {
      adjacentSites: '["t"]',
      finalStopPlaceType: 'onstreetBus_onstreetTram',
      isPrimaryAdjacentSite: 'true',
    }),
    ['bus.tram.nsr.api'],
  ],
  [
    'the second of them',
    stop('onstreetTram', {
      adjacentSites: '["s"]',
      finalStopPlaceType: 'onstreetBus_onstreetTram',
      isPrimaryAdjacentSite: 'false',
    }),
    [],
  ],
  ['a terminal with neighbours', stop('busStation', { adjacentSites: '["t"]' }), ['bussterminal.nsr.api']],
])('%s is drawn by its own layer alone', (_, properties, layerIds) => {
  const drawing = nsrSymbolLayers.filter(({ filter }) => evaluate(filter, properties));
  expect(drawing.map(({ id }) => id)).toEqual(layerIds);
});

test('while something is chosen, the others are small and their names are gone', () => {
  const options = {
    showAsDefaultAtZoomLevel: 13,
    iconImageProps: { iconCode: 'bus', themeName: 'light' },
  } as const;
  const { style } = getLayerPropsDeterminedByZoomLevel({ ...options, selectedFeaturePropertyId: 'other' });
  expect(JSON.stringify(style.iconImage)).not.toContain('default');
  expect(style.textOpacity).toBe(0);
  expect(
    getLayerPropsDeterminedByZoomLevel({ ...options, selectedFeaturePropertyId: '' }).style,
  ).toMatchObject({
    iconImage: ['step', ['zoom'], 'stoppin_bus_minimized_light', 13, 'stoppin_bus_default_light'],
    textOpacity: ['interpolate', ['linear'], ['zoom'], 12.95, 0, 13.75, 1],
  });
});
