import type { Feature, LineString } from 'geojson';
import type { Mode, TransportSubmode } from '@/core/journey-planner/enums';
import type { PointFeature } from '@/core/map/types';
import type { Coordinates } from '@/features/location/types';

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
