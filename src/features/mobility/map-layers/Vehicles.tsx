import type { FeatureCollection, Point } from 'geojson';
import type { RefObject } from 'react';
import type { MapRegion, MobilityFilter, PointFeature } from '@/features/map/types';
import type { CameraRef, MapViewRef } from '@/platform/map';

/** What the first map asks of a loader of its vehicles or stations. */
export interface MapLoader {
  updateRegion: (region: MapRegion) => void;
  onFilterChange: (filter: MobilityFilter) => void;
  isLoading: boolean;
}

export interface VehiclesLoader extends MapLoader {
  vehicles: Record<'scooters' | 'bicycles', FeatureCollection<Point>>;
}

interface VehiclesProps {
  vehicles: VehiclesLoader['vehicles'];
  mapCameraRef: RefObject<CameraRef | null>;
  mapViewRef: RefObject<MapViewRef | null>;
  onClusterClick: (cluster: PointFeature) => void;
}

/** Scooters and bicycles on the first map. Not drawn yet. */
export const Vehicles = (_: VehiclesProps) => null;
