import type { Expression } from '@/platform/map';

export enum NsrSymbolLayerTextLocation {
  BelowIcon,
  InsideCircle,
}

/** One kind of stop, and how the map shows it. */
export interface NsrLayer {
  id: string;
  /** From this zoom level on it stands there in full size; it grows up to that for three levels. */
  showAsDefaultAtZoomLevel: number;
  filter: Expression;
  textField: Expression;
  /** Names the pin; quays are circles. */
  iconCode?: string;
  textLocation: NsrSymbolLayerTextLocation;
}

const is = (property: string, value: string): Expression => [
  'match',
  ['get', property],
  [value],
  true,
  false,
];
/** Also true of what has no such property. */
const isNot = (property: string, value: string): Expression => [
  'match',
  ['get', property],
  [value],
  false,
  true,
];
const hasNeighbours: Expression = ['has', 'adjacentSites'];
const standsAlone: Expression = ['!', hasNeighbours];
/** Of stop places side by side the map shows one, with an icon for all of them. */
const standsForNeighbours = is('isPrimaryAdjacentSite', 'true');

const stopPlaceLayer = (
  id: string,
  iconCode: string,
  showAsDefaultAtZoomLevel: number,
  ...conditions: Expression[]
): NsrLayer => ({
  id: `${id}.nsr.api`,
  showAsDefaultAtZoomLevel,
  filter: ['all', is('entityType', 'StopPlace'), ...conditions],
  textField: ['get', 'name'],
  iconCode,
  textLocation: NsrSymbolLayerTextLocation.BelowIcon,
});

const quays: NsrLayer = {
  id: 'quays.nsr.api',
  showAsDefaultAtZoomLevel: 17.5,
  filter: ['all', is('entityType', 'Quay')],
  textField: ['get', 'publicCode'],
  textLocation: NsrSymbolLayerTextLocation.InsideCircle,
};

export const nsrCircleLayers: NsrLayer[] = [{ ...quays, id: `${quays.id}_circle` }];

/** From the bottom to the top. */
export const nsrSymbolLayers: NsrLayer[] = [
  { ...quays, id: `${quays.id}_text` },
  {
    id: 'carparking.nsr.api',
    showAsDefaultAtZoomLevel: 12,
    filter: ['all', is('entityType', 'Parking'), is('parkingVehicleTypes', 'car')],
    textField: ['get', 'name'],
    iconCode: 'commuterparking',
    textLocation: NsrSymbolLayerTextLocation.BelowIcon,
  },
  stopPlaceLayer('boat', 'ferry', 10, is('stopPlaceType', 'ferryStop')),
  stopPlaceLayer('tram', 'tram', 13, is('stopPlaceType', 'onstreetTram'), standsAlone),
  stopPlaceLayer(
    'metro.tram',
    'metroandtram',
    14,
    standsForNeighbours,
    is('finalStopPlaceType', 'localTram_metroStation'),
    hasNeighbours,
  ),
  stopPlaceLayer('metro', 'metro', 14, is('stopPlaceType', 'metroStation'), standsAlone),
  stopPlaceLayer('ferjekai', 'ferry', 10, is('stopPlaceType', 'harbourPort')),
  stopPlaceLayer(
    'airport',
    'plane',
    6,
    is('stopPlaceType', 'airport'),
    isNot('submode', 'helicopterService'),
  ),
  stopPlaceLayer(
    'helicopter',
    'helicopter',
    11,
    is('stopPlaceType', 'airport'),
    is('submode', 'helicopterService'),
  ),
  stopPlaceLayer(
    'railway',
    'train',
    11,
    is('stopPlaceType', 'railStation'),
    isNot('submode', 'touristRailway'),
  ),
  stopPlaceLayer(
    'bus.tram',
    'busandtram',
    13,
    hasNeighbours,
    [
      'match',
      ['get', 'finalStopPlaceType'],
      ['onstreetBus_onstreetTram', 'localTram_onstreetBus'],
      true,
      false,
    ],
    standsForNeighbours,
  ),
  stopPlaceLayer('bussterminal', 'bus', 10, is('stopPlaceType', 'busStation')),
  stopPlaceLayer(
    'bus',
    'bus',
    13,
    is('stopPlaceType', 'onstreetBus'),
    isNot('submode', 'railReplacementBus'),
    standsAlone,
  ),
];
