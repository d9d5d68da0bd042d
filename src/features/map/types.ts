import type { Feature, LineString } from 'geojson';
import type { Mode, TransportSubmode } from '@/core/journey-planner/enums';
import type { Coordinates, Location } from '@/core/location/types';
import type { PointFeature } from '@/core/map/types';
import type { MapItemKind } from '@/domain/mobility/mapItemKinds';
import type { Quay, StopPlace } from '@/domain/transit/callTypes';

/** One ride or walk of a trip, as the map draws it. */
export interface MapLine extends Feature<LineString> {
  faded?: boolean;
  travelType?: Mode;
  subMode?: TransportSubmode;
  isFlexible: boolean;
}

/** What the traveller last chose on the map. */
export type MapSelectionAction =
  | { source: 'my-position'; coords: Coordinates }
  | { source: 'map-click'; feature: PointFeature }
  | { source: 'map-item'; feature: PointFeature }
  | { source: 'cluster-click'; feature: PointFeature }
  | ButtonAction;

/** A press on a button over the map that has a sheet of its own. */
export type ButtonAction = { source: 'filters-button' } | { source: 'external-map-button'; url: string };

/** A choice together with the thing on the map that it turned out to mean. */
export interface MapChoice {
  action?: MapSelectionAction;
  feature?: PointFeature;
  /** Missing where the map has nothing to tell of the thing. */
  kind?: MapItemKind;
}

/** What the camera goes to after a choice. */
export type CameraFocusMode =
  | { mode: 'my-position'; coordinates: Coordinates }
  | { mode: 'entity'; entityFeature: PointFeature; zoomTo: boolean }
  | { mode: 'map-lines'; mapLines: MapLine[]; distance: number };

/** Where the map's sheets lead to. */
export interface MapNavigation {
  navigateToQuay: (place: StopPlace, quay: Quay) => void;
  navigateToDetails: (
    serviceJourneyId: string | undefined,
    serviceDate: string,
    date: string | undefined,
    fromStopPosition: number,
    isTripCancelled?: boolean,
  ) => void;
  navigateToTripSearch: (location: Location, parameter: 'fromLocation' | 'toLocation') => void;
}
