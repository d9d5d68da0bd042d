import type { Feature, LineString, Point, Position } from 'geojson';
import type { Mode, TransportSubmode } from '@/core/journey-planner/enums';
import type { Coordinates } from '@/features/location/types';

/** The part of the world that a map shows. */
export interface MapRegion {
  /** North-east and south-west. */
  visibleBounds: [Position, Position];
  zoomLevel: number;
  center: Position;
}

/** A place as the map's press event names it. */
export type PointFeature = Feature<Point>;

/** A stop place, quay or car park of the national stop registry. */
export type NsrFeature = Feature<
  Point,
  {
    id: string;
    entityType: 'StopPlace' | 'Quay' | 'Parking';
    name?: string;
    publicCode?: string;
    stopPlaceType?: string;
    finalStopPlaceType?: string;
    submode?: string;
    /** The ids of the neighbours, as JSON. */
    adjacentSites?: string;
    isPrimaryAdjacentSite?: string;
    parkingVehicleTypes?: string;
    totalCapacity?: string;
  }
>;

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
  | { source: 'filters-button' }
  | { source: 'external-map-button'; url: string };

/** What the camera goes to after a choice. */
export type CameraFocusMode =
  | { mode: 'my-position'; coordinates: Coordinates }
  | { mode: 'entity'; entityFeature: PointFeature; zoomTo: boolean }
  | { mode: 'map-lines'; mapLines: MapLine[]; distance: number };
