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

export const Stations = (_: StationsProps) => null;
