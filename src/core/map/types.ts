import type { Feature, Point, Position } from 'geojson';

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
