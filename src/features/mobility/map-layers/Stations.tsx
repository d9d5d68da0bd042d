import type { FeatureCollection, Point } from 'geojson';
import type { RefObject } from 'react';
import type { PointFeature } from '@/features/map/types';
import type { CameraRef } from '@/platform/map';
import type { MapLoader } from './Vehicles';

export interface StationsLoader extends MapLoader {
  stations: Record<'bicycles' | 'cars', FeatureCollection<Point>>;
}

interface StationsProps {
  stations: StationsLoader['stations'];
  mapCameraRef: RefObject<CameraRef | null>;
  onClusterClick?: (cluster: PointFeature) => void;
}

/** Stations of city bikes and shared cars on the first map. Not drawn yet. */
export const Stations = (_: StationsProps) => null;
